/*
 * Shows one guild of the join list with a button to apply or to join, or with a countdown after an
 * application. The time of the application is kept in app.groupMgr and not in the row, so it
 * survives when the row is used for another guild. Setting dataSource and apply both end in
 * showState, which also repeats itself each second while the waiting lasts.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { guildLogo } from '../../../ui/display/guildLogo';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { capOf, type GuildEntry, isFull } from './GuildEntry';

/** A guild that the player can join. After an application it wants to be left in peace for a while. */
export class GroupJoinRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_TJJTUI';
  private guild: GuildEntry | undefined;

  /**
   * Bound once, while the guild below them changes; both buttons send the same request, and
   * showState shows at most one of them.
   */
  protected override onCreate(): void {
    this.scope.tap(this.view.btn_apply, this.apply);
    this.scope.tap(this.view.btn_join, this.apply);
  }

  override set dataSource(guild: GuildEntry | null) {
    // The countdown of the guild shown before must not run on in a row that now has another one or
    // none.
    timer.clear(this, this.showState);
    if (!guild) return;
    this.guild = guild;
    const { view } = this;
    view.label_name.text = TextHelper.getPlayerName(guild.name);
    view.label_force.text = TextHelper.sampleNum(guild.ability);
    view.label_member.text = `成员:${guild.total_member}/${capOf(guild)}`;
    view.label_lv.text = `等级:${guild.level}`;
    view.image_logo.skin = guildLogo(guild.icon_id);
    // A full guild keeps its button in sight, but it cannot be pressed.
    view.btn_apply.disabled = view.btn_join.disabled = isFull(guild);
    this.showState();
  }

  private get rest(): number {
    const applied = app.groupMgr.getApplyGroupTime(this.guild!.guid);
    const pause = TemplateStore.getJt_configTempById(1)?.group_cool ?? 0;
    // Applied at 1000 with a pause of 60, at 1030.5 there are 29.5 left, shown as 30. The result
    // can be negative later, which is why its users ask for more than 0.
    return applied === undefined ? 0 : Math.ceil(applied + pause - app.now);
  }

  private showState(): void {
    const { view, guild, rest } = this;
    const isWaiting = rest > 0;
    view.label_time.visible = isWaiting;
    view.btn_apply.visible = !isWaiting && guild!.verify === 1;
    view.btn_join.visible = !isWaiting && guild!.verify !== 1;
    if (!isWaiting) {
      // This ends the loop started below once the time is up, and the button returns.
      timer.clear(this, this.showState);
      return;
    }
    view.label_time.text = Sync.getTimeShortStr3(rest);
    timer.loop(1000, this, this.showState);
  }

  private apply(): void {
    const { guid } = this.guild!;
    // Tested again at the tap, since the shown state can be up to a second old.
    if (this.rest > 0) app.showTip('申请过于频繁');
    else if (app.player.GetJiTuanJoinCd() > app.now) app.showTip('退出商会需要12小时后才能在加入哦~');
    else {
      // Noted before showState, which reads it and turns the button into the countdown without
      // waiting for the server.
      app.groupMgr.setApplyGroupTime(guid);
      app.network.call_jituan_apply(guid);
      this.showState();
    }
  }
}
