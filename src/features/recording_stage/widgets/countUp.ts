import { type EaseName, tween } from '../../../engine';
import type { Scope } from '../../../ui/page/Scope';

/** Lets a number climb from 0, for whoever shows it. It ends with its page. */
export function countUp(
  scope: Scope<object>,
  to: number,
  ms: number,
  ease: EaseName,
  show: (value: number) => void,
  delay = 0,
  done?: () => void,
): void {
  const count = { value: 0 };
  show(0);
  scope.add(() => tween.clearAll(count));
  tween.to(count, { value: to }, ms, ease, done, delay, () => show(count.value));
}
