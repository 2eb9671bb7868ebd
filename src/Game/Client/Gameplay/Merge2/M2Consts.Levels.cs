namespace Client.Gameplay.Merge2;

// How the levels begin. Each line is a row of the field as the player sees it, each pair a cell: its block, then its item.
public static partial class M2Consts
{
    /// <summary>Wall, blocked, open; and no item.</summary>
    public const int X = 2, B = 1, _ = 0, ____ = 0;

    public const int CH01 = 400, CH02 = 401, CH03 = 402, CH04 = 403, CH05 = 404, CH06 = 405,
        CH07 = 406, CH08 = 407, CH09 = 408, CH10 = 409, CH11 = 410, CH12 = 411;
    public const int CN01 = 501, CN02 = 502, CN03 = 503, CN04 = 504, CN05 = 505, CN06 = 506,
        CN07 = 507, CN08 = 508, CN09 = 509, CN10 = 510, CN11 = 511, CN12 = 512;
    public const int CK01 = 601, CK02 = 602, CK03 = 603, CK04 = 604, CK05 = 605, CK06 = 606,
        CK07 = 607, CK08 = 608, CK09 = 609, CK10 = 610, CK11 = 611, CK12 = 612;

    static readonly int[][] Levels =
    [
        [
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH03,  B, CH02,  B, CH02,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH01,  _, ____,  B, CH01,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH01,  _, ____,  _, CH01,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH01,  B, CH01,  B, CH01,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH02,  B, CH04,  B, CH02,  X, ____,  X, ____,
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
        ],
        [
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH03,  B, CH02,  B, CH02,  X, ____,  X, ____,
            X, ____,  B, CH02,  B, CH01,  _, ____,  B, CH01,  B, CH04,  X, ____,
            X, ____,  B, CH04,  B, CH01,  _, CH01,  _, CH03,  B, CH06,  X, ____,
            X, ____,  B, CH02,  B, CH01,  B, CH01,  B, CH01,  B, CH03,  X, ____,
            X, ____,  X, ____,  B, CH05,  B, CH01,  B, CH07,  X, ____,  X, ____,
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
        ],
        [
            X, ____,  X, ____,  B, CN07,  B, CN06,  B, CN05,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH03,  B, CN02,  B, CH02,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH01,  _, ____,  B, CN01,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH04,  _, CN01,  _, CH03,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH01,  B, CN01,  B, CH01,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CN02,  B, CN01,  B, CN02,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CN03,  B, CN02,  B, CN04,  X, ____,  X, ____,
        ],
        [
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
            X, ____,  X, ____,  B, CH03,  B, CN02,  B, CH02,  X, ____,  X, ____,
            X, ____,  B, CN02,  B, CH01,  _, ____,  B, CN01,  B, CN04,  X, ____,
            X, ____,  B, CH04,  B, CH01,  _, CN01,  _, CH03,  B, CH08,  X, ____,
            X, ____,  B, CN03,  B, CH01,  B, CN01,  B, CH01,  B, CN01,  X, ____,
            X, ____,  X, ____,  B, CN06,  B, CN01,  B, CN02,  X, ____,  X, ____,
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
        ],
        [
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
            X, ____,  B, CK02,  _, CK01,  _, ____,  _, CN02,  B, CN05,  X, ____,
            X, ____,  B, CK02,  B, CK01,  B, CN01,  B, CN01,  B, CN04,  X, ____,
            X, ____,  B, CK03,  X, ____,  X, ____,  X, ____,  B, CN03,  X, ____,
            X, ____,  B, CK03,  B, CK01,  B, CK01,  B, CN01,  B, CN02,  X, ____,
            X, ____,  B, CK04,  B, CK02,  B, CK04,  B, CN02,  B, CN02,  X, ____,
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
        ],
        [
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
            B, CK03,  B, ____,  B, CK01,  _, ____,  _, ____,  B, ____,  B, CK07,
            X, ____,  B, CK02,  _, ____,  B, CN03,  B, CN01,  B, CN04,  X, ____,
            B, CK05,  B, CK02,  _, ____,  _, CH02,  _, CH03,  B, CN03,  B, CK05,
            X, ____,  B, CK03,  B, CK01,  B, CH01,  B, CN01,  B, CN02,  X, ____,
            B, CK04,  B, CK01,  _, ____,  B, CN02,  _, ____,  B, CN03,  B, CK06,
            X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,  X, ____,
        ],
        [
            X, ____,  B, CH02,  B, CK02,  B, CK04,  B, CN02,  B, CN07,  X, ____,
            X, ____,  B, CH05,  _, CK01,  _, ____,  _, CN02,  B, CH05,  X, ____,
            X, ____,  B, CH02,  B, CK01,  B, CN01,  B, CN01,  B, CH04,  X, ____,
            X, ____,  B, CH03,  X, ____,  X, ____,  X, ____,  B, CH03,  X, ____,
            X, ____,  B, CH03,  B, CK01,  B, CK01,  B, CN01,  B, CH02,  X, ____,
            X, ____,  B, CH05,  B, CK04,  B, CK05,  B, CK08,  B, CH08,  X, ____,
            X, ____,  B, CH07,  B, CK02,  B, CK04,  B, CK02,  B, CH09,  X, ____,
        ],
        [
            X, ____,  X, ____,  B, CK03,  B, CN04,  B, CN02,  X, ____,  X, ____,
            X, ____,  B, CH05,  B, CN02,  B, CN03,  B, CN02,  B, CH02,  X, ____,
            X, ____,  B, CH01,  B, CK01,  B, CN02,  B, CH03,  B, CN04,  X, ____,
            X, ____,  _, ____,  B, CH01,  B, CK01,  B, CN01,  B, CN02,  X, ____,
            X, ____,  B, CH02,  B, CN02,  B, CH03,  B, CN03,  B, CN02,  X, ____,
            X, ____,  B, CH04,  B, CN01,  B, CN03,  B, CK02,  B, CH04,  X, ____,
            X, ____,  X, ____,  _, CN01,  _, ____,  _, CK02,  X, ____,  X, ____,
        ],
        [
            B, CH02,  B, CH04,  _, CN03,  _, ____,  _, CN04,  B, CH06,  B, CN02,
            B, CH02,  B, CH02,  B, CK03,  B, CN03,  B, CN02,  B, CH04,  B, CN02,
            X, ____,  B, CH01,  B, CN02,  B, CH03,  B, CN02,  B, CN01,  B, ____,
            X, ____,  B, CN02,  B, CK01,  B, CN04,  B, CH03,  B, CN03,  X, ____,
            X, ____,  B, CN01,  B, CH01,  B, CN04,  B, CK01,  B, CH02,  X, ____,
            X, ____,  X, ____,  B, CN02,  B, CH02,  B, CN03,  X, ____,  X, ____,
            X, ____,  X, ____,  X, ____,  B, CN06,  X, ____,  X, ____,  X, ____,
        ],
        [
            X, ____,  B, CH03,  B, CN04,  B, CK03,  B, CN05,  B, CH05,  X, ____,
            X, ____,  B, CK02,  B, CH02,  _, ____,  B, CH04,  B, CK04,  X, ____,
            B, CN03,  B, CH01,  B, CK01,  _, CN02,  B, CK01,  B, CH03,  B, CN06,
            B, CK04,  B, CN02,  _, ____,  _, CH01,  _, ____,  B, CN03,  B, CK05,
            B, CH04,  B, CK01,  B, CN01,  _, CK02,  B, CN03,  B, CH02,  B, CH06,
            X, ____,  B, CN04,  B, CH03,  B, CK04,  B, CH05,  B, CN05,  X, ____,
            X, ____,  X, ____,  B, CK05,  B, CH07,  B, CK06,  X, ____,  X, ____,
        ],
        [
            X, ____,  X, ____,  B, CH06,  B, CN05,  B, CK04,  X, ____,  X, ____,
            X, ____,  B, CH04,  B, CK03,  _, ____,  B, CN03,  B, CH05,  X, ____,
            B, CK05,  B, CN04,  _, ____,  B, CK07,  _, ____,  B, CN06,  B, CK06,
            B, CH03,  _, CK01,  B, CN02,  _, ____,  B, CH01,  _, CN01,  B, CH08,
            B, CN07,  B, CH02,  _, ____,  B, CH04,  _, ____,  B, CK02,  B, CN05,
            X, ____,  B, CK04,  B, CN03,  _, ____,  B, CH06,  B, CK05,  X, ____,
            X, ____,  X, ____,  B, CH07,  B, CK06,  B, CN06,  X, ____,  X, ____,
        ],
        [
            X, ____,  B, CH05,  B, CN06,  B, CK05,  B, CN07,  B, CH07,  X, ____,
            B, CK06,  B, CH04,  _, ____,  B, ____,  _, ____,  B, CK07,  B, CN08,
            B, CN05,  B, CK03,  B, CH02,  B, CK08,  B, CH04,  B, CN04,  B, CH06,
            _, ____,  B, CN02,  B, CK01,  _, ____,  B, CN03,  B, CK02,  _, ____,
            B, CH09,  B, CK04,  B, CN03,  B, CH05,  B, CK05,  B, CN06,  B, CH07,
            B, CK07,  B, CH06,  _, ____,  B, ____,  _, ____,  B, CH08,  B, CK06,
            X, ____,  B, CN07,  B, CH08,  B, CK06,  B, CH09,  B, CN08,  X, ____,
        ],
        [
            X, ____,  B, CH04,  B, CK07,  _, ____,  B, CN07,  B, CK08,  X, ____,
            X, ____,  B, CK05,  B, CH05,  _, ____,  B, CN05,  B, CK08,  X, ____,
            B, CH06,  B, CN04,  B, CK03,  _, CH08,  B, CK04,  B, CN06,  B, CH07,
            B, CK06,  B, CH04,  _, ____,  _, CN10,  _, ____,  B, CH06,  B, CK07,
            B, CN08,  B, CK02,  B, CH03,  _, CN06,  B, CH05,  B, CK05,  B, CN09,
            X, ____,  B, CH08,  B, CN07,  _, ____,  B, CK06,  B, CH09,  X, ____,
            X, ____,  B, CH04,  B, CK09,  _, ____,  B, CH10,  B, CK05,  X, ____,
        ],
        [
            X, ____,  B, ____,  X, ____,  B, CN08,  B, ____,  B, ____,  X, ____,
            B, ____,  B, CH02,  B, CK06,  _, ____,  B, CK07,  B, CH08,  X, ____,
            B, CN06,  B, CK05,  B, CH05,  B, CN09,  B, CH06,  B, CK04,  B, CN07,
            X, ____,  B, CH05,  B, CK10,  _, ____,  X, ____,  B, CH10,  X, ____,
            B, CK07,  B, CN07,  B, CH02,  _, CK09,  _, ____,  B, CN08,  B, CK08,
            B, ____,  B, CH08,  _, CK07,  _, ____,  _, CK05,  B, CH09,  X, ____,
            X, ____,  B, ____,  X, ____,  B, CN10,  B, ____,  B, ____,  X, ____,
        ],
        [
            B, CN08,  B, CH08,  B, CK07,  B, CN09,  B, CK08,  B, CH09,  B, CN10,
            B, CK09,  B, CH07,  _, ____,  B, CH11,  _, ____,  B, CK08,  B, CH10,
            B, CN07,  B, CK06,  B, CH06,  B, CN08,  B, CH07,  B, CK07,  B, CN09,
            _, CH05,  _, CN06,  B, CK05,  _, ____,  B, CK06,  _, CN07,  _, CH08,
            B, CK10,  B, CH08,  B, CN07,  B, CH09,  B, CN08,  B, CH10,  B, CK09,
            B, CN09,  B, CK08,  _, ____,  _, ____,  _, ____,  B, CK09,  B, CN10,
            B, CH10,  B, CN09,  B, CK09,  B, CH10,  B, CK10,  B, CN10,  B, CH11,
        ],
    ];
}
