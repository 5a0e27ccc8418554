import { app } from '../../core/app';
import { Sync } from '../../net/Sync';
import { HudPart } from '../HudPart';

const WIDTH = 720;
const OVER = '已失效';

/** Rounds of the world draft: the first three share a picture, each has a name of its own. */
const rounds = [
  ['ui/hud/tu_bp1.png', 'ui/hud/tu_bpd1.png'],
  ['ui/hud/tu_bp1.png', 'ui/hud/tu_bpd2.png'],
  ['ui/hud/tu_bp1.png', 'ui/hud/tu_bpd3.png'],
  ['ui/hud/tu_bp2.png', 'ui/hud/tu_bpd4.png'],
  ['ui/hud/tu_bp3.png', 'ui/hud/tu_bpd5.png'],
];

/** What goes on just now: a row in the middle, above the quest. */
export class EventRow extends HudPart {
  /** A match of the world draft that the player has not looked at today. */
  updateDingliuBtn(): void {
    const { btn_dl } = this.view;
    const { dingliuMgr } = app;
    const round = dingliuMgr.getHudTipsType();
    if (round > 0) {
      [btn_dl.img_icon.skin, btn_dl.img_name.skin] = rounds[round - 1];
      dingliuMgr.isAutoPlayMatch = true;
    }
    btn_dl.visible = round > 0;
    this.updataBottomBtn();
  }

  /** An artist has written to the player. */
  updateStarFriendBtn(): void {
    const hasWritten = app.player.checkStarFriendRed();
    if (hasWritten === this.view.btn_wx.visible) return;
    this.view.btn_wx.visible = hasWritten;
    this.updataBottomBtn();
  }

  updateRedPacket(): void {
    const { btn_checkPacket } = this.view;
    const count = app.groupMgr.getRedPacketList().length;
    btn_checkPacket.visible = count > 0;
    btn_checkPacket.txt_packetCount.text = count;
    if (count === 0) btn_checkPacket.ani1.gotoAndStop(0);
    else if (!btn_checkPacket.ani1.isPlaying) btn_checkPacket.ani1.play();
    this.updataBottomBtn();
  }

  updateThbx(): void {
    const { box_thbx, image_thbx } = this.view;
    const { itemMgr } = app;
    const chest = itemMgr.getThbxItem();
    const isOffered = !!itemMgr.thbx_show && !!chest?.oid && chest.failTime > app.now;
    if (isOffered) image_thbx.skin = `ui/baoxiang/tu_bx${chest.getT()?.quality ?? 1}.png`;
    box_thbx.visible = isOffered;
    this.countDown();
    this.updataBottomBtn();
  }

  /** A second has passed. */
  tick(): void {
    this.updateStarFriendBtn();
    this.countDown();
  }

  private countDown(): void {
    const { box_thbx, label_thbx_time } = this.view;
    const { itemMgr } = app;
    if (!box_thbx.visible || !itemMgr) return;
    const rest = (itemMgr.getThbxItem()?.failTime ?? 0) - app.now;
    label_thbx_time.text = rest > 0 ? Sync.getTimeShortStr2(rest) : OVER;
    if (rest > 0) return;
    itemMgr.thbx_show = false;
    box_thbx.visible = false;
    this.updataBottomBtn();
  }

  private updataBottomBtn(): void {
    const { btn_dl, btn_wx, btn_checkPacket, box_thbx } = this.view;
    const buttons = [btn_dl, btn_wx, btn_checkPacket, box_thbx].filter(({ visible }) => visible);
    let x = (WIDTH - buttons.reduce((sum, { width }) => sum + width, 0)) / 2;
    for (const button of buttons) {
      button.x = x;
      x += button.width;
    }
  }
}
