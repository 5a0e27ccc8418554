import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { timer } from '../../engine/time/Timer';
import { ItemData } from '../../objects/player/ItemData';
import { PlayerData } from '../../objects/player/PlayerData';
import type { BuildingId } from '../registry/BuildingId';
import { PageId } from '../registry/PageId';
import { isGuided } from './gates';
import { freeInput, holdInput } from './input';

export interface Building {
  readonly id: number;
  /** Of the department, counted from 1; 0 for a building without levels. */
  readonly type: number;
}

/** What a tap on a building does. */
interface Tap {
  /** The system that must be open. */
  system?: number;
  /** Whether the building has to be built first. */
  hasLevel?: true;
  /** What the guide calls the building when it wants to point at it, and how far beside its middle. */
  target?: string;
  aside?: number;
  /** Whether the page behind it knows what else the guide wants. */
  keepsTarget?: true;
  open?(building: Building): void;
}

const show = (page: number) => () => void app.uiRoot.general.open(page);

const department: Tap = {
  hasLevel: true,
  keepsTarget: true,
  open: ({ id }) => app.open(PageId.BUMEN_MAIN_PAGE, id),
};

const taps: Readonly<Record<(typeof BuildingId)[keyof typeof BuildingId], Tap>> = {
  // The recording studio, public relations, publishing, business.
  1: department,
  2: { ...department, system: 17 },
  3: department,
  4: { ...department, system: 13 },
  // The reception.
  5: {},
  // Practice rooms, the boss's office, the car park, the tree, personnel, the stock exchange, the apron.
  6: { system: 34, hasLevel: true, open: show(PageId.TEAM_MIAN_PAGE) },
  7: { system: 56, hasLevel: true, open: openOffice },
  8: { system: 73, open: show(PageId.CAR_SHOW_PAGE) },
  9: { system: 77, target: 'qyzs', aside: 40, open: openTree },
  10: { system: 84, hasLevel: true, open: show(PageId.RECYCLE_MAIN_PAGE) },
  11: { system: 82, hasLevel: true, target: 'zjh', open: openStockExchange },
  15: { system: 55, open: show(PageId.PLANE_MAIN_PAGE) },
};

const STUDIO = 1;
const PUBLISHING = 3;
/** Points at any department. */
const ANY_DEPARTMENT = 'yyhcq';
const TREE = 744;
/** The guide to publishing overseas shows the department itself. */
const QUEST_HWFX = 112;
const TRIPS = 3;
const SYS_TRIPS = 57;

/** The camera needs time to get to a building, but not to the one that it shows already. */
const TRAVEL = 400;
const AT_PLACE = 50;
const SAME_PLACE = 2;

/** Opens what stands behind the buildings of the city, or shows them to whom the guide leads there. */
export class BuildingClicks {
  private lastX = 0;
  private lastY = 0;

  /** The player or the guide has tapped a building, with its middle at this place of the map. */
  onBuildingClick(building: Building | null | undefined, x: number, y: number): void {
    if (!building) return;
    freeInput();
    const { id } = building;
    const tap: Tap | undefined = taps[id as keyof typeof taps];
    const hasRecord = app.player.GetTotalRecord() > 0;
    if (!hasRecord && id !== STUDIO) refuse('请先录制一张唱片~');
    else if (!tap) refuse('暂未开放,敬请期待~');
    else if (!isOpen(tap.system) || !tap.open) forgetTarget();
    else this.enter(building, tap, x, y);
  }

