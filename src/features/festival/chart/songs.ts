import { TextHelper } from '../../../core/text/TextHelper';
import type { Box, ViewOf } from '../../../engine';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { type Cover, chartAlbum, coversOf, currentPlace } from './chart';

/** Rows have a lock of their own above the dark. */
type SongView = ViewOf<'ZhuanJiDaBangUI'>['view_center'] & { box_lock1?: Box };

/** Where the songs that must wait tell what they wait for. */
const WAITING = { x: 198, width: 196 };

export const songName = (id: number): string => {
  const [name] = (TemplateStore.getChangpianTempById(id)?.name ?? '').split('|');
  return name;
};

/** The songs of the album, and how far the company is with them. */
export class AlbumSongs {
  readonly list: readonly number[];
  readonly place: number;
  private readonly covers: readonly Cover[];

  constructor(player: PlayerData) {
    this.list = chartAlbum(player)?.contain_record ?? [];
    this.covers = coversOf(player);
    this.place = currentPlace(this.list, this.covers);
  }

  get current(): number {
    return this.list[this.place];
  }

  /** Shows a song in the middle of the wheel, or in one of its rows, which lie in the dark. */
  show(view: SongView, id: number, isCentre: boolean): void {
    const cover = this.covers.find((one) => one.id === id);
    const isLocked = !cover && id !== this.current;
    view.box_unlock.visible = !isLocked;
    view.box_lock.visible = isLocked || !isCentre;
    if (view.box_lock1) view.box_lock1.visible = isLocked;
    if (isLocked) {
      const before = this.list[Math.max(this.list.indexOf(id) - 1, 0)];
      const { txt_prv, box_prv } = view;
      txt_prv.text = `翻唱 ${songName(before)} 后解锁`;
      box_prv.x = WAITING.x + (WAITING.width - txt_prv.x - txt_prv.textWidth) / 2;
      return;
    }
    view.txt_name.text = cover?.name ?? songName(id);
    view.btn_luzhi.visible = !cover;
    view.box_sale.visible = !!cover;
    if (cover) view.txt_num.text = TextHelper.sampleNum(cover.sale);
  }
}
