import { StringUtil } from '../../../core/base/text/StringUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { timer } from '../../../engine';

interface Text {
  text: string;
}

const STEP = 20;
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
    const increment = (to - from) / Math.max(1, Math.ceil(duration / STEP));
    let value = from;
    const step = () => {
      value += increment;
      if (Math.round(value) >= to) {
        value = to;
        timer.clear(owner, step);
      }
      const number = plain ? `${Math.round(value)}` : TextHelper.sampleNum(Math.round(value));
      label.text = format ? StringUtil.substitute(format, number) : number;
    };
    stops.get(label)?.();
    stops.set(label, () => timer.clear(owner, step));
    timer.loop(STEP, owner, step);
  },
};
