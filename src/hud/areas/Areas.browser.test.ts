/*
 * Follows the change between company, park and international area through the clouds, and checks
 * the locks on the ways.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import { SystemId } from '../../ui/registry/SystemId';

test('the clouds close before another area is shown, and the way to the shown one leads nowhere', async () => {
  const { hud, root, view, wait } = await openHud();
  const play = vi.spyOn(app.soundMgr, 'playSound');
  const state = () => [hud.sceneType, view.box_yq.visible, view.image_back.visible, view.box_gs.visible];
  hud.gotoYuanQu();
  // The area counts as changed at once, but its controls stay as they were until the clouds have
  // closed after 300 ms.
  expect([...state(), root.is_scene]).toEqual([2, false, expect.anything(), true, false]);
  wait(350);
  expect(state()).toEqual([2, true, true, false]);
  // Forgets the sound of the first departure, so that only the next press is judged.
  play.mockClear();
  press(view.btn_yq);
  expect(play).not.toHaveBeenCalledWith(SoundMgr.SOUND_46);
  press(view.btn_gj);
  wait(350);
  // The scene type is 2 for both outer areas; the mark at 648 instead of 538 tells them apart.
  expect([...state(), view.image_select.x]).toEqual([2, true, false, false, 648]);
  hud.goBackCompany();
  wait(350);
  expect([...state(), root.is_scene]).toEqual([1, false, false, true, true]);
  wait(5000);
  expect(view.box_yun.children).toEqual([]);
});

test('a way into a closed system shows its lock, and the buttons of the company are gray', async () => {
  const { hud, view, guideMgr } = await openHud();
  const locked = () => [view.box_lock_xgdd.visible, view.image_name_xgdd.visible, view.btn_fk.gray];
  const open = locked();
  guideMgr.closed = [SystemId.SYS_AVENUE, SystemId.SYS_FANGKE];
  // Called directly, because showCompany returns before this step while the company is shown.
  hud.areas.updateUnlock();
  expect([open, locked()]).toEqual([
    [false, true, false],
    [true, false, true],
  ]);
});
