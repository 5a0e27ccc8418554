import { secondsAt } from '../../../../src/features/competitions/award/awardDay';
import { GRASSROOTS } from '../../../../src/objects/artists';
import { artistsOf } from '../../../game/artists';
import { midnight, today } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { chance, eventOf, PRIZES, themeOf } from './day';
import { type Contestant, contest } from './entries';

const NOMINEES = 5;
const ARTIST = 0;
/** The jury knows companies with a player better than the others. */
const KNOWN = 2;

const times = () => TemplateStore.getPrize_configTempById(1)!;
const isPast = (time: number): boolean => Date.now() / 1000 > midnight() + secondsAt(time);
const isRobot = (guid: string) => guid.includes('robot');

/** Whose artist is put forward: the strongest of a player, anybody of the others. */
function artistOf({ guid }: Contestant, prize: number, day: number): { star_id: number; star_name: string } {
  const company = isRobot(guid) ? undefined : world.get(Number(guid));
  if (!company) {
    const artists = TemplateStore.data.tb_artist.filter(({ id }) => id > GRASSROOTS);
    const { id, name } = artists[Math.floor(chance(day, prize, numberOf(guid)) * artists.length)];
    return { star_id: id, star_name: name };
  }
  const { stars } = company;
  const [best] = artistsOf(company).sort(
    (a, b) => stars.GetStarForce(b.id - 1) - stars.GetStarForce(a.id - 1),
  );
  return best
    ? { star_id: best.id, star_name: stars.GetStarName(best.id - 1) || best.name }
    : { star_id: 0, star_name: '' };
}

const numberOf = (guid: string): number => Number(/\d+/.exec(guid)?.[0] ?? 0);

/** Who was put forward for a prize of a day: it is settled when the nominations end. */
function nominees(player: Player, prize: number, dayStart = midnight()) {
  const day = today(dayStart);
  const end = dayStart + secondsAt(times().nomination_time[prize]);
  if (Date.now() / 1000 <= end) return [];
  const luck = ({ guid }: Contestant) =>
    chance(day, prize, numberOf(guid), Number(isRobot(guid))) * (isRobot(guid) ? 1 : KNOWN);
  const chosen = contest(player, end)
    .sort((a, b) => luck(b) - luck(a))
    .slice(0, NOMINEES);
  const winner = Math.floor(chance(day, prize) * chosen.length);
  const isForArtist = TemplateStore.getPrize_eventTempById(eventOf(day, prize))?.type === ARTIST;
  return chosen.map((one, i) => {
    const { guid, name, head, sex, body, entries } = one;
    const { id, name: music_name, sale, compound_info } = entries.find((entry) => entry)!;
    return {
      ...{ guid, name, head, sex, body, id, music_name, sale, compound_info },
      ...(isForArtist ? artistOf(one, prize, day) : { star_id: 0, star_name: '' }),
      win_flag: Number(i === winner),
      theme_id: themeOf(day, prize),
    };
  });
}

/** The nominees of a prize by what it is for, or with 0 what the player himself has been put forward for. */
on('pingjiang_timing', (player, { id }) => {
  const prizes = Array.from({ length: PRIZES }, (_, i) => i);
  const found = id
    ? prizes.filter((i) => world.global.GetPrizeEventId(i) === id).flatMap((i) => nominees(player, i))
    : prizes.flatMap((i) => nominees(player, i)).filter(({ guid }) => guid === `${player.id}`);
  player.send('pingjiang_timing', id, JSON.stringify({ nominates: found }));
});

/** Every winner can be congratulated once. */
on('pingjiang_dianzan', ({ data }, { id }) => {
  if (id < PRIZES && isPast(times().prize_time[id])) data.SetPjLikeFlag(id, true);
});

everyDay((player) => {
  const { data } = player;
  const yesterday = midnight(midnight() - 1);
  const won = Array.from({ length: PRIZES }, (_, i) => nominees(player, i, yesterday))
    .flat()
    .find(({ guid, win_flag }) => guid === `${player.id}` && win_flag);
  // The papers of the morning tell of it.
  if (won) data.SetTodayPrize(won.theme_id);
  for (let i = 0; i < PRIZES; i++) data.SetPjLikeFlag(i, false);
});
