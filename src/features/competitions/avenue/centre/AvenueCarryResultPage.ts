/*
 * Shows the score that setData has taken from the server's answer, the award for it and the award
 * of the following band. Closing the page leads on to the reward page if the answer carried an
 * award.
 */
import { app } from '../../../../core/app';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { type Band, bandsOf, holds } from './bands';

const CELLS = 5;

/** What a band covers. */
export const written = (label: string, { from, to }: Band): string =>
  to > 0
    ? StringUtil.substitute(`${label}：{0}-{1}`, TextHelper.sampleNum(from), TextHelper.sampleNum(to))
    : StringUtil.substitute(`${label}：≥{0}`, TextHelper.sampleNum(from));

/** The score of the day, what it brings, and what the next band would have brought. */
export class AvenueCarryResultPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_TZJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private score = 0;
  private award: readonly number[] = [];

  setData({ pop, award }: Record<string, unknown>): void {
    // A missing or unreadable pop counts as 0, and an award that is no array as none, so an empty
    // answer can be shown too.
    this.score = Number(pop) || 0;
    this.award = Array.isArray(award) ? award : [];
  }

  protected override onOpen(): void {
    const { view, score, award, scope } = this;
    const bands = bandsOf();
    const place = bands.findIndex((band) => holds(band, score));
    // There is a next band only if the score's own band was found and is not the last; otherwise
    // box_max shows.
    const next = place >= 0 ? bands[place + 1] : undefined;
    view.ani1.play(0, false);
    view.txt_score0.text = view.txt_score1.text = TextHelper.sampleNum(score);
    view.image_new.visible = award.length > 0;
    view.box_get.visible = award.length === 0;
    view.box_repeat.visible = !!next;
    view.box_max.visible = !next;
    const rows = ['view_item{0}', 'view_next{0}'].map((name) => new RewardRow(view, name, 0, CELLS, true));
    scope.add(() => {
      for (const row of rows) row.clear();
    });
    // Without an award in the answer the first row falls back to what the score's band would
    // bring, and box_get is shown instead of image_new.
    rows[0].update(award.length > 0 ? award : (bands[place]?.award ?? []));
    rows[1].update(next?.award ?? []);
    if (next) view.txt_next.text = written('分数区间', next);
  }

  protected override onClose(): void {
    const { award } = this;
    if (award.length > 0) app.open(PageId.AVENUE_CARRY_REWARD_PAGE, award);
  }
}
