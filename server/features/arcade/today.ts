import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** The games of the park, as all lists and counters number them. */
export const ParkGame = { quiz: 0, shooting: 1, grid: 2 } as const;
type Game = (typeof ParkGame)[keyof typeof ParkGame];

const games = Object.values(ParkGame);
const openDays = ['dt_open_time', 'by_open_time', 'jz_open_time'] as const;
const config = TemplateStore.getGame_configTempById(1)!;

const playsLeft = ({ data }: Player, game: Game): number =>
  config.give_times[game] - data.GetGameCenterCount(game);

/** The game of the weekday. Whoever has used up its plays finds the next one open. */
function gameOfToday(player: Player): Game {
  const today = new Date().getDay() || 7;
  const first = Math.max(
    openDays.findIndex((column) => config[column].includes(today)),
    0,
  );
  const inTurn = games.map((_, i) => games[(first + i) % games.length]);
  return inTurn.find((game) => playsLeft(player, game) > 0) ?? games[first];
}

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
follow((player) => player.data.SetCurGameType(gameOfToday(player) + 1));
