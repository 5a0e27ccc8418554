import { app } from '../../../core/app';
import type { Box, Label, Node } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { ItemCell } from '../../../ui/page/cells/ItemGridBase';
import type { Scope } from '../../../ui/page/Scope';
import { showRules } from '../../../ui/root/showRules';
import { type ParkGame, showPlays } from './games';
import { QuickChallenge, type QuickView } from './QuickChallenge';
import { showPreview } from './showPreview';

interface StartView extends QuickView {
  readonly grid0: ItemCell;
  readonly grid1: ItemCell;
  readonly grid2: ItemCell;
  readonly grid3: ItemCell;
  readonly grid4: ItemCell;
  readonly box_reward: Box;
}

interface Controls {
  /** Tells how many plays are left, in these words. */
  readonly plays: Label;
  readonly text?: string;
  readonly help: Node;
  /** How long the explanation of the quick challenge stays. */
  readonly tipShown?: number;
}

/** What the player sees before each game of the park: what he can win, how often he may play, the rules, and a way to let the server play. */
export function prepareStart(
  scope: Scope<object>,
  view: StartView,
  game: ParkGame,
  { plays, text, help, tipShown }: Controls,
): QuickChallenge {
  const { grid0, grid1, grid2, grid3, grid4, box_reward } = view;
  const items = TemplateStore.getGame_configTempById(1)?.[game.prizes] ?? [];
  const updatePlays = () => showPlays(plays, game, text);
  scope.add(showPreview([grid0, grid1, grid2, grid3, grid4], items, box_reward));
  scope.tap(help, () => showRules(game.rules));
  scope.watch(app.player, 'GameCenterCount', updatePlays);
  updatePlays();
  return new QuickChallenge(scope, view, tipShown);
}
