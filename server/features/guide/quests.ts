/*
 * Leads a company through the main quests one at a time. The table `progress` measures a quest by
 * its type, from the player's present state or from counted deeds. The follower stores that
 * measure for the current quest, and `complete_zhuxian` trusts the stored value when it decides
 * whether to pay. Id, value and done bits in the player's data are the shared state, and they have
 * to move on together. A new company starts at the first id, while a grown one stands one past the
 * last.
 */
import { hangarOf } from '../../../src/features/planes/PlaneRecord';
import { publicistsOf } from '../../../src/features/store/income';
import { shelfLevels, shelvedRecords } from '../../../src/features/store/shelves';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { QuestType } from '../../../src/ui/registry/QuestType';
import { artistsOf } from '../../game/artists';
import { type Deed, timesDone } from '../../game/deeds';
import { piecesOf } from '../../game/equipment';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { deliver } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { groupProgress } from '../careers/groups';
import { shownCars } from '../cars/showroom';
import { workerOf } from '../staff/staff';
import { phasesPassed } from '../stocks/listing';
import { storesOf } from '../store/stores';
import { piecesOf as collectionsOf } from '../tutors/wearing';

/**
 * Progress is cut to this before it is stored: a count of 70,000 is kept as 65,535.
 */
const MOST = 65_535;

/** `extra` is what a quest asks for besides its goal: a level, or a building. */
type Progress = (player: Player, extra: number) => number;

/**
 * Gives places, not ids: the star data is read from 0, so the artist with id 4 is at place 3.
 */
const artists = (player: Player): number[] => artistsOf(player).map(({ id }) => id - 1);
const STUDIO = 1;
const jobsIn = (department: number) => TemplateStore.data.tb_job.filter(({ type }) => type === department);
/**
 * Staff without a worker yield an empty list, which `flatMap` drops, so only those the player has
 * remain.
 */
const staffOf = (player: Player) =>
  TemplateStore.data.tb_staff.flatMap(({ id }) => workerOf(player, id) ?? []);
/**
 * Quests number departments from 1 and the data from 0. The level itself is the progress, so
 * `extra` is not used.
 */
const levelOf =
  (department: number): Progress =>
  ({ data }) =>
    data.GetbuildLv(department - 1);
/**
 * For deeds that leave no state to measure: the progress is how often the deed has been counted,
 * whatever `extra` says.
 */
const done =
  (deed: Deed): Progress =>
  (player) =>
    timesDone(player, deed);

