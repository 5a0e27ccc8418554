import type { GuideDef, GuideStep } from './GuideConfig';

const PAUSE = 50;

/** What a page that opens or has closed means for the step: it is complete, can go on, or waits for its own page. */
type Meaning = 'complete' | 'goOn' | 'wait' | undefined;

/** Where the player is in a guide. It knows neither the screen nor the time. */
export class GuideRun {
  /** Stays when the guide is over, until another one begins. */
  id = 0;
  index = 0;
  private guide: GuideDef | undefined;

  begin(id: number, guide: GuideDef | undefined, index = 0): void {
    this.id = id;
    this.guide = guide;
    this.index = index;
  }

  end(): void {
    this.begin(this.id, undefined);
  }

  get isRunning(): boolean {
    return this.guide !== undefined;
  }

  /** Undefined without a guide, and after its last step. */
  get step(): GuideStep | undefined {
    return this.guide?.steps[this.index];
  }

  /** The step is complete. Returns how long the next one waits. */
  next(): number {
    const { click_delay = PAUSE } = this.step ?? {};
    this.index++;
    return click_delay;
  }

  /** `covers` tells whether the page lies above what the step points at. */
  hear(page: number, isOpening: boolean, covers = false): Meaning {
    const { step } = this;
    if (!step) return undefined;
    const isOwn = page === step.page_id;
    if (isOpening) {
      if (step.open_check && page === step.open_page_id) return 'complete';
      return covers && (step.page_id > 0 || step.move_type) && !isOwn ? 'wait' : undefined;
    }
    if (!step.open_check && page === step.close_page_id) return step.quest_id ? undefined : 'complete';
    if (isOwn) return 'wait';
    return page === step.check_page ? 'goOn' : undefined;
  }
}
