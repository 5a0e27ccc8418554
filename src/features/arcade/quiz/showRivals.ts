/*
 * Fills the two heads and names of a quiz duel, the player in place 0 and the rival in place 1. It
 * asks for just these four nodes, so it serves whichever page has them in its view.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Label } from '../../../engine';
import { headOf, ownHead } from '../../../ui/display/headPicture';
import { HeadNameCell, type HeadView } from '../../../ui/page/HeadNameCell';
import type { QuizRivalInfo } from './questions';

interface RivalsView {
  readonly view_head0: HeadView;
  readonly view_head1: HeadView;
  readonly label_name0: Label;
  readonly label_name1: Label;
}

/** The player and whom he plays against. */
export function showRivals(view: RivalsView, { robot_id, robot_name }: QuizRivalInfo): void {
  new HeadNameCell(view.view_head0).setData(ownHead());
  // `drawRival` draws the id from 1 to 8, which leads to the pictures `head_1` to `head_8`.
  new HeadNameCell(view.view_head1).setData(headOf('robot', `head_${robot_id}`));
  view.label_name0.text = TextHelper.getPlayerName(app.player.GetName());
  view.label_name1.text = robot_name;
}
