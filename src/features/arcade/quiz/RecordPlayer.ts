import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { Handler, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Degrees of the arm beside the record and on it. */
const [ASIDE, ON_RECORD] = [-30, -5];
const MOVE = 150;
const SPEED = 90;
const OUTSIDE = 300;

/** The record of a question: it comes in, the arm is laid on it, and the song plays once. */
export class RecordPlayer {
  private isPlaying = false;
  private readonly home: number;

  constructor(private readonly view: ViewOf<'QuWeiDaTi_DTUI'>) {
    this.home = view.box_cp.x;
  }

  hide(record: number): void {
    const { box_cp, image_cp, image_ba } = this.view;
    tween.clearAll(box_cp);
    tween.clearAll(image_ba);
    image_cp.skin = `${AssetPath.icon}${TemplateStore.getChangpianTempById(record)?.icon}.jpg`;
    // Through a record that is still coming in, the name on its cover could be read.
    image_cp.visible = false;
    image_ba.angle = ASIDE;
    box_cp.angle = box_cp.alpha = 0;
    box_cp.x = this.home - OUTSIDE;
  }

  slideIn(): void {
    const { box_cp, image_cp } = this.view;
    tween.to(box_cp, { x: this.home, alpha: 1 }, MOVE, 'sineOut', () => {
      image_cp.visible = true;
    });
  }

  layArm(): void {
    tween.to(this.view.image_ba, { angle: ON_RECORD }, MOVE);
  }

  play(record: number): void {
    const music = TemplateStore.getChangpianTempById(record)?.music;
    this.isPlaying = true;
    app.soundMgr.stopMusic();
    app.soundMgr.playMusicUrl(`${AssetPath.cp_music}${music}.mp3`, 1, Handler.create(this, this.stop));
  }

  stop(): void {
    if (!this.isPlaying) return;
    this.isPlaying = false;
    app.soundMgr.stopMusic();
    const { image_ba } = this.view;
    if (!image_ba.destroyed) tween.to(image_ba, { angle: ASIDE }, MOVE);
  }

  turn(seconds: number): void {
    if (this.isPlaying) this.view.box_cp.angle += SPEED * seconds;
  }

  destroy(): void {
    this.isPlaying = false;
    app.soundMgr.stopAll();
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
  }
}
