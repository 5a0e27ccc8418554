/*
 * Shows one media plan with its paper, its price and a picture of some of the singers, and sends
 * the choice of it to the server. The constructor also decides from the company level whether the
 * card is seen, and the page reads that to place and refresh its cards. `refresh` switches between
 * the free and the paid button and draws the singers anew.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import type { ViewOf } from '../../../engine';
import { GRASSROOTS } from '../../../objects/artists';
import { PolicyKind } from '../../../objects/company/policyKinds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { releasePrice } from '../../recording/rules/releasePrice';
import { showPrice } from './cost';

const FOLDER = `${AssetPath.ui}luzhi_cpys/`;
const papers = ['tu_cpys5', 'tu_cpys5_1', 'tu_cpys5_2'];
const places = [1, 2, 3] as const;
/** Where the artists begin, by how many there are. */
const CREW_X = [280, 407, 351, 280];

/** A way to make a record known before it is sold. */
export class MediaPlanCard {
  private readonly policy: PolicyBadge;

  constructor(
    readonly view: ViewOf<'LuZhi2_CPYS#view_1UI'>,
    private readonly plan: Row<'tb_lz_meiti'>,
    private readonly crew: readonly number[],
  ) {
    const { quality, name, describe, sales_add, chenghao_describe, photo } = plan;
    // Quality 3 gives rank 1 and `papers[0]`, quality 5 gives rank 3 and `papers[2]`; a rank
    // without a paper takes the last one.
    const rank = quality - 2;
    view.visible = app.player.GetCompanyLv() >= plan.open;
    view.image_bg.skin = `${FOLDER}${papers[rank - 1] ?? papers[2]}.png`;
    view.image_type.skin = `${FOLDER}tu_cpys6_${rank}.png`;
    view.label_name.text = name;
    view.label_desc.innerHTML = StringUtil.substitute(describe, `${sales_add}%`);
    view.label_ch.text = chenghao_describe;
    view.image_icon.skin = `${FOLDER}${photo}.jpg`;
    this.policy = new PolicyBadge(view.view_zc);
    if (this.price.length) this.policy.init(PolicyKind.RELEASE_COSTS, false);
  }

  refresh(): void {
    const { view, price } = this;
    const isFree = price.length === 0;
    view.btn_free.visible = isFree;
    view.btn_buy.visible = !isFree;
    view.box_price.visible = !isFree;
    if (!isFree) showPrice(price, view.image_price, view.label_price);
    this.showCrew();
  }

  choose(): void {
    // The id travels as a list in JSON: plan 2 is sent as `[2]`.
    if (app.itemMgr.checkItemCount(this.price)) app.network.call_record_media(JSON.stringify([this.plan.id]));
  }

  clear(): void {
    this.policy.clear();
  }

  private get price(): readonly number[] {
    return releasePrice({ media: this.plan });
  }

  /** Some of those who sing, in the picture that the media take. */
  private showCrew(): void {
    const { view, plan } = this;
    const artists = this.crew.filter((artist) => artist > GRASSROOTS);
    const count = MathUtil.randomRange(plan.show[0], plan.show[1]);
    const picks = MathUtil.randomRangeArr(0, Math.max(artists.length, count), count);
    // With fewer artists than places some picks point past the list. Sorting puts the real artists
    // first: for one artist and three places, picks 2, 0, 1 become 0, 1, 2, so he gets the first
    // panel and `GRASSROOTS` fills the others.
    if (artists.length < count) picks.sort((a, b) => a - b);
    for (const i of places) {
      // Places beyond `count` get 0, and a panel shows only if its artist has a template.
      const artist = i <= count ? (artists[picks[i - 1]] ?? GRASSROOTS) : 0;
      const panel = view[`panel_star${i}`];
      panel.visible = !!TemplateStore.getArtistTempById(artist);
      if (panel.visible) view[`image_star${i}`].skin = app.starMgr.getStarIcon(artist);
    }
    // `count` is the index here, so the plan's `show` range has to stay within 0 to 3.
    view.box_star.x = CREW_X[count];
  }
}
