using Core.UI.Popups;
using Services.Commands;
using Services.Commands.Server;
using Services.JsonSerialization;

namespace Features.Offers;

[JsonByName]
public enum OfferStateEnum { None = 0, Running = 100, RewardReadyToReceive = 300, Completed = 400 }

public enum OfferIdEnum { None = 0, StarterPack = 1 }

/// <summary>One offer that was made to the player.</summary>
public interface IOfferModel
{
    OfferStateEnum State { get; }
}

/// <summary>Bargains for a limited time.</summary>
public interface IOffersService : IService
{
    /// <summary>By offer id; an offer stays here when it is over.</summary>
    IReadOnlyDictionary<string, IOfferModel> ActiveOfferModels { get; }

    /// <summary>Queues the popup that sells it. Null when there is no such offer, or it is over.</summary>
    DefaultServerCommandRequest? RequestOpenOfferPopup(
        string offerId, string showPoint, CommandRunParams runParams, PopupCallbacks? popupCallbacks = null, SingleCallback<CommandResult>? callback = null);
}
