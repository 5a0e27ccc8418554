import { gameOf, turnOf } from '../../../src/objects/global/parkTurns';
import { DAY, midnight } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** The games of the park, as all lists and counters number them. */
export const ParkGame = { quiz: 0, shooting: 1, grid: 2 } as const;
type Game = (typeof ParkGame)[keyof typeof ParkGame];

const games = Object.values(ParkGame);
const config = TemplateStore.getGame_configTempById(1)!;

const playsLeft = ({ data }: Player, game: Game): number =>
  config.give_times[game] - data.GetGameCenterCount(game);

/** Whether the game is open and a play of it is left. */
export const canPlay = (player: Player, game: Game): boolean =>
  player.data.GetCurGameType() === game + 1 && playsLeft(player, game) > 0;

/** Uses up a play, if there is one. */
export function startPlay(player: Player, game: Game): boolean {
  const { data } = player;
  if (!canPlay(player, game)) return false;
  data.SetGameCenterCount(game, data.GetGameCenterCount(game) + 1);
  return true;
}

everyDay(({ data }) => {
  for (const game of games) data.SetGameCenterCount(game, 0);
});
follow(({ data, config }) => {
  const day = Math.round((midnight() - midnight(config.GetOpenTime())) / DAY);
  data.SetCurGameType(gameOf(turnOf(day)));
});
