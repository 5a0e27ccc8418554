/*
 * Drives a figure on the stage through loading, tapping and clearing, with table lookups replaced
 * by fixed rows. Name, scale and position are settled as soon as `loadSkeleton` returns, but the
 * armature exists only after `loaded()`, and actions end only as `pass` moves the time on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { stage } from '../../engine';
import { tap } from '../../engine/display/testStage';
import { TemplateStore } from '../../templates/TemplateStore';
import { loaded, openUi, pass } from '../../testing/openUi';
import { ArtistFigure } from './ArtistFigure';

/**
 * Other ids give null, which `loadSkeleton` answers by doing nothing. Only artist 3 has a voice.
 */
const artists: Record<number, object> = {
  3: { figure: 'AYi', action_zoom: 80, sound: 'ayi' },
  27: { figure: 'DaXiong', action_zoom: 120 },
};
let figure: ArtistFigure;

beforeEach(async () => {
  // A clothes id other than 0 sends the lookup to the garment below, whose scale of 50 becomes
  // 0.5.
  await openUi({ starMgr: { getStarById: () => ({ starClothesId: 9 }) } } as any);
  vi.spyOn(TemplateStore, 'getArtistTempById').mockImplementation(
    (id) => (artists[Number(id)] as any) ?? null,
  );
  vi.spyOn(TemplateStore, 'getClotheTempById').mockReturnValue({ figure: 'LiFu', scale: 50 } as any);
  figure = stage.addChild(new ArtistFigure());
});

test('an artist stands in what he wears, poses and speaks when he is tapped, and stands again', async () => {
  const speak = vi.spyOn(app.soundMgr, 'playSoundUrl');
  figure.loadSkeleton(3, 300, 600);
  await loaded();
  const { skeleton } = figure;
  expect([figure.action, skeleton.armature?.animation, skeleton.scaleX]).toEqual(['stand', 'stand', 0.5]);
  // Standing loops, so it has not ended after three seconds.
  pass(3000);
  expect(figure.isActionPlaying()).toBe(true);
  // The touch box reaches from 177 to 423 across and from 290 to 600 down, so this tap hits and
  // the one at 700 misses.
  tap(300, 500);
  expect([figure.action, skeleton.armature?.animation]).toEqual(['pose', 'pose']);
  expect([speak.mock.calls[0], app.soundMgr.musicVoice]).toEqual([['sound/ayi.ogg'], 0.2]);
  pass(550);
  expect([figure.action, app.soundMgr.musicVoice]).toEqual(['stand', 1]);
  tap(300, 700);
  // An action that is not among the timed ones counts as standing.
  figure.action = 'run';
  expect(figure.action).toBe('stand');
});

test('where artists are on offer they wear their own; a scale holds for all but the giant', () => {
  vi.spyOn(app.uiRoot.general, 'isOpened').mockReturnValue(true);
  figure.loadSkeleton(3, 0, 0, true, 'stand', false, '', 0.3);
  // The given 0.3 replaces the artist's own 0.8, and mirroring turns x alone.
  expect([figure.skeleton.scaleX, figure.skeleton.scaleY]).toEqual([-0.3, 0.3]);
  figure.loadSkeleton(27, 5, 0, false, 'stand', false, '', 0.3);
  // The giant keeps 120 / 100 = 1.2, and the mirroring of the figure before him is gone.
  expect([figure.skeleton.scaleX, figure.x]).toEqual([1.2, 5]);
  // The same figure again returns before the position is set, so x stays 5.
  figure.loadSkeleton(27, 9, 0);
  expect(figure.x).toBe(5);
  figure.loadSkeleton(0, 1, 0);
  expect(figure.x).toBe(5);
});

test('an action that the figure does not have is over at once, and a cleared figure is gone', async () => {
  figure.loadSkeleton(0, 0, 0, false, 'win', true, 'Boy');
  await loaded();
  // "win" waits for the file, stops at once for want of such an action, and the stop leads back to
  // standing.
  expect(figure.action).toBe('stand');
  figure.clear();
  expect([figure.skeleton.armature, figure.isActionPlaying()]).toEqual([undefined, false]);
});
