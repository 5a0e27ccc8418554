import { app } from '../../core/app';
import { type Node, Sprite } from '../../engine';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import type { Scope } from '../../ui/page/Scope';
import { CURTAIN } from './stageFiles';

/** The curtain is still closed then, and its picture has come. */
const COVERED = 250;
const OPEN = 1500;
/** Without its opening the show begins all the same. */
const PATIENCE = 4000;

/** Opens the curtain over a stage, and goes on once. */
export function openCurtain(stage: Node, scope: Scope<object>, next: () => void): void {
  const cover = stage.addChild(new Sprite());
  cover.graphics.drawRect(0, -app.top_offsetY - app.bottom_offsetY, 720, 2000, '#000000');
  const curtain = stage.addChild(new ArtistFigure());
  curtain.isPlaySount = false;
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    cover.destroy();
    curtain.destroy();
    next();
  };
  const isBuilt = () =>
    void scope.play([
      [COVERED, () => cover.removeSelf()],
      [OPEN, end],
    ]);
  scope.play([[PATIENCE, end]]);
  curtain.loadSkeleton(0, 370, 550, false, ArtistFigure.POSE, false, CURTAIN, 1, false, 0, isBuilt);
}