/** How far a company is with a main quest, by the type of the quest. The client leads to places by the same types. */
const progress: Readonly<Record<number, Progress>> = {
  [QuestType.RELEASE]: done('releasing'),
  [QuestType.DRAWING]: done('drawing'),
  // Counts the artists at or above the level. With levels 3, 5 and 8 and an `extra` of 5, the
  // progress is 2.
  [QuestType.TRAINING]: (player, level) =>
    artists(player).filter((place) => player.stars.GetStarLv(place) >= level).length,
  [QuestType.STUDIO]: levelOf(1),
  [QuestType.RECORD]: ({ data }) => data.GetTotalRecord(),
  [QuestType.PUBLISHING]: levelOf(3),
  [QuestType.AWARD_SHOW]: done('celebrating'),
  [QuestType.STAGE]: (player, stage) =>
    artists(player).filter((place) => player.stars.GetStarStage(place) >= stage).length,
  [QuestType.SONGS]: done('covering'),
  [QuestType.JOURNEYS]: done('touring'),
  // A tutor counts only if the place that belongs to his id really holds that id, and his level is
  // high enough.
  [QuestType.TUTORS]: ({ tutors }, level) =>
    TemplateStore.data.tb_daoshi.filter(
      ({ id }) => tutors.GetTutorId(id - 1) === id && tutors.GetTutorLv(id - 1) >= level,
    ).length,
  [QuestType.GIGS]: done('performing'),
  [QuestType.PUBLICITY]: levelOf(2),
  [QuestType.SEATS]: ({ data }) =>
    jobsIn(STUDIO).filter(({ id }) => data.GetbuildJobStaff(id - 1) > 0).length,
  [QuestType.GUILD]: ({ guild }) => (guild ? 1 : 0),
  [QuestType.DRAFTS]: done('challenging'),
  [QuestType.DRAFT_SHOP]: done('redeeming'),
  [QuestType.SHOWS]: done('contending'),
  [QuestType.SHOW_SHOP]: done('bartering'),
  // The id is one ahead of the progress: an id of 1 gives 0, an id of 5 gives 4.
  [QuestType.AVENUE]: ({ data }) => data.GetAosId() - 1,
  [QuestType.FESTIVAL]: done('festival'),
  [QuestType.COLLECTING]: (player) => collectionsOf(player).filter(({ tutor }) => tutor > 0).length,
  [QuestType.COLLECTIONS]: (player, level) => collectionsOf(player).filter(({ lv }) => lv >= level).length,
  [QuestType.FAN_CLUBS]: (player) =>
    artists(player).filter((place) => player.stars.IsCreateHyh(place)).length,
  [QuestType.BUSINESS]: levelOf(4),
  // Here `extra` is a department, numbered from 1, and not a level.
  [QuestType.EXTENSION]: ({ data }, department) => data.GetBuildExtendLv(department - 1),
  [QuestType.STARS]: (player) =>
    artists(player).reduce((sum, place) => sum + player.stars.GetStarStars(place), 0),
  [QuestType.HUNTING]: done('hunting'),
  [QuestType.STAFF]: (player, level) => staffOf(player).filter(({ lv }) => lv >= level).length,
  [QuestType.WEARING]: (player) => piecesOf(player).filter(({ artist }) => artist > 0).length,
  [QuestType.BUDGET]: done('budgeting'),
  [QuestType.STRENGTHENING]: (player, level) =>
    piecesOf(player).filter((piece) => piece.level >= level).length,
  [QuestType.USING]: done('using'),
  [QuestType.CREATING]: done('creating'),
  [QuestType.TOURING]: done('travelling'),
  [QuestType.ADAPTING]: done('adapting'),
  [QuestType.SEARCHING]: done('searching'),
  [QuestType.RECYCLING]: done('recycling'),
  [QuestType.ARTISTS]: (player) => artists(player).length,
  [QuestType.GROUPS]: groupProgress.groups,
  [QuestType.GROUP_LEVEL]: groupProgress.level,
  [QuestType.CHESTS]: done('chest'),
  [QuestType.GOLD]: done('gold'),
  [QuestType.POLICIES]: ({ data }) =>
    [0, 1, 2, 3, 4].filter((place) => data.GetCompanyPolicyPos(place) > 0).length,
  [QuestType.FURNITURE]: ({ data }) =>
    TemplateStore.data.tb_zhuangxiu.filter(({ id }) => data.GetBuildFurnitureFlag(id)).length,
  [QuestType.SCALE]: ({ data }) => data.GetCompanyScale(),
  [QuestType.TRIPS]: done('outing'),
  [QuestType.EXHIBITING]: ({ cars }) => shownCars(cars),
  [QuestType.FLYING]: done('flying'),
  [QuestType.PRESTIGE]: done('praising'),
  [QuestType.MUSIC_BOXES]: done('unboxing'),
  [QuestType.INVESTING]: done('investing'),
  [QuestType.STUDYING]: done('studying'),
  [QuestType.NEGOTIATING]: done('negotiating'),
  // The best of the four departments counts, not their sum: levels 1, 4, 0 and 2 give 4.
  [QuestType.DECORATION]: ({ data }) =>
    Math.max(...[0, 1, 2, 3].map((department) => data.GetBuildDecorateLv(department))),
  [QuestType.ENDORSEMENTS]: ({ data }) => data.GetSwbTotalCount(),
  [QuestType.SYNTHESIS]: done('mixing'),
  [QuestType.SELLING]: ({ stores }) => shelvedRecords(stores),
  [QuestType.SHELVES]: ({ stores }) => shelfLevels(stores).length,
  // Either 1 or 0. With an `extra` of 3, a stored id of 2 gives 0, and 3 or more gives 1.
  [QuestType.CITIES]: ({ stores }, city) => Number(stores.GetStorePveId() >= city),
  [QuestType.POSTERS]: (player) =>
    storesOf(player)
      .flatMap((store) => publicistsOf(player.stores, store))
      .filter((artist) => artist > 0).length,
  [QuestType.FLYERS]: done('flyer'),
  // The leading 0 is the answer for a player without shelves; `Math.max` of nothing would be minus
  // infinity.
  [QuestType.SHELF_LEVEL]: ({ stores }) => Math.max(0, ...shelfLevels(stores)),
  [QuestType.PLANES]: ({ planes }) => hangarOf(planes).filter(({ planeId }) => planeId > 0).length,
  [QuestType.PLANE_LEVEL]: ({ planes }, level) => hangarOf(planes).filter(({ lv }) => lv >= level).length,
  [QuestType.FINE_SHELVES]: ({ stores }, level) => shelfLevels(stores).filter((own) => own >= level).length,
  [QuestType.PLANTING]: done('planting'),
  [QuestType.WATERING]: done('watering'),
  [QuestType.GUIDANCE]: ({ tutors }) =>
    TemplateStore.data.tb_daoshi.filter(({ id }) => tutors.GetTutorSupportStarId(id - 1) > 0).length,
  [QuestType.OVERSEAS]: done('exporting'),
  [QuestType.LISTING]: phasesPassed,
};

