import type { GuideDef, GuideStep } from './GuideConfig';

const PAUSE = 50;

/** Whether a step only wants something read, or a window closed. */
const leadsOut = ({ btn, close_page_id }: GuideStep): boolean =>
  close_page_id !== undefined && /^$|close$/.test(`${btn}`);

const isTap = (step: GuideStep | undefined): boolean =>
  !!step && step.page_id !== 0 && !step.open_check && step.close_page_id === undefined && !step.quest_id;

/** What a page that opens or has closed means for the step: it is complete, can go on, or waits for its own page. */
type Meaning = 'complete' | 'goOn' | 'wait' | undefined;

/** Where the player is in a guide. It knows neither the screen nor the time. */
export class GuideRun {
  /** Stays when the guide is over, until another one begins. */
  id = 0;
  index = 0;
  /** The step whose control has been tapped last. */
  tapped: GuideStep | undefined;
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

  /** Whether the step only wants its control to be tapped. */
  get wantsTap(): boolean {
    return isTap(this.step);
  }

  /** The step that fulfils the quest. What comes after it shows what has come of that, and leads out. */
  private get goal(): number {
    const last = (test: (step: GuideStep) => boolean) =>
      (this.guide?.steps ?? []).map(test).lastIndexOf(true);
    const marked = last(({ quest_id }) => !!quest_id);
    return marked < 0 ? last((step) => !leadsOut(step)) : marked;
  }

  /** Whether there is nothing to do any more, whoever has seen to it. */
  isOver(isQuestDone: boolean): boolean {
    const { step } = this;
    return !!step && ((isQuestDone && this.index <= this.goal) || !!step.done?.());
  }

  /** Whether the guide leads over a page. */
  knows(page: number): boolean {
    return !!this.guide?.steps.some(({ page_id }) => page_id === page);
  }

  /**
   * The step for somebody who sees a page of the way where his own step is not possible: a later one if he is on its page,
   * else the last one before, with what has to be chosen for it. Once the quest is done he is only led out. -1 if nothing
   * there is `possible`.
   */
  stepOn(page: number, isQuestDone: boolean, possible: (step: GuideStep) => boolean): number {
    const { index, goal } = this;
    const places = (this.guide?.steps ?? []).flatMap((step, i) =>
      step.page_id === page && i > goal === isQuestDone && possible(step) ? [i] : [],
    );
    const after = places.find((i) => i > index) ?? -1;
    if (isQuestDone) return after;
    const last = places.reverse().find((i) => i < index) ?? -1;
    const choice = this.choiceFor(last);
    const before = places.includes(choice) ? choice : last;
    const [first, second] = page === this.step?.page_id ? [after, before] : [before, after];
    return first < 0 ? second : first;
  }

  /** The step is complete. Returns how long the next one waits. */
  next(isQuestDone = false): number {
    const { click_delay = PAUSE } = this.step ?? {};
    this.index = Math.max(this.index, isQuestDone ? this.goal : 0) + 1;
    return click_delay;
  }

  /** `covers` tells whether the page lies above what the step points at. */
  hear(page: number, isOpening: boolean, covers = false): Meaning {
    const { step } = this;
    if (!step) return undefined;
    if (isOpening) {
      if (step.open_check && page === step.open_page_id) return 'complete';
      return covers && step.move_type ? 'wait' : undefined;
    }
    const choice = page === step.page_id && !this.wantsTap ? this.choiceFor(this.index) : this.index;
    const isLeft = !step.open_check && !step.quest_id && page === step.close_page_id;
    // Who closes a page has not confirmed what he has chosen there.
    if (isLeft && (leadsOut(step) || choice === this.index || this.tapped === step)) return 'complete';
    this.index = choice;
    return page === step.check_page ? 'goOn' : undefined;
  }

  /** Where the player begins to choose what a step confirms: a page that closes forgets it. */
  private choiceFor(index: number): number {
    const steps = this.guide?.steps ?? [];
    let first = index;
    while (isTap(steps[first - 1]) && steps[first - 1].page_id === steps[index].page_id) first--;
    return first;
  }
}
