import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, type EventDispatcher, type Node } from '../../../engine';
import type { FieldOf } from '../../../objects/fields/watchFields';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { openFanClubs } from '../../../ui/display/ways';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isGuided } from '../../../ui/root/gates';
import { StarMgr } from '../../artists/StarMgr';
import { BusinessMgr } from '../../business/BusinessMgr';
import { FaxingMgr } from '../../publishing/FaxingMgr';
import type { Department } from '../departments';

const { CHANGE } = EngineEvent;

/** The last district of a young company. */
const YOUNG = 3;

/** Something that a department does. */
export interface Entry {
  readonly control: string;
  /** The system that must be open, and the sign of its being closed. */
  readonly system?: number;
  readonly lock?: string;
  /** The red dot, and whether it is seen. */
  readonly red: string;
  readonly isWaiting?: () => boolean;
  /** Opens it over the window of the department. True closes the window. */
  readonly open: (window: Node) => unknown;
}

const page =
  (pageId: number): Entry['open'] =>
  (window) =>
    app.uiRoot.general.open(pageId, null, null, window);

type Fields = readonly FieldOf<PlayerData>[];
type Sources = {
  readonly player: Fields;
  readonly events: readonly (readonly [() => EventDispatcher, string])[];
};

/** What can change the red dots of a panel. */
export const sources: Readonly<Record<Department['panel'], Sources>> = {
  view_luzhi: {
    player: [
      'AlbumLevel',
      'CphcCount',
      'CphcInfo',
      'CphcRecordList',
      'CurGqczFightCount',
      'Disk',
      'GqczBit',
      'GqczChangPianId',
      'GqczFightBuyCount',
    ],
    events: [
      [() => app.musicRecordMgr, CHANGE],
      [() => app.faxingMgr.handel, FaxingMgr.KU_CHANGED],
      [() => app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG],
    ],
  },
  view_gongguan: {
    player: ['TripList'],
    events: [
      [() => app.starMgr, CHANGE],
      [() => app.starMgr, StarMgr.EVENT_HYH_CHECK_STATE],
    ],
  },
  view_faxing: {
    player: [],
    events: [
      [() => app.faxingMgr.handel, FaxingMgr.OVERSEA_BAG_CHANGED],
      [() => app.faxingMgr.handel, FaxingMgr.OVERSEA_PUBLISH_CHANGED],
      [() => app.faxingMgr.handel, FaxingMgr.KU_CHANGED],
      [() => app.faxingMgr.handel, FaxingMgr.FAXING_CHANGED],
    ],
  },
  view_sw: {
    player: ['SwbRewardFlag'],
    events: [
      [() => app.businessMgr.handel, BusinessMgr.BUSINESS_CHANGED],
      [() => app.businessMgr.handel, BusinessMgr.BUSINESS_CLICK],
    ],
  },
};

/** By the panel of the department. */
export const entries: Readonly<Record<Department['panel'], readonly Entry[]>> = {
  view_luzhi: [
    {
      control: 'box_luzhi',
      red: 'img_red',
      isWaiting: () => !!app.musicMgr.isCanLuZhi,
      open: record,
    },
    {
      control: 'box_gq',
      system: SystemId.SYS_GE_CREAT,
      lock: 'img_lock_gq',
      red: 'img_red1',
      isWaiting: () =>
        app.gequMgr.curDesignerHeCheng ||
        app.gequMgr.isHaveReward ||
        app.gequMgr.robsLeft > 0 ||
        app.tujianMgr.checkRecordRed(),
      open: page(PageId.GEQU_CREATE),
    },
    {
      control: 'box_hc',
      system: SystemId.SYS_YYHCQ,
      lock: 'img_lock_hc',
      red: 'img_red2',
      isWaiting: () => !!app.musicMgr.checkComposeState(),
      open: compose,
    },
    {
      control: 'box_gb',
      system: SystemId.SYS_GE_GAIBIAN,
      lock: 'img_lock_gb',
      red: 'img_red3',
      isWaiting: () => !!app.musicRecordMgr.checkRecompositionRed(),
      open: page(PageId.RECORD_LIST),
    },
  ],
  view_gongguan: [
    {
      control: 'btn_group',
      system: SystemId.SYS_GONGGUAN,
      red: 'img_red0',
      isWaiting: () => app.starMgr.getTourRemain(),
      open: openFanClubs,
    },
    {
      control: 'btn_faxing',
      system: SystemId.SYS_GONGGUAN_DT,
      red: 'img_red1',
      isWaiting: () => {
        const { pubrelMgr } = app;
        return !!pubrelMgr && (pubrelMgr.checktravelInvest_Red() || pubrelMgr.checkStarTitleRedHud());
      },
      open: page(PageId.PUBLIC_RELATION_TRAVELINVEST),
    },
  ],
  view_faxing: [
    {
      control: 'btn_faxing',
      red: 'img_red',
      isWaiting: () => {
        const { faxingMgr } = app;
        return !!faxingMgr && (faxingMgr.isHaveCanGet || faxingMgr.isCanFaxing);
      },
      open: publish,
    },
    {
      control: 'box_hwfx',
      system: SystemId.SYS_HWFX,
      lock: 'img_lock',
      red: 'img_red1',
      isWaiting: () => !!app.faxingMgr.getOverseaRed(),
      open: page(PageId.OVERSEA_PUBLISH),
    },
  ],
  view_sw: [
    {
      control: 'btn_faxing',
      system: SystemId.SYS_TUIGUANG,
      red: 'img_red0',
      isWaiting: () => {
        const { businessMgr } = app;
        return !!businessMgr && (businessMgr.checkHudRed() || businessMgr.checkClickRed());
      },
      open: page(PageId.BUSINESS_MAIN_PAGE),
    },
    {
      control: 'btn_auction',
      system: SystemId.SYS_SHANGWU_JP,
      lock: 'img_lock',
      red: 'image_red1',
      isWaiting: () => !!app.businessMgr.isJoinAuction(),
      open: page(PageId.BUSINESS_AUCTION_INVITE_PAGE),
    },
  ],
};

/** Goes on with the recording wherever it is. */
function record(): boolean {
  app.guideMgr.updataLuZhiState();
  app.musicMgr.updateMusicProcess();
  return true;
}

function compose(window: Node): void {
  const { musicMgr } = app;
  if (!musicMgr || musicMgr.checkComposeState(true)) page(PageId.COMPOSE_MAIN_PAGE)(window);
}

/** What finished releases have brought comes first. A young company does not come back here afterwards. */
function publish(window: Node): boolean {
  const { general } = app.uiRoot;
  const open = () => app.uiRoot.general.open(PageId.FAXING_MAIN, null, null, window);
  if (app.faxingMgr.isHaveCanGet) {
    app.uiRoot.general.open<number>(
      PageId.COMMON_ITEM_PAGE,
      (rewards) => rewards.setData(BuildingId.BUILD_FAXING),
      open,
    );
    return false;
  }
  open();
  const isYoung = isGuided() || app.player.GetJieQu() <= YOUNG;
  return isYoung && !!general.getPage(PageId.FAXING_MAIN);
}
