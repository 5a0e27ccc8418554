import { app } from '../../../core/base/app';
import { SoundMgr } from '../../../core/base/assets/SoundMgr';
import type { Box } from '../../../engine';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { AssetPath } from '../../../ui/registry/AssetPath';

const FIGURE = 'kaichang';
/** Skins of the ticket and its light, from quality 4 on. */
const lights = ['c', 'd', 'e', 'f'];
const [LOWEST, HIGHEST] = [4, 7];
/** Whoever comes is seen by his colour first. */
const visitors: Readonly<Record<number, string>> = { 4: 'juese03', 5: 'juese04', 6: 'juese', 7: 'juese05' };
const NOBODY = 'juese02';

const skin = (name: string) => `${AssetPath.scene_sk_skin}${name}.png`;

/** The doors behind which artists wait, and the ticket that opens them. */
export class DrawHall {
  private readonly figure = new ArtistFigure();

  /** `best` is the highest quality of the artists of this draw: it colours the ticket. */
  constructor(place: Box, best: number) {
    const { figure } = this;
    place.addChild(figure);
    const light = lights[Math.min(Math.max(best, LOWEST), HIGHEST) - LOWEST];
    figure.loadSkeleton(0, 360, 640, false, ArtistFigure.POSE2, false, FIGURE, 1, false);
    figure.huanzhuang('de', skin(`${light}01`));
    figure.huanzhuang('fangkuai01', skin(`${light}02`));
  }

  wait(): void {
    this.figure.action = ArtistFigure.STAND;
  }

  tear(): void {
    this.figure.action = ArtistFigure.POSE1;
    app.soundMgr.playSound(SoundMgr.SOUND_27);
  }

  /** Somebody of this quality comes. */
  bring(quality: number): void {
    const { figure } = this;
    figure.huanzhuang('juese1', skin(visitors[Math.min(quality, HIGHEST)] ?? NOBODY));
    figure.action = ArtistFigure.STAND;
    figure.action = ArtistFigure.POSE;
  }

  end(): void {
    this.figure.clear();
  }
}
