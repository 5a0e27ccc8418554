import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { QuestType } from '../../ui/registry/QuestType';

type Go = (place: number, strong?: boolean, building?: number) => void;

/** The first quests about artists lead to them in the dark. */
const FIRST_ARTIST_QUESTS: readonly number[] = [3, 8];
/** From this district on, tasks bring its points. */
const TASK_DISTRICT = 3;
const WEEKLY = 2;
/** Where a company gets what its next scale asks for: force, income, and the sales of a record. */
const growth: Readonly<Record<number, number>> = {
  1: GuidePlace.ARTISTS,
  2: GuidePlace.STUDIO_LEVEL,
  3: GuidePlace.STUDIO,
};

const page = (pageId: number) => () => void app.uiRoot.general.open(pageId);

/** The types of main quests that are done at one place, by the number of the place. Of some only that is known. */
const placesOfTypes: readonly [place: number, types: readonly number[]][] = [
  [2, [QuestType.TUTORS, 22, QuestType.COLLECTING, QuestType.COLLECTIONS, 29, QuestType.GUIDANCE]],
  [GuidePlace.STUDIO, [QuestType.RECORD, QuestType.GOLD]],
  [GuidePlace.RELEASES, [QuestType.RELEASE]],
  [GuidePlace.RECRUITMENT, [QuestType.DRAWING, 11, QuestType.TOURING, QuestType.SEARCHING]],
  [7, [QuestType.JOURNEYS, QuestType.FAN_CLUBS, 51, 52]],
  [8, [3, QuestType.HUNTING, QuestType.STAFF, 76]],
  [9, [QuestType.SEATS]],
  [GuidePlace.STUDIO_LEVEL, [QuestType.STUDIO]],
  [
    GuidePlace.STORES,
    [
      49,
      75,
      QuestType.SELLING,
      QuestType.SHELVES,
      QuestType.POSTERS,
      QuestType.FLYERS,
      QuestType.SHELF_LEVEL,
      91,
      QuestType.FINE_SHELVES,
    ],
  ],
  [13, [36]],
  [14, [QuestType.PUBLISHING]],
  [GuidePlace.SONGS, [QuestType.SONGS, 16, 20, QuestType.MUSIC_BOXES]],
  [16, [QuestType.PUBLICITY]],
  [GuidePlace.GIGS, [QuestType.GIGS]],
  [18, [QuestType.GUILD, QuestType.INVESTING, QuestType.STUDYING, QuestType.NEGOTIATING]],
  [GuidePlace.CONTESTS, [QuestType.DRAFTS, QuestType.DRAFT_SHOP, QuestType.SHOWS, QuestType.SHOW_SHOP]],
  [GuidePlace.FESTIVAL, [QuestType.FESTIVAL, 53, 109]],
  [21, [QuestType.BUSINESS]],
  [22, [QuestType.BUDGET, QuestType.ENDORSEMENTS]],
  [GuidePlace.AVENUE, [QuestType.AVENUE, 31, QuestType.AVENUE_LEVEL]],
  [25, [44]],
  [26, [47]],
  [GuidePlace.BAG, [QuestType.USING]],
  [28, [54]],
  [29, [QuestType.CREATING]],
  [30, [QuestType.ADAPTING]],
  [31, [59]],
  [32, [QuestType.GROUPS, QuestType.GROUP_LEVEL, 62]],
  [GuidePlace.OFFICE, [QuestType.POLICIES]],
  [37, [QuestType.TRIPS, QuestType.PRESTIGE]],
  [38, [69]],
  [39, [QuestType.CARS, QuestType.EXHIBITING, 97, 98, 99, 100]],
  [40, [QuestType.FURNITURE, QuestType.DECORATION]],
  [41, [QuestType.FLYING, QuestType.PLANES, QuestType.PLANE_LEVEL]],
  [42, [QuestType.FRIENDS, QuestType.FRIENDS1, QuestType.FRIENDS_ARTISTS]],
  [43, [QuestType.PLANTING, QuestType.WATERING, 103]],
  [44, [QuestType.LISTING]],
  [45, [QuestType.RECYCLING]],
];

