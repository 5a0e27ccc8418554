/*
 * Describes what each department panel offers: the control to tap, the system it depends on, its
 * lock and red dot, and how it opens. One table builds the entries from the nodes of a window, the
 * other names the player fields and events after which the red dots have to be checked again. Both
 * use the panel's name as key and belong together: a new reason for a dot needs its source in the
 * other table, or the dot stays as it was until something else redraws it.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, type EventDispatcher, type Node, type ViewOf } from '../../../engine';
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
  /**
   * The node that takes the tap.
   */
  readonly control: Node;
  /** The system that must be open, and the sign of its being closed. */
  readonly system?: number;
  /**
   * An entry may have a system but no lock; while closed it then just shows no red dot.
   */
  readonly lock?: Node;
  /** The red dot, and whether it is seen. */
  readonly red: Node;
  /**
   * Asked again at each redraw of the entries, so it should read current state and change nothing.
   */
  readonly isWaiting?: () => boolean;
  /** Opens it over the window of the department. True closes the window. */
  readonly open: (window: Node) => unknown;
}

/**
 * Makes the open function for an entry that simply leads to a page. The window is passed on with
 * the call, and the result of the call is handed back to whoever visits the entry.
 */
const page =
  (pageId: number): Entry['open'] =>
  (window) =>
    app.uiRoot.general.open(pageId, null, null, window);

/**
 * Restricting the names to fields of PlayerData lets the type checker catch a misspelt one.
 */
