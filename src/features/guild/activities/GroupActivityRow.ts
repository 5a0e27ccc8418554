import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** The events of a guild: their description in the table of texts, picture, page, and whether something waits there. */
const events = {
  sytp: {
    words: 149,
    picture: 'tu_zy',
    page: PageId.GROUP_TALK,
    tip: '',
    isDue: () => app.groupMgr.checkGroupTalkRed(),
  },
  shyx: {
    words: 150,
    picture: 'tu_yx',
    page: PageId.GROUP_ACTIVITY_BANQUET,
    tip: '需由会长、副会长开启',
    isDue: () => app.groupMgr.checkBanquetRed(),
  },
} as const;

export type GuildEvent = keyof typeof events;

/** Something that the guild does together. */
export class GroupActivityRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanHuoDongT_1UI';
  private page: number = PageId.GROUP_TALK;

  protected override onCreate(): void {
    this.scope.tap(this.view.box_view, this.go);
  }

  override set dataSource(event: GuildEvent | null) {
    if (!event) return;
    const { view } = this;
    const { words, picture, page, tip, isDue } = events[event];
    this.page = page;
    view.img_red.visible = isDue();
    view.label_desc.text = TemplateStore.getPhb_goodTempById(words)?.word ?? '';
    view.image_bg.skin = `${AssetPath.ui}jituan_shhd/${picture}.jpg`;
    view.box_tip.visible = tip !== '';
    view.label_tip.text = tip;
  }

  /** The village makes room for a page that fills the screen. */
  private go(): void {
    const { general } = app.uiRoot;
    general.open(this.page, null, null, general.getPage(PageId.GROUP_MAIN_PAGE)?.view);
  }
}
