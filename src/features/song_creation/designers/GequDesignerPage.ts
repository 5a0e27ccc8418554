/*
 * Shows up to four designers as cards and counts down the time of the one who is there. onOpen
 * draws the cards once, and draw remembers the current card, which tick then updates each second.
 * Changes of designer while the page is open do not redraw the cards.
 */
import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { designers, headOf, missingFor, qualityFrameOf, READY } from './requirements';

type Card = ViewOf<'GeQuChuangZuo_SJSUI'>['view0'];

const PLACES = [0, 1, 2, 3];

/** All designers of the music box: those who have gone, the one who is there, and what the others ask for. */
export class GequDesignerPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_SJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo_sjs.atlas`];
  protected override _isTweenOpen = false;
  private current: Card | undefined;

  protected override onOpen(): void {
    for (const i of PLACES) this.draw(this.view[`view${i}`], i);
    this.scope.everySecond(this.tick);
  }

  private draw(card: Card, i: number): void {
    const designer = designers()[i];
    card.visible = !!designer;
    if (!designer) return;
    // Designer ids count from 1 and cards from 0. With designer 3 present, card 1 gives -1 and has
    // gone, card 2 gives 0 and is there, and card 3 gives 1 and is locked.
    const place = i + 1 - app.player.GetCurDesignerId();
    card.txt_name.text = designer.name;
    card.txt_desc.text = designer.details;
    card.image_quality.skin = qualityFrameOf(designer);
    card.image_bg_quality.skin = `${AssetPath.ui}gequchuangzuo_sjs/tu_sjs${designer.quality + 1}.png`;
    card.image_Star.skin = headOf(designer);
    card.box_name.visible = place <= 0;
    card.box_lock.visible = place > 0;
    // Cleared on each card, since tick writes a time only on the current one.
    card.txt_time.text = '';
    if (place === 0) this.current = card;
    const missing = missingFor(designer).map(({ text }) => `${text}<br>`);
    // Each unmet requirement takes a line of its own. With none left the joined text is empty and
    // READY stands there instead.
    HtmlTextHelper.setHtmlText(card.txt_limit, missing.join('') || READY);
  }

  /** At the end the last second stays. */
  private tick(): void {
    const left = app.player.GetGqczTime() - app.now;
    if (this.current && left > 0) this.current.txt_time.text = `剩余时间：${Sync.getTimeShortStr8(left)}`;
  }
}
