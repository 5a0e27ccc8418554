/*
 * Presents one record on a large card or several on a row of three smaller ones. The ids have to
 * be handed to setData before the page opens, because onOpen reads them once to choose the layout.
 * Both layouts fill their cards through the same function, which hides a card that has no matching
 * record.
 */
import { app } from '../../../core/app';
import { EngineEvent, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { showItemStars } from '../../../ui/display/stars';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';

const CARDS = 3;
/** The middle of the group, and how far each missing card moves it. */
const LEFT = 364;
/**
 * Two records leave one card missing, so the group moves to 364 + 116 × 1 = 480, while three leave
 * it at 364.
 */
const ASIDE = 116;

/** Shows records that the player has got. */
export class GetRecordPage extends PageBase {
  override readonly viewName = 'T_HDCPUI';
  protected override _asset = [`${AssetPath.atlas_ui}huodechangpian.atlas`];
  protected override _isTweenOpen = false;
  private ids: readonly number[] = [];

  setData(records: number | readonly number[]): void {
    this.ids = typeof records === 'number' ? [records] : records;
  }

  protected override onOpen(): void {
    const { view, ids } = this;
    const isSingle = ids.length === 1;
    view.ks.play(0, false);
    view.view_cp.visible = isSingle;
    view.box_cps.visible = !isSingle;
    if (isSingle) showRecord(view.view_cp, ids[0]);
    else {
      // With fewer than three ids the remaining places look up undefined and their cards are
      // hidden. Ids after the third are not shown.
      for (const i of [0, 1, 2] as const) showRecord(view[`view_cp_${i}`], ids[i]);
      view.box_cps.x = LEFT + ASIDE * (CARDS - Math.min(CARDS, ids.length));
    }
    // The card is passed as the caller too, so that press finds it as its own this.
    for (const card of [view.view_cp, view.view_cp_0, view.view_cp_1, view.view_cp_2])
      card.listen(EngineEvent.CLICK, card, press);
  }
}

function press(this: ViewOf<'T_HDCP#view_cpUI'>): void {
  ButtonTween.BtnTween(this);
}

function showRecord(card: ViewOf<'T_HDCP#view_cpUI'>, id: number): void {
  const row = TemplateStore.getChangpianTempById(id);
  card.visible = !!row;
  if (!row) return;
  card.image_cp.skin = `${AssetPath.icon}${row.icon}.jpg`;
  card.image_quality.skin = getArtistRateImg(row.quality + 1);
  card.label_name.text = row.name;
  // Record ids count from 1 and the stars from 0, so record 19 has its stars at 18.
  showItemStars(card.view_star, app.musicRecordMgr.GetMusicStar(id - 1));
}
