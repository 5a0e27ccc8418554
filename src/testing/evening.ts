/*
 * Puts an open game through a long run of simulated frames while money, news, activities, a page
 * and the place on the map keep changing. A table pairs each interval with an action, and the loop
 * carries out those that are due before it steps the clock and the stage.
 */
import { clock, stage } from '../engine';
import { PageId } from '../ui/registry/PageId';
import type { openHud } from './openHud';

const FRAME = 16;

/** Something that happens every so many frames of an evening on the main screen. */
type Event = readonly [
  every: number,
  happens: (game: Awaited<ReturnType<typeof openHud>>, time: number) => void,
];

const events: readonly Event[] = [
  [20, ({ change }, time) => change((player) => player.SetBanknote(10_000 + time))],
  [
    50,
    ({ change, activityMgr }, time) => {
      activityMgr.isDue = !activityMgr.isDue;
      change((player) => {
        player.SetTourTime(time);
        player.SetForce(1000 + (time % 700));
        // For frames 49, 99 and 149 this gives 1, 0 and 2, so the value differs each time.
        player.SetZhuXianVal(time % 3);
      });
    },
  ],
  [1500, ({ hud }, time) => hud.announcements.add({ name: 'Bob', content: `news ${time}` })],
  [400, ({ hud }) => hud.refresh('activities')],
  [600, ({ root }) => root.general.open(PageId.STAR_MAIN_PAGE)],
  [601, ({ root }) => root.general.close(PageId.STAR_MAIN_PAGE)],
  [1100, ({ hud }) => hud.gotoYuanQu()],
  [1700, ({ hud }) => hud.goBackCompany()],
];

/** Lets frames pass without drawing them; the player ends in his company. */
export function liveThrough(game: Awaited<ReturnType<typeof openHud>>, frames: number): void {
  const { renderer } = stage;
  const draw = renderer.render;
  renderer.render = () => {};
  for (let i = 0; i < frames; i++) {
    // An interval of 20 is due in frames 19, 39 and so on, never in frame 0. The page opened in
    // frame 599 closes in 600, the next one opens in 1199 and closes in 1201: it stays one frame
    // longer each round.
    for (const [every, happens] of events) if (i % every === every - 1) happens(game, i);
    clock.step(FRAME);
    stage.frame();
  }
  // The run may stop between two events: after 600 frames the page is still open, after 1200 the
  // player is still away.
  game.root.general.close(PageId.STAR_MAIN_PAGE);
  game.hud.goBackCompany();
  renderer.render = draw;
}
