/*
 * Plays the gallery without a screen or a server and checks the rules of the game beside it. Each
 * gallery gets a fixed chance, figures that do nothing and events that note what was touched or
 * missed. Time moves just when a test passes it, frame by frame.
 */
import { expect, test } from 'vitest';
import { Gallery, type GalleryEvents, type Stock } from './Gallery';
import { isOver, listWon, turnOf } from './rules';
import { ShootingObject } from './ShootingObject';
import type { ShootingPrize } from './ShootingPrize';

const silent = {
  place: () => {},
  clear: () => {},
  init: () => {},
  play: () => {},
  freeze: () => {},
  boom: () => {},
};
const up = { x: 0, y: -1 };
const FRAME = 16;

/** A gallery whose chance is always the same, and what it has asked for. */
function open(chance = 0, chances: readonly number[] = [4, 10_000]) {
  const asked: [oid: number, rate: number][] = [];
  // Handed out below as a function, because a plain number would stay at the 0 of the opening; the
  // array of requests is shared and can be read directly.
  let missed = 0;
  const events: GalleryEvents = {
    showPrize: () => silent,
    showBullet: () => ({ ...silent, size: 64 }),
    missed: () => void missed++,
    touched: ({ oid }, rate) => void asked.push([oid, rate]),
  };
  const gallery = new Gallery(events, () => chance);
  const stock: Stock = { chances, rows: new Map([[4, [{ id: 7, reward_goods: 18 }]]]) };
  gallery.setStock(1, { 1: stock, 2: stock });
  return { gallery, asked, missed: () => missed };
}

function pass(gallery: Gallery, ms: number): void {
  // Rounds up to whole frames: 100 milliseconds become 7 frames, or 112. As spawning comes last, a
  // new prize first moves in the frame after.
  for (let time = 0; time < ms; time += FRAME) {
    gallery.move(FRAME);
    gallery.checkCollide(FRAME);
    gallery.spawn(FRAME);
  }
}

const prizesOf = ({ list }: Gallery) =>
  list.filter(({ type }) => type === ShootingObject.TYPE_AWARD) as ShootingPrize[];

test('prizes come at once on both ropes, ride to the other side and leave', () => {
  const { gallery } = open();
  pass(gallery, 100);
  expect(gallery.list).toEqual([]);
  gallery.startLines();
  pass(gallery, 1000);
  const [lower, upper] = prizesOf(gallery);
  expect([lower.line, upper.line, lower.configID]).toEqual([1, 2, 7]);
  // A thousand milliseconds are 63 frames, of which the prize moves in 62: 992 milliseconds, hence
  // 0.99. The precision of -1 allows 5 pixels, which covers the slope of the rope.
  expect(lower.x).toBeCloseTo(-120 + 60 * 0.99, -1);
  expect(upper.x).toBeCloseTo(720 - 75 * 0.99, -1);
  const { oid } = lower;
  // The lower rope is about 842 pixels long, so at 60 pixels a second the ride takes some 14
  // seconds.
  pass(gallery, 14_000);
  expect(gallery.find(oid)).toBeUndefined();
  // The rest of the chances, or a quality without rows, leaves a gap.
  for (const { gallery: poor } of [open(0.99, [4, 5000]), open(0, [6, 10_000])]) {
    poor.startLines();
    // Longer than both intervals, 4800 and 3000, so each rope has to leave a gap more than once.
    pass(poor, 6000);
    expect(poor.list).toEqual([]);
  }
});

test('a bullet explodes once and asks for each prize that it touches, at the price of its shot', () => {
  const { gallery, asked, missed } = open();
  gallery.startLines();
  pass(gallery, 4900);
  const [prize] = prizesOf(gallery);
  const below = { x: prize.x + 60, y: prize.y + 400 };
  gallery.fire(below, up, 0, false, 3);
  pass(gallery, 500);
  expect(asked).toEqual([[prize.oid, 3]]);
  expect([gallery.isBusy, missed()]).toEqual([true, 0]);
  // The bullet is gone by now; the awaited answer alone kept the gallery busy.
  prize.isWaitResult = false;
  expect(gallery.isBusy).toBe(false);
  // It hangs there still, until it is won.
  prize.hitFall();
  gallery.fire({ x: prize.x + 60, y: prize.y + 300 }, up, 0, false, 1);
  pass(gallery, 250);
  expect(asked).toHaveLength(1);
});

test('three bullets spread, and each that touches nothing is reported once', () => {
  const { gallery, missed } = open();
  gallery.fire({ x: 360, y: 1000 }, up, 150, true, 1);
  // All three start at the same muzzle, 1000 - 150 = 850, so the spread lies in their directions.
  expect(gallery.list.map(({ x, y }) => [x, Math.round(y)])).toEqual(Array(3).fill([360, 850]));
  pass(gallery, 100);
  const [left, middle, right] = gallery.list.map(({ x }) => Math.round(x));
  expect([middle, right - middle]).toEqual([360, middle - left]);
  pass(gallery, 3000);
  expect([gallery.list, missed()]).toEqual([[], 3]);
});

test('frozen prizes stand still until they thaw', () => {
  const { gallery } = open();
  gallery.startLines();
  pass(gallery, 500);
  const [prize] = prizesOf(gallery);
  gallery.setFreeze(true);
  const { x } = prize;
  gallery.move(500);
  expect(prize.x).toBe(x);
  gallery.setFreeze(false);
  gallery.move(500);
  // Half a second at 60 pixels a second; the slope takes away less than a tenth of a pixel.
  expect(prize.x).toBeCloseTo(x + 30, 0);
});

test('a game is over with its time, or with nothing left to fire, to buy and to wait for', () => {
  // Thirty seconds are left, so the first case ends for want of bullets. Each hope below then
  // changes one condition and keeps the game alive.
  const game = { now: 100, end: 130, bullets: 0, bought: 3, purchases: 3, isBusy: false };
  expect(isOver(game)).toBe(true);
  for (const hope of [{ isBusy: true }, { bought: 2 }, { bullets: 1 }])
    expect(isOver({ ...game, ...hope })).toBe(false);
  expect(isOver({ ...game, bullets: 9, now: 130 })).toBe(true);
});

test('the cannon turns towards its shot, and what was won is summed up', () => {
  // Up has an angle of -90, which becomes 270 and, with 90 added, 360 and not 0.
  expect([up, { x: 1, y: 0 }, { x: -1, y: 0 }].map(turnOf)).toEqual([360, 90, 270]);
  // Item 18 comes twice, 3 + 5 = 8. Item 1 leads by its quality of 6; 4 and 18 are equal there and
  // go by their number.
  expect(listWon('18|3|1|10|18|5|4|1', (item) => (item === 1 ? 6 : 4))).toEqual([
    { item: 1, count: 10 },
    { item: 4, count: 1 },
    { item: 18, count: 8 },
  ]);
  expect(listWon('', () => 1)).toEqual([]);
});
