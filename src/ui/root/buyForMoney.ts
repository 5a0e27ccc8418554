import { app } from '../../core/app';
import { clock } from '../../engine/time/Clock';

const PAUSE = 2000;
let last = '';
let begun = Number.NEGATIVE_INFINITY;

/** Buys something for real money; `extra` tells what, where one price stands for many things. */
export function buyForMoney(id: number, extra: number | string = ''): void {
  const purchase = `${id} ${extra}`;
  // Every request becomes an order: a double tap must not pay twice.
  if (purchase === last && clock.now - begun < PAUSE) return;
  last = purchase;
  begun = clock.now;
  app.wxTool.gotoRecharge(id, extra);
}