/** The department of the boss, where the company grows. */
const OFFICE = 6;

/**
 * Empty rows of the table are skipped. The callers take the first id that is large enough, so the
 * rows have to stand in ascending order.
 */
const questIds = () => TemplateStore.data.tb_task.filter(Boolean).map(({ id }) => id);

/** Marks the quests before the next one as done, also those that this game leaves out: they may open something. */
function finish(data: Player['data'], from: number, next: number): void {
  // `from` is included and `next` is not. If quest 3 is followed by quest 6, the bits 3, 4 and 5
  // are set.
  for (let id = from; id < next; id++) data.SetZhuXianBit(id, true);
}

// A new company begins with the first quest; a grown one has done them all.
found(({ data }, isGrown) => {
  const ids = questIds();
  // One past the last id means that nothing is left: the follower then finds no quest and stops.
  const end = Math.max(...ids) + 1;
  data.SetZhuXianId(isGrown ? end : ids[0]);
  if (isGrown) finish(data, 1, end);
  else data.SetbuildLv(OFFICE - 1, 1);
});

follow((player) => {
  const { data } = player;
  // The game may have got new quests since the last one was done.
  const id = questIds().find((one) => one >= data.GetZhuXianId());
  // With all quests done, the stored id and value stay as they are.
  if (id === undefined) return;
  const { type, extra } = TemplateStore.getTaskTempById(id)!;
  // Measured afresh each time and not added up, so running this again does no harm. A type that
  // the table does not know counts as 0.
  const value = Math.min(progress[type]?.(player, extra) ?? 0, MOST);
  // Both setters run only when something differs, so an unchanged company causes no writes.
  if (id !== data.GetZhuXianId()) data.SetZhuXianId(id);
  if (value !== data.GetZhuXianVal()) data.SetZhuXianVal(value);
});

on('complete_zhuxian', (player, { id }) => {
  const { data } = player;
  const quest = TemplateStore.getTaskTempById(id);
  // Only the current quest can be claimed. A repeated request fails here, because the id has moved
  // on by then.
  if (!quest || id !== data.GetZhuXianId() || data.GetZhuXianVal() < quest.target) return;
  // After the last quest there is no next row, and `id + 1` leaves the company in the same
  // finished state that a grown one starts in.
  const next = questIds().find((one) => one > id) ?? id + 1;
  finish(data, id, next);
  // The next quest must not inherit this value: a leftover 5 would pass for a target of 3 until
  // the follower measures again.
  data.SetZhuXianVal(0);
  data.SetZhuXianId(next);
  const reward = JSON.stringify(deliver(player, quest.reward));
  player.tell(OprateCode.OPRATE_ZHUXIAN, OprateCode.OPRATE_ZHUXIAN_SUCCESS, reward);
});