const toArtists = ({ id }: Row<'tb_task'>, go: Go) =>
  go(GuidePlace.ARTISTS, FIRST_ARTIST_QUESTS.includes(id));

/** Leads to where a main quest is done, by its type. */
export const destinations: Readonly<Record<number, (quest: Row<'tb_task'>, go: Go) => void>> = {
  ...Object.fromEntries(
    placesOfTypes.flatMap(([place, types]) =>
      types.map((type) => [type, (_: Row<'tb_task'>, go: Go) => go(place)] as const),
    ),
  ),
  ...Object.fromEntries(
    [
      QuestType.TRAINING,
      QuestType.STAGE,
      19,
      QuestType.STARS,
      QuestType.WEARING,
      QuestType.STRENGTHENING,
      QuestType.ARTISTS,
      71,
    ].map((type) => [type, toArtists]),
  ),
  [QuestType.AWARD_SHOW]: page(PageId.SINGER_BATTLE),
  [QuestType.DISTRICT](_, go) {
    if (app.player.GetJieQu() < TASK_DISTRICT) go(GuidePlace.STUDIO);
    else app.uiRoot.general.open(PageId.LEVEL_TASK_PAGE);
  },
  [QuestType.INCOME]: page(PageId.HUD_XIAOYI_GET_PAGE),
  [QuestType.EXTENSION]: ({ extra }, go) => go(GuidePlace.CHOSEN_BUILDING, false, extra),
  [QuestType.SCALE](_, go) {
    const { qiyeMgr } = app;
    const [kind, value] = qiyeMgr.missing ?? [0, 0];
    if (kind) app.showTip(`提升规模还需要${qiyeMgr.qiyeContextSting(kind)}${TextHelper.sampleNum(value)}`);
    go(growth[kind] ?? GuidePlace.OFFICE);
  },
  // Without a better record for its stores the company makes one.
  [QuestType.CITIES](_, go) {
    const { pveMgr } = app;
    const stores = pveMgr.mendianIdList.map(({ id }) => id);
    const canGoOn = pveMgr.canGetTargetReward || pveMgr.canOptCPJByMenDianInfo(stores);
    if (!canGoOn) app.showTip('先录制一张更畅销的唱片，再摆上货架吧~');
    go(canGoOn ? GuidePlace.STORES : GuidePlace.STUDIO);
  },
  // Only good records go into the synthesizer or abroad: without one the player makes another.
  [QuestType.SYNTHESIS]: (_, go) =>
    go(app.musicMgr.checkComposeState(true) ? GuidePlace.SYNTHESIZER : GuidePlace.STUDIO),
  [QuestType.OVERSEAS](_, go) {
    const hasRecord = app.faxingMgr.overseaBagList.length > 0;
    if (!hasRecord) app.showTip('先录制一张传唱以上的唱片吧~');
    go(hasRecord ? GuidePlace.OVERSEAS : GuidePlace.STUDIO);
  },
  [QuestType.CHESTS]: () => void app.open(PageId.DAILY_TASK_PAGE, WEEKLY),
};

/** The types of main quests whose progress is not told: the player sees it where he makes it. */
export const silentTypes: readonly number[] = [
  QuestType.RELEASE,
  QuestType.DRAWING,
  3,
  QuestType.RECORD,
  6,
  QuestType.AWARD_SHOW,
  QuestType.DISTRICT,
  QuestType.SEATS,
  19,
  20,
  QuestType.GUILD,
  QuestType.DRAFT_SHOP,
  QuestType.FESTIVAL,
  QuestType.COLLECTING,
  QuestType.AVENUE,
  31,
  QuestType.INCOME,
  36,
  37,
  39,
  QuestType.TOURING,
  44,
  QuestType.WEARING,
  47,
  QuestType.USING,
  51,
  52,
  53,
  QuestType.CITIES,
];
