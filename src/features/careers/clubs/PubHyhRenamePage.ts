/*
 * Fits the shared rename page to fan clubs by supplying the texts, the current name, the price and
 * the request. The base class does the rest, and setData has to come first because the getters
 * read the artist.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RenamePageBase, renameTexts } from '../../../ui/popups/RenamePageBase';
import { StarData } from '../../artists/StarData';

/** Gives a fan club another name, every time for diamonds. */
export class PubHyhRenamePage extends RenamePageBase {
  protected override readonly kind = '粉丝\n昵称';
  protected override readonly refusal = 'OPRATE_GONGGUAN_HYH_NAME';
  protected override readonly isCleared = true;
  protected override readonly maxLetters = 7;
  protected override readonly texts = {
    ...renameTexts,
    free: '免 费',
    empty: '昵称不能为空',
    same: '昵称不能为空',
    illegal: '昵称包含非法字符~',
    letters: '昵称只能为汉字、字母或数字哦~',
    refused: '昵称中包含敏感文字',
    done: '修改成功',
  };
  private star: StarData | undefined;

  setData(star: StarData): void {
    this.star = star;
  }

  protected override get currentName(): string {
    return this.star!.hyhName;
  }
  protected override get price(): readonly number[] {
    // An empty list stands for no price: it results while isRenameHyh is not set, and also when
    // the template has no cost.
    return (this.star!.isRenameHyh && TemplateStore.getDevelop_configTempById(1)?.rename_cost) || [];
  }
  protected override get proposals(): readonly string[] {
    return [];
  }

  protected override onOpen(): void {
    const { view, star } = this;
    // This check comes before super.onOpen, since the base may read the name and price, which need
    // an artist.
    if (!(star instanceof StarData)) {
      this.close();
      return;
    }
    super.onOpen();
    // There are no proposals, so the button and the text next to them are hidden.
    view.btn_romdon.visible = view.txt_desc.visible = false;
    this.scope.listen(star, EngineEvent.CHANGE, this.onChange);
  }

  protected override send(name: string): void {
    app.network.call_gongguan_rename_hyh(this.star!.starId, name);
  }
}
