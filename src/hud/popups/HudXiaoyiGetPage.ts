/*
 * Fills a popup once, as it opens, with the player's income by the hour, his force and a badge for
 * one policy. The class watches nothing, so the figures stay as they were at that moment.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { PageBase } from '../../ui/page/PageBase';
import { PolicyBadge } from '../../ui/popups/PolicyBadge';

/** The policy that makes the company earn more. */
const INCOME_POLICY = 8;

/** What the company earns and can do. */
export class HudXiaoyiGetPage extends PageBase {
  override readonly viewName = 'HUD_GSXYUI';

  protected override onOpen(): void {
    const { txt_sy, lab_ability, view_zc, btn_sure } = this.view;
    const player = app.player;
    txt_sy.text = `${TextHelper.sampleNum(player.GetBanknoteBenefit())}/小时`;
    lab_ability.text = TextHelper.sampleNum(player.GetForce());
    const badge = new PolicyBadge(view_zc);
    badge.init(INCOME_POLICY, false);
    // Ties the badge to the scope of the page, as nothing else here keeps a reference to clear it
    // by.
    this.scope.add(() => badge.clear());
    this.scope.tap(btn_sure, this.close);
  }
}
