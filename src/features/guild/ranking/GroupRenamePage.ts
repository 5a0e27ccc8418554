/*
 * Fits the shared rename dialog to the guild: it supplies the texts, the price and the letter
 * limit, and sends the new name. The outcome comes back on two ways. A change of the guild's Name
 * runs onChange(), while the result of the renaming passes its sentence to refuse().
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RenamePageBase, renameTexts } from '../../../ui/popups/RenamePageBase';
import { followGuild } from '../followGuild';
import { MAX_LETTERS } from '../guildNames';

const WIDTH = 20;

/** The chairman gives his guild another name. */
export class GroupRenamePage extends RenamePageBase {
  protected override readonly kind = '商会\n改名';
  protected override readonly refusal = 'OPRATE_STAR_NAME_FUCK_PINGBI';
  protected override readonly maxLetters = MAX_LETTERS;
  protected override readonly hint = '请输入商会名称';
  protected override readonly proposals = [];
  protected override readonly texts = {
    ...renameTexts,
    illegal: '商会名称包含非法字符~',
    refused: '名字中包含敏感文字',
    done: '修改成功',
  };

  protected override get currentName(): string {
    return TextHelper.getPlayerName(app.groupMgr.GetName(), false, WIDTH, true);
  }
  /**
   * A pair of item and amount. The item is fixed to diamonds, and only the amount is read from the
   * config, 0 if there is no config row.
   */
  protected override get price(): readonly number[] {
    return [itemIds.ITEM_DIAMOND, TemplateStore.getJt_configTempById(1)?.jt_rename_cost[1] ?? 0];
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.btn_romdon.visible = false;
    view.txt_desc.text = '改名后需等待7天才能再次修改';
    followGuild(this, scope);
    // This reacts to the name itself, whoever has changed it.
    scope.watch(app.groupMgr, 'Name', this.onChange);
    scope.result('OPRATE_JITUAN_RENAME', ({ sentence }) => this.refuse(sentence));
  }

  protected override send(name: string): void {
    app.network.call_jituan_rename(name);
  }
}
