/*
 * Shows one red packet, follows its record through change events and sends the request to open it.
 * Each change runs draw, which works out whether the player has a share and picks the face from
 * that. The turning animation depends on wasMine, the state at the last drawing, so it plays only
 * when a share appears while the card is watching. The request itself changes nothing on the card;
 * the changed record does.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { isMe } from '../../../objects/player/isMe';
import { headPicture } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import type { GroupRedPacket } from '../records/GroupRedPacket';
import { GroupPacketRewardRow } from './GroupPacketRewardRow';
import { dailyLimit, isEmptied, isExpired, ORDINARY, ownPlace, sharesOf } from './packets';

/** A red packet with two faces: closed, and opened with what everybody got. It follows its record. */
export class GroupPacketCard extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTHB1UI';
  private packet: GroupRedPacket | null = null;
  /** Whether the player had a share when the card was drawn last; undefined before that. */
  private wasMine: boolean | undefined;

  constructor() {
    super();
    // The row of cards measures them before it shows them.
    this.setSize(this.view.width, this.view.height);
  }

  protected override onCreate(): void {
    const { view, scope } = this;
    view.list_detail.itemRender = GroupPacketRewardRow;
    view.image_open.listen(EngineEvent.CLICK, this, this.open);
    for (const button of [view.btn_add, view.btn_add_1])
      button.listen(EngineEvent.CLICK, this, this.befriend);
    scope.watch(app.player, 'JtGrabCount', this.showTimes);
    // The record can outlive the card, so the listener is taken off when the scope ends.
    scope.add(() => this.packet?.off(EngineEvent.CHANGE, this, this.draw));
  }

  override get dataSource(): GroupRedPacket | null {
    return this.packet;
  }
  override set dataSource(packet: GroupRedPacket | null) {
    // The old record is let go before the new one is stored; otherwise its changes would go on
    // drawing this card.
    this.packet?.off(EngineEvent.CHANGE, this, this.draw);
    this.packet = packet;
    this.wasMine = undefined;
    this.visible = packet !== null;
    if (!packet) return;
    packet.on(EngineEvent.CHANGE, this, this.draw);
    // Also stops an animation left from the packet before, which turn would not interrupt.
    this.view.ani1.gotoAndStop(0);
    this.draw();
  }

  private draw(): void {
    const { packet } = this;
    // The server has cleared its place: what the card shows stays, until it is opened.
    if (!packet || packet.index === 0) return;
    const place = ownPlace(packet);
    const isMine = place >= 0;
    // Compared with false on purpose. For a packet that was opened earlier, wasMine is undefined
    // at the first drawing and the card shows its open face without turning; only the step from
    // false to true makes it turn.
    const isJustOpened = isMine && this.wasMine === false;
    this.showTimes();
    this.showSender(packet);
    this.showContent(packet, place);
    // An emptied packet shows its open face too, even if the player got nothing.
    this.turn(isMine || isEmptied(packet), isJustOpened);
    // Stored last, because the comparison above needs the value of the drawing before.
    this.wasMine = isMine;
  }

  private showSender({ own_info }: GroupRedPacket): void {
    const { view } = this;
    const words = `来自${TextHelper.getPlayerName(own_info?.name ?? '')}的红包`;
    const head = headPicture(own_info?.head ?? '');
    view.txt_name.text = view.txt_name_1.text = words;
    view.view_head.img_head.skin = view.view_head_1.img_head.skin = head;
    // The player himself and his friends need no button to add the sender.
    const isKnown =
      isMe(own_info?.guid) || app.socialMgr.friendInfoArr.some(({ guid }) => guid === own_info?.guid);
    view.btn_add.visible = view.btn_add_1.visible = !isKnown;
  }

  private showContent(packet: GroupRedPacket, place: number): void {
    const { view } = this;
    const { list, reward, item_id, item_num, desc } = packet;
    // Without a share the place is negative, so nothing is found and the text says that all is
    // gone. Otherwise the second entry is the amount.
    const share = reward[place];
    view.txt_count.text = share ? TextHelper.sampleNum(share[1]) : '已抢完';
    // Three takers of a packet with ten shares read 3/10.
    view.txt_remain.text = `已领取:${list.length}/${reward.length}`;
    view.txt_type.text = desc;
    view.image_type.skin = view.image_type_1.skin = itemPicture(item_id);
    view.txt_total.text = TextHelper.sampleNum(item_num);
    view.list_detail.array = sharesOf(packet);
  }

  /** Shows one of the faces. Whoever has just opened the packet sees it turn. */
  private turn(isOpen: boolean, isJustOpened: boolean): void {
    const { box_new, box_got, ani1 } = this.view;
    // Only the face in sight takes clicks, so the hidden one cannot open the packet or add a
    // friend by mistake.
    box_new.mouseEnabled = !isOpen;
    for (const child of [this.view.image_open, this.view.btn_add]) child.mouseEnabled = !isOpen;
    box_got.mouseEnabled = isOpen;
    // A change that arrives during the turn leaves the animation alone; if none is playing, the
    // card jumps to the last or the first frame.
    if (isJustOpened) ani1.play(0, false);
    else if (!ani1.isPlaying) ani1.gotoAndStop(isOpen ? ani1.count : 0);
  }

  private showTimes(): void {
    const { packet, view } = this;
    if (!packet) return;
    view.txt_times.visible = packet.type === ORDINARY;
    const left = dailyLimit() - app.player.GetJtGrabCount();
    // Kept at 0 or more: with a limit of 5 and 6 packets opened it shows 0.
    view.txt_times.text = `今日剩余开启次数:${Math.max(left, 0)}`;
  }

  private open(): void {
    const { packet } = this;
    if (!packet) return;
    // The daily limit holds back ordinary packets only; other types can be opened beyond it.
    const isDone = app.player.GetJtGrabCount() >= dailyLimit();
    if (isExpired(packet)) app.showTip('红包已过期');
    else if (packet.type === ORDINARY && isDone) app.showTip('今日可次数用完了');
    else app.network.call_jituan_grab_red_envelope(JSON.stringify([packet.index]));
  }

  private befriend(): void {
    const { view, packet } = this;
    if (!packet?.own_info) return;
    app.network.call_add_friend(packet.own_info.guid);
    app.showTip('已发送添加好友请求');
    // Hidden at once against a second request. The next drawing decides anew by the friend list.
    view.btn_add.visible = view.btn_add_1.visible = false;
  }
}
