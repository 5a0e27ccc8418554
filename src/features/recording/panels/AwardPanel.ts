/*
 * Fills the award box of the record screen and keeps the player's rank in it current. The
 * constructor decides whether the box is shown at all; if so, it binds the tap, asks the server
 * for the ranks and shows what is already known. A later rank event runs the same display method
 * again. The owner has to call end, which drops the bindings and stops the animation.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { Scope } from '../../../ui/page/Scope';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { gates } from '../gates';

type Controls = 'box_pj' | 'image_pjTips' | 'label_pjTips1' | 'label_pjTips2' | 'label_pjRank';

const GET_RANK_DATA = 'get_rank_data';
const RANKING_TAB = 1;
/** What the show wants of a day: records of its two pairs of genres, and records in all. */
const WANTED = { first: 2, second: 1, all: 8 };

const orange = (text: string | number) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/** The award show: the player's place in it, and what today's records still lack. */
export class AwardPanel {
  private readonly scope: Scope<this> = new Scope(this);

  constructor(private readonly view: Pick<ViewOf<'LuZhi2_CPCZUI'>, Controls>) {
    const { singerMgr, network } = app;
    view.box_pj.visible = !!singerMgr && gates.isOpenPJ;
    if (!singerMgr || !gates.isOpenPJ) return;
    this.scope.tap(view.box_pj, this.openRanking);
    this.scope.listen(singerMgr, GET_RANK_DATA, this.showRank);
    // The answer comes later as GET_RANK_DATA, so the listener is bound first and showRank below
    // uses the rank held so far.
    network.call_pingjiang_ranks('');
    this.showRank();
    this.showQuota();
  }

  end(): void {
    this.scope.end();
    // The tip may still be growing when the screen goes, and its tween must not outlive it.
    tween.clearAll(this.view.image_pjTips);
  }

  private showQuota(): void {
    const { image_pjTips, label_pjTips1, label_pjTips2 } = this.view;
    // Without a config row the bonus reads +0%.
    const { genre_sell_add = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
    HtmlTextHelper.setHtmlText(label_pjTips1, missing());
    label_pjTips2.innerHTML = StringUtil.substitute('录制评奖限定曲风销量{0}', orange(`+${genre_sell_add}%`));
    // The tip starts at size zero and grows to its full size.
    image_pjTips.scaleBoth(0);
    tween.to(image_pjTips, { scaleX: 1, scaleY: 1 }, 250, 'backOut', undefined, 500);
  }

  private showRank(): void {
    // Reached only after the constructor has found singerMgr. A rank of 0 or less means the player
    // is not listed.
    const { myRank } = app.singerMgr!;
    this.view.label_pjRank.text = myRank > 0 ? `第${myRank}名` : '未上榜';
  }

  private openRanking(): void {
    app.uiRoot.general.open(PageId.SINGER_MAIN, (page) => {
      page.curTab = RANKING_TAB;
    });
  }
}

/**
 * Names one lack at a time: the first pair of genres, then the second, then the total. With 2 of
 * the first pair, 0 of the second and 5 in all, it asks for 1 of the second pair; the 3 still
 * lacking in all are told once both pairs are met.
 */
function missing(): string {
  const [firstPair, ofFirst, secondPair, ofSecond, all] = app.singerMgr!.getSingerState();
  const first = WANTED.first - ofFirst;
  const second = WANTED.second - ofSecond;
  const rest = WANTED.all - all;
  const tell = (count: number, genres: string) => `格莱美:${orange(count)}张${orange(genres)}未录制,`;
  if (first > 0) return tell(first, firstPair);
  if (second > 0) return tell(second, secondPair);
  return rest > 0 ? `格莱美:还有${orange(rest)}张唱片未录制,` : '格莱美:今日唱片已全部录制';
}
