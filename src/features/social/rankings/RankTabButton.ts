import { ItemViewBase } from '../../../ui/page/ItemViewBase';

export interface RankTab {
  readonly title: string;
  readonly isSelected: boolean;
}

/** Leads to one of the rankings. */
export class RankTabButton extends ItemViewBase {
  override readonly viewName = 'component.PaiHangBangT_1UI';

  override set dataSource(tab: RankTab | null) {
    if (!tab) return;
    const { image_sel, txt_title } = this.view;
    txt_title.text = tab.title;
    image_sel.visible = tab.isSelected;
  }
}
