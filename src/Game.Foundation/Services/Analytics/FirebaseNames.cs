namespace Services.Analytics;

/// <summary>Events and parameters that this receiver knows by itself and shows in reports of their own.</summary>
public static class FirebaseNames
{
    public const string EarnVirtualCurrency = "earn_virtual_currency";
    public const string SpendVirtualCurrency = "spend_virtual_currency";
    public const string Purchase = "purchase";
    public const string LevelStart = "level_start";
    public const string LevelEnd = "level_end";
    public const string LevelName = "level_name";
    public const string ItemName = "item_name";
    public const string VirtualCurrencyName = "virtual_currency_name";
    public const string Value = "value";
    public const string Currency = "currency";
    public const string Price = "price";
    public const string TransactionId = "transaction_id";
    public const string Items = "items";
    public const string ItemCategory = "item_category";
}
