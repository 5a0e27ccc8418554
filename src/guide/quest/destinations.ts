import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';

import { PageId } from '../../ui/registry/PageId';
import { CHOSEN_BUILDING } from './places';

type Go = (place: number, strong?: boolean, building?: number) => void;

const ARTISTS = 1;
const STUDIO = 3;
const STORES = 12;
/** The first quests about artists lead to them in the dark. */
const FIRST_ARTIST_QUESTS: readonly number[] = [3, 8];
/** From this district on, tasks bring its points. */
const TASK_DISTRICT = 3;
const WEEKLY = 2;
const [SYNTHESIZER, MARKETS, OFFICE] = [33, 35, 36];
/** Where a company gets what its next scale asks for: force, income, and the sales of a record. */
const growth: Readonly<Record<number, number>> = { 1: ARTISTS, 2: 10, 3: STUDIO };

const page = (pageId: number) => () => void app.uiRoot.general.open(pageId);

/** The types of main quests that are done at one place, by the number of the place. */
const placesOfTypes: readonly [place: number, types: readonly number[]][] = [
  [2, [14, 22, 27, 28, 29, 108]],
  [STUDIO, [5, 64]],
  [4, [0]],
  [6, [1, 11, 40, 58]],
  [7, [13, 34, 51, 52]],
  [8, [3, 41, 43, 76]],
  [9, [18]],
  [10, [4]],
  [STORES, [49, 75, 77, 78, 80, 81, 82, 91, 106]],
  [13, [36]],
  [14, [7]],
  [15, [10, 16, 20, 83]],
  [16, [17]],
  [17, [15]],
  [18, [21, 84, 85, 86]],
  [19, [23, 24, 25, 96]],
  [20, [26, 53, 109]],
  [21, [35]],
  [22, [46, 92]],
  [23, [30, 31, 105]],
  [25, [44]],
  [26, [47]],
  [27, [50]],
  [28, [54]],
  [29, [55]],
  [30, [56]],
  [31, [59]],
  [32, [60, 61, 62]],
  [OFFICE, [65]],
  [37, [68, 74]],
  [38, [69]],
  [39, [70, 72, 97, 98, 99, 100]],
  [40, [66, 90]],
  [41, [73, 104, 107]],
  [42, [87, 88, 111]],
  [43, [101, 102, 103]],
  [44, [110]],
  [45, [112]],
];

const toArtists = ({ id }: Row<'tb_task'>, go: Go) => go(ARTISTS, FIRST_ARTIST_QUESTS.includes(id));

/** Leads to where a main quest is done, by its type. */
export const destinations: Readonly<Record<number, (quest: Row<'tb_task'>, go: Go) => void>> = {
  ...Object.fromEntries(
    placesOfTypes.flatMap(([place, types]) =>
      types.map((type) => [type, (_: Row<'tb_task'>, go: Go) => go(place)] as const),
    ),
  ),
  ...Object.fromEntries([2, 9, 19, 42, 45, 48, 57, 71].map((type) => [type, toArtists])),
  8: page(PageId.SINGER_BATTLE),
  12(_, go) {
    if (app.player.GetJieQu() < TASK_DISTRICT) go(STUDIO);
    else app.uiRoot.general.open(PageId.LEVEL_TASK_PAGE);
  },
  32: page(PageId.HUD_XIAOYI_GET_PAGE),
  38: ({ extra }, go) => go(CHOSEN_BUILDING, false, extra),
  67(_, go) {
    const { qiyeMgr } = app;
    const [kind, value] = qiyeMgr.missing ?? [0, 0];
    if (kind) app.showTip(`提升规模还需要${qiyeMgr.qiyeContextSting(kind)}${TextHelper.sampleNum(value)}`);
    go(growth[kind] ?? OFFICE);
  },
  // Without a better record for its stores the company makes one.
  79(_, go) {
    const { pveMgr } = app;
    const stores = pveMgr.mendianIdList.map(({ id }) => id);
    const canGoOn = pveMgr.canGetTargetReward || pveMgr.canOptCPJByMenDianInfo(stores);
    if (!canGoOn) app.showTip('先录制一张更畅销的唱片，再摆上货架吧~');
    go(canGoOn ? STORES : STUDIO);
  },
  // Only good records go into the synthesizer or abroad: without one the player makes another.
  95: (_, go) => go(app.musicMgr.checkComposeState(true) ? SYNTHESIZER : STUDIO),
  113(_, go) {
    const hasRecord = app.faxingMgr.overseaBagList.length > 0;
    if (!hasRecord) app.showTip('先录制一张传唱以上的唱片吧~');
    go(hasRecord ? MARKETS : STUDIO);
  },
  63: () => void app.open(PageId.DAILY_TASK_PAGE, WEEKLY),
};

/** The types of main quests whose progress is not told: the player sees it where he makes it. */
export const silentTypes: readonly number[] = [
  0, 1, 3, 5, 6, 8, 12, 18, 19, 20, 21, 24, 26, 27, 30, 31, 32, 36, 37, 39, 40, 44, 45, 47, 50, 51, 52, 53,
  79,
];
