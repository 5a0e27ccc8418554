/*
 * Fills a news page with one line built from a text template, the player's name and the stage.
 * `setData` has to run before `onOpen`, because the line is put together once on opening and a
 * later stage would not reach it.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { escapeMarkup } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const TEXT = 74;

/** The news tell of a new stage on the star avenue. */
export class NewsAvenuePage extends PageBase {
  override readonly viewName = 'XinWen_BZUI';
  protected override _asset = [`${AssetPath.atlas_ui}xinwen.atlas`];
  protected override _isTweenOpen = false;
  private stage = 0;

  setData(_type: number, stage: number): void {
    this.stage = stage;
  }

  protected override onOpen(): void {
    const { box_draft, lab_typer } = this.view;
    const row = TemplateStore.getStarlightTempById(this.stage);
    const text = row ? TemplateStore.getPhb_goodTempById(TEXT)?.word : '';
    // The line is set as HTML, so the name is escaped first; a name with `<` in it would otherwise
    // be read as markup.
    const name = escapeMarkup(TextHelper.getPlayerName(app.player.GetName()));
    box_draft.visible = true;
    HtmlTextHelper.setHtmlText(
      lab_typer,
      StringUtil.substitute(text, name, `${row?.highest_id}-${row?.checkpoint}`),
    );
  }
}