type Fields = readonly FieldOf<PlayerData>[];
type Sources = {
  readonly player: Fields;
  /**
   * Pairs of a source and its event. The source is wrapped in a function so that app's managers
   * are read when somebody starts to listen, not while this module loads.
   */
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

/**
 * Takes the window because the nodes belong to one view; a list must not be kept for another
 * window.
 */
type Entries = (window: ViewOf<'BuMenUI'>) => readonly Entry[];

/** By the panel of the department. */
export const entries: Readonly<Record<Department['panel'], Entries>> = {
  // The recording entry has no system, so it counts as open from the start. The others here depend
  // on a system and have a lock to show.
  view_luzhi: ({ view_luzhi: panel }) => [
    {
      control: panel.box_luzhi,
      red: panel.img_red,
      isWaiting: () => !!app.musicMgr.isCanLuZhi,
      open: record,
    },
    {
      control: panel.box_gq,
      system: SystemId.SYS_GE_CREAT,
      lock: panel.img_lock_gq,
      red: panel.img_red1,
      // One reason is enough, and the later ones are not asked once an earlier one holds.
      isWaiting: () =>
        app.gequMgr.curDesignerHeCheng ||
        app.gequMgr.isHaveReward ||
        app.gequMgr.robsLeft > 0 ||
        app.tujianMgr.checkRecordRed(),
      open: page(PageId.GEQU_CREATE),
    },
    {
      control: panel.box_hc,
      system: SystemId.SYS_YYHCQ,
      lock: panel.img_lock_hc,
      red: panel.img_red2,
      // Asked without the argument here, for the dot alone; compose passes true when the player
      // really taps.
      isWaiting: () => !!app.musicMgr.checkComposeState(),
      open: compose,
    },
    {
      control: panel.box_gb,
      system: SystemId.SYS_GE_GAIBIAN,
      lock: panel.img_lock_gb,
      red: panel.img_red3,
      isWaiting: () => !!app.musicRecordMgr.checkRecompositionRed(),
      open: page(PageId.RECORD_LIST),
    },
  ],
  // These entries have no lock node, so a closed system shows itself by the missing red dot and by
  // the tap that visit turns down.
  view_gongguan: ({ view_gongguan: panel }) => [
    {
      control: panel.btn_group,
      system: SystemId.SYS_GONGGUAN,
      red: panel.img_red0,
      isWaiting: () => app.starMgr.getTourRemain(),
      open: openFanClubs,
    },
    {
      control: panel.btn_faxing,
      system: SystemId.SYS_GONGGUAN_DT,
      red: panel.img_red1,
      // The manager is tested first, so without it the dot stays hidden instead of the check
      // throwing.
      isWaiting: () => {
        const { pubrelMgr } = app;
        return !!pubrelMgr && (pubrelMgr.checktravelInvest_Red() || pubrelMgr.checkStarTitleRedHud());
      },
      open: page(PageId.PUBLIC_RELATION_TRAVELINVEST),
    },
  ],
  view_faxing: ({ view_faxing: panel }) => [
    {
      control: panel.btn_faxing,
      red: panel.img_red,
      // Waiting means either something to collect or a release that can be made; publish treats
      // the first case differently.
      isWaiting: () => {
        const { faxingMgr } = app;
        return !!faxingMgr && (faxingMgr.isHaveCanGet || faxingMgr.isCanFaxing);
      },
      open: publish,
    },
    {
      control: panel.box_hwfx,
      system: SystemId.SYS_HWFX,
      lock: panel.img_lock,
      red: panel.img_red1,
      isWaiting: () => !!app.faxingMgr.getOverseaRed(),
      open: page(PageId.OVERSEA_PUBLISH),
    },
  ],
  view_sw: ({ view_sw: panel }) => [
    {
      control: panel.btn_faxing,
      system: SystemId.SYS_TUIGUANG,
      red: panel.img_red0,
      // Either of the two checks lights the dot; BUSINESS_CHANGED and BUSINESS_CLICK in sources
      // lead to asking them again.
      isWaiting: () => {
        const { businessMgr } = app;
        return !!businessMgr && (businessMgr.checkHudRed() || businessMgr.checkClickRed());
      },
      open: page(PageId.BUSINESS_MAIN_PAGE),
    },
    {
      control: panel.btn_auction,
      system: SystemId.SYS_SHANGWU_JP,
      lock: panel.img_lock,
      red: panel.image_red1,
      isWaiting: () => !!app.businessMgr.isJoinAuction(),
      open: page(PageId.BUSINESS_AUCTION_INVITE_PAGE),
    },
  ],
};

/** Goes on with the recording wherever it is. */
function record(): boolean {
  // The guide's recording state is brought up to date before the process goes on. The true at the
  // end closes the department's window.
  app.guideMgr.updataLuZhiState();
  app.musicMgr.updateMusicProcess();
  return true;
}

function compose(window: Node): void {
  // Without a manager the page opens unchecked; with one, a failed check opens nothing from here.
  // No result is returned, so the department's window stays.
  const { musicMgr } = app;
  if (!musicMgr || musicMgr.checkComposeState(true)) page(PageId.COMPOSE_MAIN_PAGE)(window);
}

/** What finished releases have brought comes first. A young company does not come back here afterwards. */
function publish(window: Node): boolean {
  const { general } = app.uiRoot;
  // Contracts that were among it are shown above the page, not below.
  const showContracts = () => general.setPageIndex(general.getPage(PageId.BUSINESS_CONTRACT_RESERVE_PAGE));
  // Kept as a function because it runs at two moments: straight away when nothing is to be
  // collected, or as the callback handed to the rewards page.
  const open = () => general.open(PageId.FAXING_MAIN, showContracts, null, window);
  if (app.faxingMgr.isHaveCanGet) {
    app.uiRoot.general.open<number>(
      PageId.COMMON_ITEM_PAGE,
      (rewards) => rewards.setData(BuildingId.BUILD_FAXING),
      open,
    );
    // The release page is still to come and needs this window below it, so the window must not
    // close yet.
    return false;
  }
  open();
  // District 3 still counts as young and district 4 does not, unless the player is being guided.
  const isYoung = isGuided() || app.player.GetJieQu() <= YOUNG;
  // The window closes only if the release page is really there, so the player is not left without
  // either.
  return isYoung && !!general.getPage(PageId.FAXING_MAIN);
}
