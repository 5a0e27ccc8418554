/*
 * Presents the boss of the current city and leads to the team page for the fight. The boss is
 * looked up once, on opening, and handed to the button as an argument, so no field has to hold it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { type CityGoal, Goal, goalsOf } from '../journey';
import { bossPicture, challengeOf, identityPicture, warning } from './bosses';

/** Nothing but the boss is left in the city. */
export class PveMendianBossPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_XLDRUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    const boss = goalsOf(app.pveMgr.pveId).find(({ kind }) => kind === Goal.BOSS);
    // Without a boss goal the page stays unfilled and the button gets no handler.
    if (!boss) return;
    const { award } = boss;
    view.image_head.skin = bossPicture(award);
    view.image_type.skin = identityPicture(award);
    view.txt_name.text = award.boss_name;
    view.txt_force.text = TextHelper.sampleNum(award.boss_show);
    view.txt_rate.text = warning(award);
    scope.tap(view.btn_go, this.fight, [boss]);
  }

  private fight({ award, index }: CityGoal): void {
    // The index is the boss's place among the city's goals, and the challenge needs it together
    // with the award.
    app.uiRoot.general.open(PageId.PVE_EDIT_TEAM_PAGE, (page) => page.setData(challengeOf(award, index)));
  }
}
