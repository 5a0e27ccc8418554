/*
 * Fills one row of a report with a tutor's name, icon, added score and a remark that fits his
 * stars. The row starts hidden, and its owner shows and moves it through `visible` and `x`.
 * `setData` works out the stars and shrinks them to nothing, and `showStar` lets them grow, so it
 * has nothing to show before `setData`.
 */
import { TextHelper } from '../../core/text/TextHelper';
import { host, tween, type ViewOf } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { starsFor } from './shares';

type RowView = ViewOf<'LuZhi2_DSPJ#view_1UI'>;

export interface ShownTutor {
  name: string;
  icon: string;
}

/** A tutor, what he has added to the record, and what he thinks of it. */
export class ReportTutorRow {
  private stars = 0;

  constructor(
    private readonly view: RowView,
    private readonly standards: readonly number[],
  ) {
    view.visible = false;
  }

  get visible(): boolean {
    return this.view.visible;
  }
  set visible(value: boolean) {
    this.view.visible = value;
  }
  get x(): number {
    return this.view.x;
  }
  set x(value: number) {
    this.view.x = value;
  }

  setData({ name, icon }: ShownTutor, share: number): void {
    const { view } = this;
    this.stars = starsFor(share, this.standards);
    view.image_icon.skin = `${AssetPath.icon}${icon}.png`;
    view.label_name.text = name;
    view.label_score.text = `录制分数+ ${TextHelper.sampleNum(Math.floor(share))}`;
    view.label_desc.text = `导师评价：${opinion(this.stars)}`;
    for (let i = 0; i < 5; i++) view[`star${i}`].scaleBoth(0);
  }

  showStar(): void {
    // The stars follow each other by 80 ms: three of them start at 150, 230 and 310 ms.
    for (let i = 0; i < this.stars; i++)
      tween.to(this.view[`star${i}`], { scaleX: 1, scaleY: 1 }, 250, 'backOut', undefined, 150 + 80 * i);
  }
}

function opinion(stars: number): string {
  const fitting = (TemplateStore.data.tb_question_describe ?? []).filter(({ type }) => type === stars);
  // With no fitting row the index is 0, which finds nothing, and the remark stays empty.
  return fitting[Math.floor(fitting.length * host.random())]?.describe_1 ?? '';
}
