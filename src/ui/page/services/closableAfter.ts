import { type Node, tween } from '../../../engine';
import type { Scope } from '../Scope';

/** Hides the button that closes a page until there was time to look at it. */
export function closableAfter(scope: Scope<object>, button: Node, ms: number): void {
  button.visible = false;
  const show = () => {
    button.visible = true;
    button.alpha = 0;
    tween.to(button, { alpha: 1 }, 200);
  };
  scope.play([[ms, show]]);
  scope.add(() => tween.clearAll(button));
}
