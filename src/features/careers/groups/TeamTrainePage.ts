/*
 * Lists the trainees of the group at one place, with their share of its ability and how many it
 * may have. `setData` stores the place, and `onOpen` reads it once to fill everything. Nothing
 * here watches the player's data, so the page shows the state at the moment of opening.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { CARD_SIZE, TeamMemberCell } from './collection/TeamMemberCell';
import { abilityOf } from './rules';

const DELAY = 300;

/** The trainees of a group, and what they add to it. */
export class TeamTrainePage extends PageBase {
  override readonly viewName = 'TuanTiZhaoShengBan_LXSUI';
  protected override _asset = [`${AssetPath.atlas_ui}tuantizhaoshengban.atlas`];
  private index = 0;

  setData(index: number): void {
    this.index = index;
  }

  protected override onOpen(): void {
    const { view, scope, index } = this;
    const { teamMgr } = app;
    const trainees = teamMgr.getTraineById(teamMgr.getTeamByIndex(index)?.id ?? 0);
    view.list.itemRender = TeamMemberCell;
    // The cells take artist ids, not star objects, because `TeamMemberCell` looks up the artist
    // itself.
    view.list.array = trainees.map(({ starId }) => starId);
    scope.add(popIn(view.list, CARD_SIZE, DELAY));
    // With an empty list of members, only the trainees count towards this number.
    view.label_attr_tip.text = `能力贡献：${TextHelper.sampleNum(abilityOf([], trainees))}`;
    // Only the count is coloured: with 2 trainees out of 5 allowed, "2/5" is green inside the
    // plain sentence.
    const count = HtmlUtil.addHtmlColor(`${trainees.length}/${teamMgr.getTraineNum()}`, UIColor.COLOR_GREEN);
    HtmlTextHelper.setHtmlText(view.lab_max_num, `可拥有${count}名练习生`);
    const { view_empty: empty } = view;
    empty.visible = trainees.length === 0;
    empty.label_chat.visible = false;
    empty.label_tips1.text = '暂无练习生';
    empty.label_tips2.text = '还没有相关的练习生哦~';
  }
}
