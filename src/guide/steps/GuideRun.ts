import type { GuideDef, GuideStep } from './GuideConfig';

const PAUSE = 50;

/** What a page that opens or has closed means for the step: it is complete, can go on, or waits for its own page. */
type Meaning = 'complete' | 'goOn' | 'wait' | undefined;

/** Where the player is in a guide. It knows neither the screen nor the time. */
export class GuideRun {
  /** Stays when the guide is over, until another one begins. */
  id = 0;
  index = 0;
  /** The step from which the guide went back to another one, -1 for none: the page that it waits for may come late. */
  awaited = -1;
  private guide: GuideDef | undefined;

  begin(id: number, guide: GuideDef | undefined, index = 0): void {
    this.id = id;
    this.guide = guide;
    this.index = index;
    this.awaited = -1;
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

  /** Whether the step only wants its control to be tapped. */
  get wantsTap(): boolean {
    const { step } = this;
    if (!step || step.page_id === 0) return false;
    return !step.open_check && step.close_page_id === undefined && !step.quest_id;
  }

  /** Whether there is nothing to do any more, whoever has seen to it. */
  isOver(isQuestDone: boolean): boolean {
    const { step } = this;
    return !!step && ((isQuestDone && !!step.quest_id) || !!step.done?.());
  }

  /**
   * The step for somebody who has left the way and looks at another page of it: the last one before, or, once the quest
   * is done, the next one there. -1 if there is none.
   */
  stepOn(page: number, isQuestDone: boolean): number {
    const places = (this.guide?.steps ?? []).flatMap(({ page_id, btn }, i) =>
      page_id === page && btn ? [i] : [],
    );
    if (isQuestDone) return places.find((i) => i > this.index) ?? -1;
    return places.reverse().find((i) => i < this.index) ?? -1;
  }

  /** The step is complete. Returns how long the next one waits. */
  next(): number {
    const { click_delay = PAUSE } = this.step ?? {};
    this.index++;
    this.awaited = -1;
    return click_delay;
  }

  /** `covers` tells whether the page lies above what the step points at. */
  hear(page: number, isOpening: boolean, covers = false): Meaning {
    const { step } = this;
    if (!step) return undefined;
    const late = this.guide?.steps[this.awaited];
    if (!isOpening && late && !late.btn && page === late.close_page_id) {
      this.index = this.awaited;
      return 'complete';
    }
    const isOwn = page === step.page_id;
    if (isOpening) {
      if (step.open_check && page === step.open_page_id) return 'complete';
      const isHidden = covers || page === step.check_page;
      return isHidden && (step.page_id > 0 || step.move_type) && !isOwn ? 'wait' : undefined;
    }
    if (!step.open_check && !step.quest_id && page === step.close_page_id) return 'complete';
    if (isOwn) return 'wait';
    return page === step.check_page ? 'goOn' : undefined;
  }
}
