import { TemplateStore } from '../../../templates/TemplateStore';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { GroupPveRankRewardRow } from './GroupPveRankRewardRow';

/** The rewards of guilds; those of type 1 are for members. */
const GUILDS = 2;

/** What the places of the guilds bring. */
export class GroupPveRankRewardPanel extends TabPanelBase<'JiTuanXiaoShouZhan_PHBUI'> {
  protected override onOpen(): void {
    const { box_reward, list_reward } = this.view;
    box_reward.visible = true;
    list_reward.itemRender = GroupPveRankRewardRow;
    list_reward.array = (TemplateStore.data.tb_jt_pve_rank ?? []).filter(({ type }) => type === GUILDS);
    this.openEffList(list_reward, 0, 80);
  }

  protected override onClose(): void {
    this.view.box_reward.visible = false;
  }
}
