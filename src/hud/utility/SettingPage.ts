/*
 * Binds two check boxes to the mute flags of the sound manager and shows the version. `onOpen`
 * sets the boxes from the flags before it attaches the taps; a tap on a box then writes the choice
 * to local storage and to the running manager. A ticked box means audible, so box and flag are
 * opposites.
 */
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { LocalStorageMgr } from '../../core/platform/LocalStorageMgr';
import { WXTool } from '../../net/WXTool';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** Music and sounds, for this player on this device, and the way back to the login. */
export class SettingPage extends PageBase {
  override readonly viewName = 'SheZhiUI';
  protected override _asset = [`${AssetPath.atlas_ui}shezhi.atlas`];

  protected override onOpen(): void {
    const { lab_version, btn_back, check_0, check_1 } = this.view;
    const { soundMgr } = app;
    lab_version.text = `版本号：${WXTool.VERSION}`;
    check_0.selected = !soundMgr.mutedMusic;
    check_1.selected = !soundMgr.mutedSound;
    this.scope.tap(btn_back, this.leave);
    this.scope.tap(check_0, this.turnMusic);
    this.scope.tap(check_1, this.turnSound);
  }

  private turnMusic(): void {
    // Reads the box as the tap has left it, so the box must have switched before this runs.
    const isMuted = !this.view.check_0.selected;
    app.localStorageMgr.setItem(LocalStorageMgr.IS_MUTE_MUSIC, isMuted ? '1' : '0');
    app.soundMgr.mutedMusic = isMuted;
    // Comes after the flag is cleared, so that the music is started unmuted.
    if (!isMuted) app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
  }

  private turnSound(): void {
    const isMuted = !this.view.check_1.selected;
    app.localStorageMgr.setItem(LocalStorageMgr.IS_MUTE_SOUND, isMuted ? '1' : '0');
    app.soundMgr.mutedSound = isMuted;
  }

  private leave(): void {
    app.logingOut();
  }
}