  /** Lets the guide's mask point at a place of the map. */
  showBuildGuid(lock: boolean, x: number, y: number): void {
    forgetTarget();
    this.later(TRAVEL, () => {
      forgetTarget();
      // Something may have opened meanwhile, which the mask would lock.
      if (app.uiRoot.general.isHavePage) return;
      const { camera } = app.mainScene;
      // The camera may still be on its way, or the phone be turned: the mask goes with the building.
      const point = {
        get x() {
          return camera.getScenePxByCellX(x) * app.sceneScale;
        },
        get y() {
          return camera.getScenePxByCellY(y) * app.sceneScale;
        },
      };
      app.uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(point, lock));
    });
  }

  /** Nothing opens any more. */
  dispose(): void {
    timer.clearAll(this);
    freeInput();
  }

  private enter(building: Building, tap: Tap, x: number, y: number): void {
    const isNear = Math.abs(x - this.lastX) <= SAME_PLACE && Math.abs(y - this.lastY) <= SAME_PLACE;
    this.lastX = x;
    this.lastY = y;
    const target = app.guideMgr.hud_pk_target;
    const isUnbuilt = tap.hasLevel && levelOf(building) === 0;
    const isMeant = target === tap.target || (tap.hasLevel && target === ANY_DEPARTMENT) || isUnbuilt;
    if (target && isMeant) {
      const { aside = 0 } = tap;
      this.showBuildGuid(true, x + aside, y + aside);
      return;
    }
    if (!tap.keepsTarget) forgetTarget();
    if (building.id === PUBLISHING && !isUnbuilt && collectReleases(building)) return;
    const open = isUnbuilt ? openUpgrade : tap.open!;
    this.later(isNear ? AT_PLACE : TRAVEL, () => open(building));
    if (tap.hasLevel) freeInput();
  }

  /** No other tap comes between, and whatever happens then, taps count again. */
  private later(ms: number, act: () => void): void {
    holdInput(ms);
    timer.once(ms, this, this.act, [act]);
  }

  private act(act: () => void): void {
    freeInput();
    act();
  }
}

const levelOf = ({ type }: Building): number => app.player.GetbuildLv(type - 1);

const isOpen = (system: number | undefined, tip?: boolean): boolean =>
  !system || app.guideMgr.getSysopen(system, tip);

/** Nobody shows any more what the guide wanted. */
function forgetTarget(): void {
  app.guideMgr.hud_pk_target = '';
}

function refuse(tip: string): void {
  forgetTarget();
  app.showTip(tip);
}

function openUpgrade({ id }: Building): void {
  app.open(PageId.BUILDING_UP_PAGE, id);
}

/** Shows what finished releases have brought, if there are any. Whoever is on his way to the department goes on. */
function collectReleases(building: Building): boolean {
  const { faxingMgr, guideMgr, pubrelMgr } = app;
  const { general } = app.uiRoot;
  if (!faxingMgr.isHaveCanGet || isGuided(QUEST_HWFX)) return false;
  const wanted = guideMgr.hud_pk_target;
  forgetTarget();
  general.open(
    PageId.COMMON_ITEM_PAGE,
    (page) => page.setData(PUBLISHING),
    () => {
      if (wanted) {
        guideMgr.hud_pk_target = wanted;
        department.open!(building);
      } else if (pubrelMgr.isOverTravelInvest(TRIPS) && isOpen(SYS_TRIPS, false))
        general.open(PageId.PUBLIC_RELATION_INVEST);
    },
  );
  return true;
}

/** The company papers lie behind the page of the company's size. */
function openOffice(): void {
  const { general } = app.uiRoot;
  general.open(PageId.QIYE_GUIMO_MAIN, null, () => {
    const hasPapers = app.player.GetPlayerBit(PlayerData.BIT_IS_JIEQU_DAYS);
    if (hasPapers) app.operationResults.checkQiyeNews();
  });
}

/** The tree, or how to get one. */
function openTree(): void {
  const { itemMgr, carMgr } = app;
  const { general, top } = app.uiRoot;
  top.close(PageId.LOCK_MASK);
  if (carMgr.getTreeState()) general.open(PageId.PLANT_MAIN_PAGE);
  else if (itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, TREE)) app.network.call_planting_tree(0);
  else app.open(PageId.ITEM_GET_TUJING, TREE);
}

/** By how far the company has come there. */
const stockExchange: Readonly<Record<number, (building: Building) => void>> = {
  0({ id }) {
    if (!app.zhengjiaohuiMgr.isAccomplishFirst()) {
      app.uiRoot.general.open(PageId.ZHENGJIAOHUI_PAGE);
      return;
    }
    app.clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_ZJH_STATE, 1);
    app.mainScene.avatarLayer.searchBuilding(id)?.changeAllFurnitures(2);
    app.uiRoot.top.close(PageId.LOCK_MASK);
  },
  1: show(PageId.ZHENGJIAOHUI2_PAGE),
  2: () => app.showTip('敬请期待~'),
};

function openStockExchange(building: Building): void {
  stockExchange[app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_ZJH_STATE)]?.(building);
}
