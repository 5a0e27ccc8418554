/*
 * Compares the player's company with its rival at the current scale and lets him pay to challenge
 * it. `updataInfo` fills in the heads, forces and price and runs again whenever the diamonds
 * change, while `updataPk` draws the five bars once per opening. A tap on the button leads to
 * `challenge`, which checks the price and sends the request. The answer arrives in `onFought`,
 * which passes its text on to the page that plays the duels.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import type { OperationResult } from '../../net/protocol/OperationResult';
import { TemplateStore } from '../../templates/TemplateStore';
import { ownHead } from '../../ui/display/headPicture';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import { currentScale, duelNames, ownName, rivalHead } from './contest';

/**
 * Kinds count from 1, as in `duelNames`, while the lines of the view and `match_type` count from
 * 0; hence `kind - 1` below.
 */
const kinds = [1, 2, 3, 4, 5];
/** Both bars of a line together, and where they begin. */
const WIDTH = 586;
const LEFT = 3;
const GLOW = 4;
/** Rows of the table of texts. */
const RULES = 172;
const ADVICE = 173;

/** The five best values of the company beside those of the one that it has to beat. */
export class QiyeNengliPkPage extends PageBase {
  override readonly viewName = 'LaoBanShi_YYXHLTUI';
  protected override _asset = [`${AssetPath.atlas_ui}laobanshi.atlas`];
  /**
   * Guards the request: a second tap while the first is unanswered sends nothing more.
   */
  private readonly fighting = this.scope.asking();

  private get cost(): readonly number[] {
    return TemplateStore.getQiye_configTempById(1)?.match_cost ?? [];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_go, this.challenge);
    scope.result('OPRATE_COMPANY_SCALE_FORCE_FIGHT', this.onFought);
    scope.watch(app.player, 'Diamond', this.updataInfo);
    this.updataInfo();
    this.updataPk();
  }

  private onFought({ text }: OperationResult): void {
    app.uiRoot.general.open(PageId.QIYE_NENGLI_BATTLE, (page) => page.setData(text));
    this.close();
  }

  private updataInfo(): void {
    const { box_my, box_target, txt_rate, txt_num, txt_attr, label_tip } = this.view;
    const player = app.player;
    const row = currentScale();
    const target = row?.match_nengli ?? 0;
    // The second number of the cost is the amount; the whole pair goes to `checkItemCount` in
    // `challenge`.
    const [, price = 0] = this.cost;
    const short = TextHelper.sampleNum;
    box_my.image_head.skin = ownHead();
    box_my.txt_name.text = ownName();
    box_my.txt_force.text = short(player.GetForce());
    box_target.image_head.skin = row ? rivalHead(row) : '';
    box_target.txt_name.text = row?.match_name ?? '';
    box_target.txt_force.text = short(target);
    // Rounded down and capped, so 999 against 1000 gives 99% and any surplus still gives 100%. A
    // target of 0 counts as reached, which also avoids dividing by it.
    txt_rate.text = `${Math.floor(100 * (target > 0 ? Math.min(1, player.GetForce() / target) : 1))}%`;
    txt_num.text = `${price}`;
    txt_num.color = player.GetDiamond() < price ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
    // If the table has no such row, the text already in the view stays.
    txt_attr.text = TemplateStore.getPhb_goodTempById(RULES)?.word ?? txt_attr.text;
    label_tip.text = TemplateStore.getPhb_goodTempById(ADVICE)?.word ?? label_tip.text;
  }

  private updataPk(): void {
    const targets: readonly number[] = currentScale()?.match_type ?? [];
    for (const kind of kinds) {
      const line = this.view[`view${kind - 1}`];
      const own = app.qiyeMgr.getValue(kind);
      const both = own + (targets[kind - 1] ?? 0);
      // The player's share of the sum sets the split: 300 against 100 gives 586 * 0.75 = 439.5.
      // Two zeros would divide by zero, so they get half each, 293.
      const width = WIDTH * (both > 0 ? own / both : 0.5);
      line.txt_name0.text = duelNames[kind];
      line.txt_name1.text = duelNames[kind];
      line.image0.width = width;
      line.image1.x = LEFT + width;
      // The second bar takes what the first leaves, so the right end stays at LEFT + WIDTH = 589
      // whatever the values are.
      line.image1.width = WIDTH - width;
      line.image_guang.x = LEFT + width + GLOW;
    }
  }

  private challenge(): void {
    // When the price can't be met, no challenge is sent.
    if (app.itemMgr.checkItemCount(this.cost))
      this.fighting.ask(true, () => app.network.call_company_scale_lv(0, '', ''));
  }
}
