import { guides } from './guides';

/** A guide leads the player through the steps of something that he does for the first time. */
export interface GuideDef {
  readonly steps: readonly GuideStep[];
  readonly max_step: number;
}

/**
 * Points at a control, or does something itself. It is over when a page opens or closes, or when the main quest is
 * fulfilled; if it names neither, with a tap on the control.
 */
export interface GuideStep {
  /** The page with the control; 0 for a step that opens a page or leads somewhere. */
  readonly page_id: number;
  /** The path of the control, "" for none. A step that gives records names them here. */
  readonly btn: string | readonly number[];
  /** Milliseconds before the control is shown, or before the step does something. */
  readonly open_delay?: number;
  /** Milliseconds between this step and the next. */
  readonly click_delay?: number;
  /** Whether the step is complete when `open_page_id` opens, and not when `close_page_id` closes. */
  readonly open_check?: boolean;
  /** Also the page that a step without a control opens. */
  readonly open_page_id?: number;
  readonly close_page_id?: number;
  /** Whether there is nothing to do here, or nothing any more: then it is over too. Asked several times a second. */
  readonly done?: () => boolean;
  /** False leaves all other controls usable. */
  readonly is_lock?: boolean;
  /** Present, despite its name, where the hole around the control is a rectangle. */
  readonly is_Circle?: 1;
  /** What the page tells: lines of a talk, a call, pictures of a comic, or a chapter. */
  readonly npc_talk?: readonly (number | string)[];
  readonly manhua_type?: number;
  /** A place of `gotoPage`, instead of the page or after the talk. */
  readonly move_type?: number;
  /** The control is shown on this tab only. */
  readonly tab_num?: number;
  /** A step that does something waits while this page lies above all others. */
  readonly check_page?: number;
  /** Set where only fulfilling the main quest completes the step. */
  readonly quest_id?: number;
  /** An explanation in place of the hand. */
  readonly luzhi_type?: number;
}

// biome-ignore lint/complexity/noStaticOnlyClass: the guides are found under this name
export class GuideConfig {
  /** Every guide by its id. */
  static readonly _task = new Map<number, GuideDef>();

  static initGuidConfig(): void {
    for (const [id, steps] of Object.entries(guides))
      GuideConfig._task.set(Number(id), { steps, max_step: steps.length });
  }
}
