import { app } from '../../../core/app';
import { AssetGroupLoader } from '../../../core/assets/AssetGroupLoader';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TempletAsset } from '../../../core/assets/TempletAsset';
import type { Box } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { ArtistFigure, lookOf } from '../../../ui/effects/ArtistFigure';
import { AssetPath } from '../../../ui/registry/AssetPath';

const FIGURE = 'kaichang';
/** Skins of the ticket and its light, from quality 4 on. */
const lights = ['c', 'd', 'e', 'f'];
const [LOWEST, HIGHEST] = [4, 7];
/** Whoever comes is seen by his colour first. */
const visitors: Readonly<Record<number, string>> = { 4: 'juese03', 5: 'juese04', 6: 'juese', 7: 'juese05' };
const NOBODY = 'juese02';

const skin = (name: string) => `${AssetPath.scene_sk_skin}${name}.png`;
const visitorOf = (quality: number) => skin(visitors[Math.min(quality, HIGHEST)] ?? NOBODY);

/** What must be there before the hall can be seen. */
export const hallPictures = ['inside', 'rays', 'left', 'right', 'seam', 'halo', 'stub', 'flash'].map((part) =>
  skin(`${FIGURE}_${part}`),
);

/** Fetches the hall before somebody draws. Returns what lets go of it. */
export function prepareHall(): () => void {
  const files = new AssetGroupLoader();
  const figure = TempletAsset.Get(`${AssetPath.scene_sk_ani}${FIGURE}.sk`);
  figure.retain();
  files.load(hallPictures);
  return () => {
    files.clear();
    figure.release();
  };
}

/** The doors behind which artists wait, and the ticket that opens them. */
export class DrawHall {
  private readonly figure = new ArtistFigure();
  private readonly files = new AssetGroupLoader();
  private readonly guests: readonly TempletAsset[];

  /**
   * The best of the cards, by their `qualities`, colours the ticket. All artists get ready at once: the player may be in a
   * hurry.
   */
  constructor(place: Box, qualities: readonly number[], artists: readonly Row<'tb_artist'>[]) {
    const { figure } = this;
    const best = Math.max(LOWEST, ...qualities);
    this.files.load([...new Set(qualities.map(visitorOf))]);
    this.guests = artists.map(({ id }) =>
      TempletAsset.Get(`${AssetPath.scene_sk_ani}${lookOf(id)!.name}.sk`),
    );
    for (const guest of this.guests) guest.retain();
    place.addChild(figure);
    const light = lights[Math.min(best, HIGHEST) - LOWEST];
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
    figure.huanzhuang('juese1', visitorOf(quality));
    figure.action = ArtistFigure.STAND;
    figure.action = ArtistFigure.POSE;
  }

  end(): void {
    this.figure.clear();
    this.files.clear();
    for (const guest of this.guests) guest.release();
  }
}
