import { app } from '../../../core/app';
import type { Label } from '../../../engine';
import { type ProgressBar, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';

/** How well the company knows a genre. A recording raises it by one level at most. */
export class GenreBar {
  private readonly level: number;
  exp: number;

  constructor(
    genre: number,
    private readonly bar: ProgressBar,
    private readonly levelLabel: Label,
    private readonly expLabel: Label,
    /** What the player's experience already holds of the gain that will be added here. */
    counted: number,
  ) {
    const player = app.player;
    // A genre that has never been sung has no level yet.
    const level = Math.max(player.GetRecordStyleLevel(genre - 1), 1);
    const exp = player.GetRecordStyleExp(genre - 1) - counted;
    const isRaised = exp < 0 && level > 1;
    this.level = isRaised ? level - 1 : level;
    this.exp = isRaised ? exp + (needOf(this.level) ?? 0) : exp;
    this.show();
  }

  add(exp: number): void {
    tween.to(this, { exp: this.exp + exp }, 800, 'linear', undefined, 0, () => this.show());
  }

  clear(): void {
    tween.clearAll(this);
  }

  private show(): void {
    const need = needOf(this.level);
    if (!need) return;
    const isRaised = this.exp >= need;
    const level = this.level + (isRaised ? 1 : 0);
    const exp = Math.floor(this.exp - (isRaised ? need : 0));
    const next = needOf(level);
    this.levelLabel.text = `Lv.${level}`;
    this.bar.value = next ? exp / next : 1;
    this.expLabel.text = next ? `${exp}/${next}` : 'MAX';
  }
}

const needOf = (level: number): number | undefined => TemplateStore.getAlbum_generTempById(level)?.exp;
