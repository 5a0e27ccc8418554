/*
 * Shows the guild skills of the player, the contribution that pays for them and the points they
 * add to each attribute. The list holds nothing but skill ids, and each row looks up its own
 * level. So a change needs no new array: refresh redraws the rows and the totals.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { GroupSkillRow } from './GroupSkillRow';
import { pointsOf, skillIds } from './skills';

const RULES = 23;

/** What the player learns in his guild, for all of his artists. */
export class GroupSkillPage extends PageBase {
  override readonly viewName = 'JiTuan_JTKJUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    followGuild(this, scope, this.refresh);
    this.addWeakGuide(QuestType.STUDYING);
    // The rows depend on this watch too: a row that waits for an answer is freed when it is
    // redrawn with a new level.
    scope.watch(player, ['JiTuanSkillLv', 'JiTuanGongXian'], this.refresh);
    scope.tap(view.box_gx, this.showWays);
    scope.tap(view.btn_tip, showRules, [RULES]);
    view.list.itemRender = GroupSkillRow;
    // Set at the opening only, since the ids come from the tables and don't change with the
    // player's levels.
    view.list.array = skillIds();
    view.image_gx.skin = itemPicture(itemIds.ITEM_JT_GONGXIAN);
    this.showNumbers();
    scope.add(slideInCells(view.list, 150, 80));
  }

  private refresh(): void {
    this.view.list.refresh();
    this.showNumbers();
  }

  private showNumbers(): void {
    const { view } = this;
    const player = app.player;
    view.label_gx.text = TextHelper.sampleNum(player.GetJiTuanGongXian());
    // The index is both the attribute type and the number in the names of the view's parts:
    // points[0] goes to image_attr0 and label_attr0. pointsOf returns five entries, so the view
    // needs parts 0 to 4. Skills that add a percentage are not in these sums.
    pointsOf((skill) => player.GetJiTuanSkillLv(skill)).forEach((points, type) => {
      view[`image_attr${type}`].skin = getSkinByAttrType(type);
      // Rounded down for display after the sum, so fractions of several skills can still add up.
      view[`label_attr${type}`].text = `${Math.floor(points)}`;
    });
  }

  private showWays(): void {
    app.open(PageId.ITEM_GET_TUJING, itemIds.ITEM_JT_GONGXIAN);
  }
}
