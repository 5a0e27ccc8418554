import { Easing } from '@tweenjs/tween.js';

/**
 * An ease: from the part of the time that has passed, 0 to 1, to the part of the way. With all four arguments
 * it gives the value at a time: `start` plus the eased part of `change`.
 */
export type Ease = (time: number, start?: number, change?: number, duration?: number) => number;

function easeOf(curve: (part: number) => number): Ease {
  return (time, start = 0, change = 1, duration = 1) =>
    start + change * curve(duration > 0 ? Math.min(Math.max(time / duration, 0), 1) : 1);
}

/** The eases by name. `In` starts slowly, `Out` ends slowly. */
export const ease = {
  linear: easeOf(Easing.Linear.None),
  sineIn: easeOf(Easing.Sinusoidal.In),
  sineOut: easeOf(Easing.Sinusoidal.Out),
  sineInOut: easeOf(Easing.Sinusoidal.InOut),
  quadIn: easeOf(Easing.Quadratic.In),
  quadOut: easeOf(Easing.Quadratic.Out),
  quadInOut: easeOf(Easing.Quadratic.InOut),
  cubicIn: easeOf(Easing.Cubic.In),
  cubicOut: easeOf(Easing.Cubic.Out),
  cubicInOut: easeOf(Easing.Cubic.InOut),
  quartIn: easeOf(Easing.Quartic.In),
  quartOut: easeOf(Easing.Quartic.Out),
  quartInOut: easeOf(Easing.Quartic.InOut),
  circularIn: easeOf(Easing.Circular.In),
  circularOut: easeOf(Easing.Circular.Out),
  circularInOut: easeOf(Easing.Circular.InOut),
  backIn: easeOf(Easing.Back.In),
  backOut: easeOf(Easing.Back.Out),
  backInOut: easeOf(Easing.Back.InOut),
  elasticIn: easeOf(Easing.Elastic.In),
  elasticOut: easeOf(Easing.Elastic.Out),
  elasticInOut: easeOf(Easing.Elastic.InOut),
  bounceIn: easeOf(Easing.Bounce.In),
  bounceOut: easeOf(Easing.Bounce.Out),
  bounceInOut: easeOf(Easing.Bounce.InOut),
};

export type EaseName = keyof typeof ease;
