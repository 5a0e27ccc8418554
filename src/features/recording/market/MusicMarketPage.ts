/*
 * Shows the current headline of the market and the percentage by which it raises or lowers
 * something. A headline that is new when the page opens stays sealed until the player taps it,
 * while one that arrives with a change of `RecordEventList` is shown at once. `isSealed` holds
 * that state, and `showNews` reads it to decide whether the text may be seen.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabel } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { NewsEffect } from '../rules/StarEffectCalculator';
import { headline, isHeadlineNew, markSeen } from './headline';

const { IS_FIRST_MARKET } = LocalStorageMgr;
/** Events that raise something: an artist, his sales, those of a genre. */
const good: readonly number[] = [NewsEffect.STRONGER, NewsEffect.STAR_UP, NewsEffect.GENRE_UP];

/** What the papers write, and what it means for today's records. */
export class MusicMarketPage extends PageBase {
  override readonly viewName = 'LuZhi2_SCDCUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_scdc.atlas`];
  private readonly refreshing = new EffectSprite(EffectTable.EFFECT_REFRESH, true);
  private isSealed = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { localStorageMgr } = app;
    // Asked before `showNews` runs, because that marks the headline as seen.
    this.isSealed = isHeadlineNew();
    view.box_root.addChild(this.refreshing);
    const { x, y } = view.box_info;
    this.refreshing.position.set(x, y);
    view.image_open.visible = this.isSealed;
    // The pointer to the seal appears once; the flag in local storage keeps it from returning at
    // later openings.
    if (this.isSealed && localStorageMgr.getItem(IS_FIRST_MARKET) !== '1') {
      localStorageMgr.setItem(IS_FIRST_MARKET, 1);
      this.addGuideEffect('image_open');
    }
    this.showNews();
    scope.tap(view.image_open, this.openNews);
    scope.tap(view.btn_seek, openPage, [PageId.MUSIC_REDU_CHAOZUO_PAGE]);
    scope.watch(app.player, 'RecordEventList', this.renew);
  }

  private openNews(): void {
    // The image is not hidden here, so this check keeps a second tap from playing the opening
    // again.
    if (!this.isSealed) return;
    this.isSealed = false;
    this.clearGuideEffect();
    this.view.box_info.visible = true;
    this.view.cx.play(0, false);
  }

  private renew(): void {
    this.view.shua.play(0, false);
    this.refreshing.play();
    // Must come before `showNews`, which would otherwise keep the new text hidden.
    this.isSealed = false;
    this.clearGuideEffect();
    this.view.image_open.visible = false;
    this.showNews();
  }

  private showNews(): void {
    const { view } = this;
    const news = headline();
    view.box_info.visible = !!news && !this.isSealed;
    if (!news) return;
    const artist = TemplateStore.getArtistTempById(news.star_id);
    const event = TemplateStore.getEventTempById(news.id);
    // Some news are about a genre, and about nobody.
    const genre = artist ? '' : getMusicLabel(news.style);
    // The name of the artist comes first, then that of the genre, and the general words only if
    // both are missing.
    const name = artist?.name ?? (genre || '未知明星');
    const isGood = good.includes(event?.type ?? 0);
    const line = TemplateStore.getPhb_goodTempById(news.des_id)?.word;
    view.label_starNews.text = StringUtil.substitute(line, name);
    view.image_star.skin = artist ? `${AssetPath.icon}${artist.icon}.png` : '';
    view.image_genre.visible = !!genre;
    if (genre) view.image_genre.skin = `${AssetPath.icon}qufeng_${news.style}.jpg`;
    // The sign comes from the kind of event and not from the number: an `effect` of 20 reads +20%
    // for the good ones and -20%, in red, for the others.
    const effect = StringUtil.substitute(event?.word, name, `${isGood ? '+' : '-'}${news.effect}%`);
    view.label_content.innerHTML = HtmlUtil.addHtmlColor(effect, isGood ? null : UIColor.COLOR_COST_RED);
    view.label_attr.visible = view.image_attr.visible = false;
    // Reached while the news is still sealed too: drawing it is enough, the player need not have
    // opened it.
    markSeen(news);
  }
}
