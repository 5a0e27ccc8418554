import { app } from '../../../core/app';
import type { BagItem } from '../../../objects/player/BagItem';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';

const { ITEM_TYPE_STAR_SUIPIAN, ITEM_TYPE_TUTOR_SUIP, ITEM_OPT_USE } = ItemData;
const STARS_TAB = 3;

/** What becomes of parts: something new, or a better artist. */
export interface Composition {
  /** How many parts it takes. */
  need: number;
  /** Whether the player has what they belong to. */
  isOwned: boolean;
  /** Nothing more can come of them. */
  isComplete?: boolean;
  /** What the parts are good for now, in place of the description. */
  text?: string;
  /** The button leads to another page instead of making something. */
  leadsAway?: boolean;
  /** More parts of the same change nothing. */
  isUseless?: boolean;
  /** Returns whether the player has left for another page. */
  run(): boolean;
}

/** What the parts in an entry of the bag make, if they are parts. */
export function compositionOf(item: BagItem): Composition | undefined {
  const row = item.getT();
  if (row?.type === ITEM_TYPE_STAR_SUIPIAN) return ofArtist(row);
  if (row?.type === ITEM_TYPE_TUTOR_SUIP) return ofTutor(row);
  return row?.compose === 1 ? ofThings(row, item) : undefined;
}

function ofArtist({ id, pos }: Row<'tb_item'>): Composition {
  const artist = TemplateStore.data.tb_artist.find(({ contract }) => contract === id);
  const need = artist?.syn_num ?? 0;
  const star = app.starMgr.isHaveStarById(pos) ? app.starMgr.getStarById(pos) : null;
  if (!star)
    return {
      need,
      isOwned: false,
      run() {
        if (artist) app.network.call_star_compound(artist.id);
        return false;
      },
    };
  const { starId, starXing, starName, index } = star;
  const owned = { isOwned: true, leadsAway: true };
  if (!TemplateStore.getStarUpgradeTemp(starId, starXing + 1))
    return {
      ...owned,
      need,
      isComplete: true,
      text: '多余的资料可在回收站中分解',
      run: () => leave(PageId.RECYCLE_MAIN_PAGE),
    };
  const cost = TemplateStore.getStarUpgradeTemp(starId, starXing)?.cost_pas[1] ?? need;
  return {
    ...owned,
    need: cost,
    text: `收集${cost}个可将${starName}提升至${starXing + 1}星`,
    run: () =>
      app.guideMgr.getSysopen(SystemId.SYS_STAR_UPGRADE) && leave(PageId.STAR_INFO_PAGE, STARS_TAB, index),
  };
}

function leave(page: number, ...told: number[]): boolean {
  app.uiRoot.general.open<number>(page, (opened) => told.length > 0 && opened.setData(...told));
  return true;
}

function ofTutor({ pos }: Row<'tb_item'>): Composition {
  const isOwned = !!app.tutorMgr.getTutorById(pos);
  return {
    need: TemplateStore.getDaoshiTempById(pos)?.compose ?? 0,
    isOwned,
    isUseless: isOwned,
    run() {
      // The tutor may have come since the bag was drawn.
      if (app.tutorMgr.getTutorById(pos)) app.showTip('您已经拥有该导师，无法合成');
      else app.network.call_tutor_synthesis(pos);
      return false;
    },
  };
}

function ofThings({ id, compose_need: need }: Row<'tb_item'>, item: BagItem): Composition {
  return {
    need,
    isOwned: false,
    run() {
      if (item.oid === id && item.count >= need) app.network.call_item_opt(ITEM_OPT_USE, id, need, '');
      return false;
    },
  };
}
