import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock, timer } from '../../../engine';

interface Text {
  text: string;
}

/** Ends the roll of a label, as a new one does. */
const stops = new WeakMap<Text, () => void>();

/** Numbers that count up. */
export const NumberRoller = {
  /**
   * Counts the number of a label up, in short form or, with `plain`, in full. `format` holds "{0}" for it. The timer
   * belongs to `owner`.
   */
  runNum_1(
    label: Text,
    owner: object,
    from: number,
    to: number,
    duration: number,
    format = '',
    plain = false,
  ): void {
    let past = 0;
    const step = () => {
      past += clock.delta;
      const value = past < duration && from < to ? from + ((to - from) * past) / duration : to;
      if (Math.round(value) >= to) timer.clear(owner, step);
      const number = plain ? `${Math.round(value)}` : TextHelper.sampleNum(Math.round(value));
      label.text = format ? StringUtil.substitute(format, number) : number;
    };
    stops.get(label)?.();
    stops.set(label, () => timer.clear(owner, step));
    timer.frameLoop(1, owner, step);
  },
};
