/*
 * Registers a red dot for each control named in dots and has it checked again when asked. Opening
 * the part hands redPoint a place and a condition per control and keeps the number it returns;
 * later checks and the removal at the end of the scope go by that number. Dots that lead to a page
 * are checked once more when the pages are complete.
 */
import { app } from '../../core/app';
import { HOUR } from '../../core/time';
import type { Node } from '../../engine';
import { PageClass } from '../../ui/registry/PageClass';
import { UIEvent } from '../../ui/registry/UIEvent';
import { HudPart } from '../HudPart';
import { type Dot, type DotName, dots } from './dots';

/**
 * Widened to Dot so that the optional fields can be read for every name; dots itself keeps the
 * narrower type of each entry.
 */
const table: Readonly<Record<DotName, Dot>> = dots;
const names = Object.keys(dots) as DotName[];

/** The red dots on the buttons. */
export class ButtonDots extends HudPart {
  private readonly numbers = new Map<DotName, number>();

  override open(): void {
    const { redPoint } = app;
    for (const name of names) {
      const control: Node = this.view[name];
      const { inset = 18, y = 2 } = table[name];
      // With a width of 100, btn_more (inset 32, y -15) gets x 68 and y -15. The width is read
      // once, on opening.
      const place = { x: control.width - inset, y };
      const number = redPoint.addCheckInfo(this.hud, control, this, this.isDue, place, HOUR, null, [name]);
      this.numbers.set(name, number);
      this.scope.add(() => redPoint.removeCheckInfo(number));
    }
    this.scope.listen(app.uiRoot, UIEvent.PAGES_COMPLETE, this.checkPages);
  }

  /** Makes all dots true but those that are checked on their own. */
  checkAll(): void {
    for (const name of names) if (!table[name].isAlone) this.check(name);
  }

  /**
   * Needs open() to have run, since the numbers are stored there.
   */
  check(name: DotName): void {
    app.redPoint.checkTargetNow(this.numbers.get(name)!);
  }

  /** What leads to pages waits for those. */
  private checkPages(): void {
    this.hud.refresh('activities', 'firstRecharge', 'newcomerGift', 'pushedGift');
    for (const name of names) if (table[name].page !== undefined) this.check(name);
  }

  private isDue(name: DotName): boolean {
    const { page, isDue } = table[name];
    if (page !== undefined && !PageClass.getPageClass(page)) return false;
    return isDue(app, this.hud) ?? false;
  }
}
