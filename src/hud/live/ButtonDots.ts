import { app } from '../../core/base/app';
import type { Node } from '../../engine';
import { HudPart } from '../HudPart';
import { type Dot, type DotName, dots } from './dots';

/** Seconds between two checks that nothing asked for. */
const PERIOD = 3600;

const table: Readonly<Record<DotName, Dot>> = dots;
const names = Object.keys(dots) as DotName[];

/** The red dots on the buttons. */
export class ButtonDots extends HudPart {
  private readonly numbers = new Map<DotName, number>();

  override open(): void {
    const { redPoint } = app;
    for (const name of names) {
      const { target, x, y } = placeOf(this.view[name], table[name]);
      const number = redPoint.addCheckInfo(this.hud, target, this, this.isDue, { x, y }, PERIOD, null, [
        name,
      ]);
      this.numbers.set(name, number);
      this.scope.add(() => redPoint.removeCheckInfo(number));
    }
  }

  /** Makes all dots true but those that are checked on their own. */
  checkAll(): void {
    for (const name of names) if (!table[name].isAlone) this.check(name);
  }

  check(name: DotName): void {
    app.redPoint.checkTargetNow(this.numbers.get(name)!);
  }

  private isDue(name: DotName): boolean {
    return table[name].isDue(app, this.hud) ?? false;
  }
}

/** On the corner of a button, or of the name that stands before a building. */
function placeOf(control: Node, { isBuilding, inset = 18, y = 2 }: Dot) {
  const { width, height } = control;
  if (!isBuilding) return { target: control, x: width - inset, y };
  return { target: control.parent as Node, x: width / 2 + 58, y: height - 66 };
}
