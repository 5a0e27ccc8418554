/*
 * Decides from the id of a building which sign it shows and whether its staff have something to
 * do. Both answers come from tables of small checks that question the feature managers or the
 * player at the moment of the call. `findTip` goes through a building's list in order and stops at
 * the first check that holds, so the order of the entries is their priority. Checks run through
 * `holds`, where one that fails counts as no and does not keep the later ones from their turn.
 */
import { type AppServices, app } from '../../core/app';
import { PlayerData } from '../../objects/player/PlayerData';
import { BuildingId } from '../../ui/registry/BuildingId';
import { ask } from '../company';

/** What the sign above a building tells the player. */
export const TipType = {
  UPGRADE: 1,
  EXTEND: 2,
  PLANT: 3,
  PICK: 4,
  TEND: 5,
  RECORD: 7,
  AWARD: 8,
  COMPOSE: 9,
  OTHER: 10,
  PUBLISH: 11,
  PUBLISH_OVERSEAS: 12,
  BRAND: 13,
  AUCTION: 14,
  TRIP: 15,
  TOUR: 16,
  DISPATCH: 17,
} as const;

/**
 * `undefined` counts as no, which lets a check end in `?.` when the player or a method is not
 * there yet.
 */
type Check = (managers: AppServices, building: number) => boolean | undefined;
/**
 * One type may stand in several pairs of a building, as `AWARD` does for `BUILD_LAOBANSHI`:
 * different reasons then lead to the same sign.
 */
type Tip = readonly [type: number, check: Check];

/** What the player object knows about buildings once its manager has taken it over. */
interface BuildingChecks {
  getBuildingUpStateById(building: number, tip: boolean): boolean;
  getBuildingKuoJian(building: number): boolean;
}
/**
 * Looked up anew with each call, since the player may come later than these tables. The methods
 * are optional in the type, so callers have to use `?.` on them as well.
 */
const player = () => app.player as (PlayerData & Partial<BuildingChecks>) | undefined;

/**
 * Spread at the end of a list, so upgrading and extending show only when none of the building's
 * own tips holds.
 */
const growth: Tip[] = [
  [TipType.UPGRADE, (_, building) => player()?.getBuildingUpStateById?.(building, false)],
  [TipType.EXTEND, (_, building) => player()?.getBuildingKuoJian?.(building)],
];

/** The tips of each building. It shows the first that holds. */
const tips: Record<number, readonly Tip[]> = {
  [BuildingId.BUILD_LUYIN]: [
    [TipType.AWARD, ({ tujianMgr }) => tujianMgr.checkRecordRewardRed()],
    [TipType.RECORD, ({ musicMgr }) => musicMgr.isCanLuZhi],
    [TipType.COMPOSE, ({ musicMgr }) => musicMgr.checkComposeState(false)],
    [TipType.OTHER, ({ musicRecordMgr }) => musicRecordMgr.checkRecompositionRed()],
    ...growth,
  ],
  [BuildingId.BUILD_GONGGUAN]: [
    [TipType.TOUR, ({ pubrelMgr }) => pubrelMgr.getRp()],
    [TipType.TRIP, ({ pubrelMgr }) => pubrelMgr.checktravelInvest_Red()],
    [TipType.OTHER, ({ pubrelMgr }) => pubrelMgr.checkStarTitleRedHud()],
    ...growth,
  ],
  [BuildingId.BUILD_FAXING]: [
    [TipType.AWARD, ({ faxingMgr }) => faxingMgr.isHaveCanGet],
    [TipType.PUBLISH_OVERSEAS, ({ faxingMgr }) => faxingMgr.getOverseaRed()],
    [TipType.PUBLISH, ({ faxingMgr }) => faxingMgr.isCanFaxing],
    ...growth,
  ],
  [BuildingId.BUILD_TUIGUANG]: [
    [TipType.AWARD, ({ businessMgr }) => businessMgr.checkHudRed()],
    [TipType.BRAND, ({ businessMgr }) => businessMgr.checkSeekRed()],
    [TipType.AUCTION, ({ businessMgr }) => businessMgr.isJoinAuction()],
    [TipType.OTHER, ({ businessMgr }) => businessMgr.checkClickRed()],
    ...growth,
  ],
  [BuildingId.BUILD_TUANTI]: [[TipType.OTHER, ({ teamMgr }) => teamMgr.checkCollectRedHud()]],
  [BuildingId.BUILD_LAOBANSHI]: [
    [TipType.AWARD, () => player()?.GetPlayerBit(PlayerData.BIT_IS_JIEQU_DAYS) === false],
    [TipType.AWARD, ({ tujianMgr }) => tujianMgr.checkXcRewardRed()],
    [TipType.OTHER, ({ qiyeMgr }) => qiyeMgr.isCanTiSheng],
    [TipType.OTHER, ({ qiyeMgr }) => qiyeMgr.isAllComplete],
    [TipType.OTHER, ({ qiyeMgr }) => qiyeMgr.checkPolicyEmpty()],
  ],
  [BuildingId.BUILD_PARKING]: [[TipType.OTHER, ({ carMgr }) => carMgr.chechCarRedHud()]],
  [BuildingId.BUILD_TREE]: [
    [TipType.PICK, ({ carMgr }) => carMgr.isPickTree()],
    [TipType.TEND, ({ carMgr }) => carMgr.isTreeNurse()],
    [TipType.PLANT, ({ carMgr }) => carMgr.isPlantTree()],
  ],
  [BuildingId.BUILD_ZHENGJIAO]: [
    [TipType.AWARD, ({ zhengjiaohuiMgr }) => zhengjiaohuiMgr.showEmpower()],
    [TipType.AWARD, ({ zhengjiaohuiMgr }) => zhengjiaohuiMgr.checkSHRewardRed()],
    [TipType.OTHER, ({ zhengjiaohuiMgr }) => zhengjiaohuiMgr.showOpen()],
    [TipType.OTHER, ({ zhengjiaohuiMgr }) => zhengjiaohuiMgr.checkSHUpRed()],
  ],
  [BuildingId.BUILD_PLANE]: [
    [TipType.AWARD, ({ planeMgr }) => planeMgr.checkRewardState()],
    [TipType.DISPATCH, ({ planeMgr }) => planeMgr.checkDisPatchState()],
  ],
};

/** What there is to do in a building, so that its staff do not sit about. */
const tasks: Record<number, Check> = {
  [BuildingId.BUILD_LUYIN]: ({ musicMgr }) => musicMgr.isCanLuZhi,
  [BuildingId.BUILD_GONGGUAN]: ({ pubrelMgr }) => pubrelMgr.getRp(),
  // Not the same condition as the `PUBLISH` tip: with `isCanFaxing` true and an empty `recordList`
  // the sign may call for publishing while the staff have no task.
  [BuildingId.BUILD_FAXING]: ({ faxingMgr }) => !!faxingMgr.recordList.length,
};

/**
 * `app` is read inside the callback, so a manager that is missing or throws ends in `false` too.
 * If `isPickTree` throws and `isTreeNurse` holds, the tree shows `TEND`, 5.
 */
const holds = (check: Check, building: number) => ask(() => check(app, building), false);

/** The `TipType` that a building shows, 0 for none. */
export const findTip = (building: number): number =>
  tips[building]?.find(([, check]) => holds(check, building))?.[0] ?? 0;

/**
 * The `in` test comes first because `tasks` covers three buildings; for others there is no check
 * to call, and the answer is `false`.
 */
export const hasTask = (building: number): boolean => building in tasks && holds(tasks[building], building);
