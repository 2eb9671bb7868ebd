namespace Services.Analytics;

/// <summary>Names of event parameters that are sent as they stand.</summary>
public enum AnalyticParameterType
{
    level = 0,
    sublevel = 1,
    chapter = 2,
    level_difficulty = 3,
    level_index = 4,
    level_substance = 5,
    level_items_count = 6,
    level_id = 7,
    purchase_initiate = 8,
    purchase_complete = 9,
    cutscene_skip = 10,
    tutorial_disable = 11,
    level_fail_expedition = 12,
    level_capsules_remained = 13,
    level_type = 14,
    app_version = 15,
    player_id = 16,
    auth_token = 17,
    af_level = 18,
    af_score = 19,
    info = 20,
    result = 21,
    af_success = 22,
    af_tutorial_id = 23,
    af_content = 24,
    iap_id = 25,
    iap_price = 26,
    iap_currency_iso = 27,
    iap_price_local = 28,
    iap_currency_iso_local = 29,
    iap_transaction_id = 30,
    iap_receipt = 31,
    iap_type = 32,
    soft_id = 33,
    price = 34,
    soft_currency = 35,
    app_id = 36,
    af_currency = 37,
    af_transaction_id = 38,
    af_store = 39,
    value = 40,
    location = 41,
    context = 42,
    ab_groups = 43,
    ab_test_id = 44,
    time = 45,
    deviceName = 46,
    deviceId = 47,
    session_number = 48,
    popup_type = 49,
    index = 50,
    build = 51,
    ad_unit_type = 52,
    return_day = 53,
    day = 54,
    ad_platform = 55,
    reason = 56,
    item_id = 57,
    rating = 58,
    currency = 59,
    tutorialStepType = 60,
    oldValueInt = 61,
    newValueInt = 62,
    reward = 63,
    requestPoint = 64,
    delta = 65,
    mode = 66,
    review = 67,
    tutorialId = 68,
    cutsceneId = 69,
    roomId = 70,
    state = 71,
    step = 72,
    id_string = 73,
    newLocation = 74,
    prevLocation = 75,
    todos = 76,
    content = 77,
    coords = 78,
    changeType = 79,
    balance = 80,
    error = 81,
    name = 82,
    from = 83,
    to = 84,
    target = 85,
    block = 86,
    dialogId = 87,
    new_state = 88,
    prev_state = 89,
    player_status = 90,
    is_release = 91,
}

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
