import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label, Node, ProgressBar, ViewOf } from '../../../engine';
import { headOf } from '../../../ui/display/headPicture';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { showDivision } from '../../social/rankings/showDivision';
import { ownGrade } from './grades';
import type { Entrant } from './Race';

/** Everybody in the race that the server has prepared. */
export const entrants = (): Entrant[] =>
  readList<Entrant>(app.carMgr.GetMountFightTargetInfo()).filter((one) => !!one?.mount);

interface ProgressView {
  readonly view_rank: ViewOf<'kit.DivisionUI'>;
  readonly pro: ProgressBar;
  readonly label_points: Label;
}

/** The badge of the grade, and how many points lead to the next. */
export function showProgress(view: ProgressView, points = app.carMgr.GetMountRank()): void {
  const grade = ownGrade();
  if (!grade) return;
  showDivision(view.view_rank, grade.id);
  view.pro.value = Math.min(points / grade.integral, 1);
  view.label_points.text = `${points}/${TextHelper.sampleNum(grade.integral)}`;
}

/** A driver in his pose. */
export function showDriver(place: Node, figure: ArtistFigure, artist: number, scale = 0): void {
  figure.clear();
  if (!artist) return;
  figure.isPlaySount = false;
  place.addChild(figure);
  figure.loadSkeleton(artist, 0, 0, false, ArtistFigure.POSE, false, '', scale);
}

interface EntrantView {
  readonly label_name: Label;
  readonly image_head: Image;
  readonly label_force: Label;
}

/** Who somebody is: name, head, and what his car can do. */
export function showEntrant(view: EntrantView, { guid, name, head, mount }: Entrant): void {
  view.label_name.text = TextHelper.getPlayerName(name);
  view.image_head.skin = headOf(guid, head);
  view.label_force.text = TextHelper.sampleNum(mount.force);
}
