import { app } from '../../../core/app';
import { PageId } from '../../../ui/registry/PageId';

/** Tells for a moment whose skills help in a lineup, whenever those are others than before. */
export class SkillNotice {
  private known = '';

  /** `kind` is the number of the skills; `addOf` tells how much they help an artist. */
  constructor(
    private readonly kind: number,
    private readonly addOf: (artist: number) => number,
  ) {}

  private helpers(lineup: readonly number[]): number[] {
    return lineup.filter((id) => id > 0 && this.addOf(id) > 0).sort((one, other) => one - other);
  }

  /** What the player sees already. */
  keep(lineup: readonly number[]): void {
    this.known = `${this.helpers(lineup)}`;
  }

  update(lineup: readonly number[]): void {
    const helpers = this.helpers(lineup);
    if (`${helpers}` === this.known) return;
    this.known = `${helpers}`;
    if (helpers.length > 0) app.open(PageId.SKILL_ADD_EFF, helpers, this.kind);
  }
}
