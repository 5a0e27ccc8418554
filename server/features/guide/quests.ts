import { hangarOf } from '../../../src/features/planes/PlaneRecord';
import { publicistsOf } from '../../../src/features/store/income';
import { shelfLevels, shelvedRecords } from '../../../src/features/store/shelves';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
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

const MOST = 65_535;

/** `extra` is what a quest asks for besides its goal: a level, or a building. */
type Progress = (player: Player, extra: number) => number;

const artists = ({ stars }: Player): number[] =>
  TemplateStore.data.tb_artist
    .map(({ id }) => id - 1)
    .filter((place) => place > 0 && stars.GetStarId(place) === place + 1);
const STUDIO = 1;
const jobsIn = (department: number) => TemplateStore.data.tb_job.filter(({ type }) => type === department);
const staffOf = (player: Player) =>
  TemplateStore.data.tb_staff.flatMap(({ id }) => workerOf(player, id) ?? []);
const levelOf =
  (department: number): Progress =>
  ({ data }) =>
    data.GetbuildLv(department - 1);
const done =
  (deed: Deed): Progress =>
  (player) =>
    timesDone(player, deed);

/** How far a company is with a main quest, by the type of the quest. The client leads to places by the same types. */
const progress: Readonly<Record<number, Progress>> = {
  0: done('releasing'),
  1: done('drawing'),
  2: (player, level) => artists(player).filter((place) => player.stars.GetStarLv(place) >= level).length,
  4: levelOf(1),
  5: ({ data }) => data.GetTotalRecord(),
  7: levelOf(3),
  8: done('celebrating'),
  9: (player, stage) => artists(player).filter((place) => player.stars.GetStarStage(place) >= stage).length,
  10: done('covering'),
  13: done('touring'),
  14: ({ tutors }, level) =>
    TemplateStore.data.tb_daoshi.filter(
      ({ id }) => tutors.GetTutorId(id - 1) === id && tutors.GetTutorLv(id - 1) >= level,
    ).length,
  15: done('performing'),
  17: levelOf(2),
  18: ({ data }) => jobsIn(STUDIO).filter(({ id }) => data.GetbuildJobStaff(id - 1) > 0).length,
  21: ({ guild }) => (guild ? 1 : 0),
  23: done('challenging'),
  24: done('redeeming'),
  25: done('contending'),
  96: done('bartering'),
  30: ({ data }) => data.GetAosId() - 1,
  26: done('festival'),
  27: (player) => collectionsOf(player).filter(({ tutor }) => tutor > 0).length,
  28: (player, level) => collectionsOf(player).filter(({ lv }) => lv >= level).length,
  34: (player) => artists(player).filter((place) => player.stars.IsCreateHyh(place)).length,
  35: levelOf(4),
  38: ({ data }, department) => data.GetBuildExtendLv(department - 1),
  42: (player) => artists(player).reduce((sum, place) => sum + player.stars.GetStarStars(place), 0),
  41: done('hunting'),
  43: (player, level) => staffOf(player).filter(({ lv }) => lv >= level).length,
  45: (player) => piecesOf(player).filter(({ artist }) => artist > 0).length,
  46: done('budgeting'),
  48: (player, level) => piecesOf(player).filter((piece) => piece.level >= level).length,
  50: done('using'),
  55: done('creating'),
  40: done('travelling'),
  56: done('adapting'),
  58: done('searching'),
  112: done('recycling'),
  57: (player) => artists(player).length,
  60: groupProgress.groups,
  61: groupProgress.level,
  63: done('chest'),
  64: done('gold'),
  65: ({ data }) => [0, 1, 2, 3, 4].filter((place) => data.GetCompanyPolicyPos(place) > 0).length,
  66: ({ data }) => TemplateStore.data.tb_zhuangxiu.filter(({ id }) => data.GetBuildFurnitureFlag(id)).length,
  67: ({ data }) => data.GetCompanyScale(),
  68: done('outing'),
  72: ({ cars }) => shownCars(cars),
  73: done('flying'),
  74: done('praising'),
  83: done('unboxing'),
  84: done('investing'),
  85: done('studying'),
  86: done('negotiating'),
  90: ({ data }) => Math.max(...[0, 1, 2, 3].map((department) => data.GetBuildDecorateLv(department))),
  92: ({ data }) => data.GetSwbTotalCount(),
  95: done('mixing'),
  77: ({ stores }) => shelvedRecords(stores),
  78: ({ stores }) => shelfLevels(stores).length,
  79: ({ stores }, city) => Number(stores.GetStorePveId() >= city),
  80: (player) =>
    storesOf(player)
      .flatMap((store) => publicistsOf(player.stores, store))
      .filter((artist) => artist > 0).length,
  81: done('flyer'),
  82: ({ stores }) => Math.max(0, ...shelfLevels(stores)),
  104: ({ planes }) => hangarOf(planes).filter(({ planeId }) => planeId > 0).length,
  107: ({ planes }, level) => hangarOf(planes).filter(({ lv }) => lv >= level).length,
  106: ({ stores }, level) => shelfLevels(stores).filter((own) => own >= level).length,
  101: done('planting'),
  102: done('watering'),
  108: ({ tutors }) =>
    TemplateStore.data.tb_daoshi.filter(({ id }) => tutors.GetTutorSupportStarId(id - 1) > 0).length,
  113: done('exporting'),
  110: phasesPassed,
};

/** The department of the boss, where the company grows. */
const OFFICE = 6;

const questIds = () => TemplateStore.data.tb_task.filter(Boolean).map(({ id }) => id);

/** Marks the quests before the next one as done, also those that this game leaves out: they may open something. */
function finish(data: Player['data'], from: number, next: number): void {
  for (let id = from; id < next; id++) data.SetZhuXianBit(id, true);
}

// A new company begins with the first quest; a grown one has done them all.
found(({ data }, isGrown) => {
  const ids = questIds();
  const end = Math.max(...ids) + 1;
  data.SetZhuXianId(isGrown ? end : ids[0]);
  if (isGrown) finish(data, 1, end);
  else data.SetbuildLv(OFFICE - 1, 1);
});

follow((player) => {
  const { data } = player;
  // The game may have got new quests since the last one was done.
  const id = questIds().find((one) => one >= data.GetZhuXianId());
  if (id === undefined) return;
  const { type, extra } = TemplateStore.getTaskTempById(id)!;
  const value = Math.min(progress[type]?.(player, extra) ?? 0, MOST);
  if (id !== data.GetZhuXianId()) data.SetZhuXianId(id);
  if (value !== data.GetZhuXianVal()) data.SetZhuXianVal(value);
});

on('complete_zhuxian', (player, { id }) => {
  const { data } = player;
  const quest = TemplateStore.getTaskTempById(id);
  if (!quest || id !== data.GetZhuXianId() || data.GetZhuXianVal() < quest.target) return;
  const next = questIds().find((one) => one > id) ?? id + 1;
  finish(data, id, next);
  data.SetZhuXianVal(0);
  data.SetZhuXianId(next);
  const reward = JSON.stringify(deliver(player, quest.reward));
  player.tell(OprateCode.OPRATE_ZHUXIAN, OprateCode.OPRATE_ZHUXIAN_SUCCESS, reward);
});
