/*
 * Shows one company that can be robbed and offers one robbery or five at once. The dataSource
 * setter compares forces and sets buttons, colours and heads from that and from the target's
 * place. Both buttons lead to rob, which checks what the player has left and whether five are open
 * to him, and only then calls the page's callback, which sends the robbery.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../../ui/display/texts';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { settings } from '../creationRules';
import { robsLeft, robTickets } from './robs';

/** A company that can be robbed, as the server tells of it. */
export interface RobTarget {
  readonly own_vip: number;
  readonly own_name: string;
  readonly force: number;
  readonly star_list: readonly { readonly id: number }[];
}

interface Row {
  readonly target: RobTarget;
  /** Its place in what the server has sent. */
  readonly index: number;
  readonly rob: (index: number, count: number) => void;
}

const HEADS = [0, 1, 2, 3, 4];
const WEAKER = '#ffa04c';
const FIVE = 5;
/** The pictures of the chances begin with this number. */
const FIRST_RATE = 3;
/**
 * The two last numbers are heights for btn_zd: 100 when it stands alone, 60 when btn_five needs
 * room below it.
 */
const BUTTON = { x: 516, alone: 100, above: 60 };

/** Somebody to be robbed. */
export class RobTargetRow extends ItemViewBase {
  override readonly viewName = 'component.GeQuChuangZuoT_CYZDUI';
  private row: Row | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_zd, this.rob, [1]);
    this.scope.tap(this.view.btn_five, this.rob, [FIVE]);
  }

  override set dataSource(row: Row) {
    const { view } = this;
    const { target, index } = row;
    // Equal force is enough: with a starForce of 100, targets of 50 and 100 count as weaker, one
    // of 101 does not.
    const isWeaker = app.gequMgr.starForce >= target.force;
    this.row = row;
    // The first target that the server has sent offers no five, even if it is weaker.
    view.btn_five.visible = index !== 0 && isWeaker;
    view.btn_zd.position.set(BUTTON.x, view.btn_five.visible ? BUTTON.above : BUTTON.alone);
    view.clip_vip.value = `${target.own_vip}`;
    view.txt_name.text = TextHelper.getPlayerName(target.own_name);
    view.txt_nl.text = `能力:${TextHelper.sampleNum(Math.floor(target.force))}`;
    view.txt_nl.color = isWeaker ? WEAKER : UIColor.COLOR_RED;
    // Index 0 shows tu_gl3, index 2 shows tu_gl5.
    view.image_rate.skin = `${AssetPath.ui}gequchuangzuo/tu_gl${index + FIRST_RATE}.png`;
    for (const i of HEADS) {
      const head = view[`view${i}`];
      // A company may have fewer than five artists; an empty seat is looked up as 0, and a head
      // without a template is hidden.
      const artist = TemplateStore.getArtistTempById(target.star_list?.[i]?.id ?? 0);
      head.visible = !!artist;
      if (artist) head.img_head.skin = `${AssetPath.icon}${artist.icon_1}.png`;
    }
  }

  private rob(count: number): void {
    // The level from which five at once are allowed; without settings it is 0.
    const opening = settings()?.open_1 ?? 0;
    if (!this.row) return;
    // Either is enough, so a ticket still lets a robbery through when the day's count is used up.
    if (robsLeft() <= 0 && robTickets() <= 0) {
      app.showTip('剩余次数不足');
      app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_GEQU);
    } else if (count === FIVE && app.player.GetJieQu() < opening)
      app.showTip(`达到${getJiequName(opening)}后开启`);
    else this.row.rob(this.row.index, count);
  }
}
