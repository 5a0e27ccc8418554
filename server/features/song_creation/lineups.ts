/*
 * Keeps the lineup a company sends out to rob, and makes up the opponents it meets. The lineup is
 * stored as text and passes the same check when it is written and when it is read, so the seats
 * hold only those whom the company has at that moment. From the checked seats come the fighters,
 * whose force is raised by the staff, and the total force by which targets are measured.
 */
import { settings, staffBonus } from '../../../src/features/song_creation/creationRules';
import { abilityOf } from '../../../src/features/staff/worth';
import { GRASSROOTS } from '../../../src/objects/artists';
import { hasArtist } from '../../game/artists';
import type { Fighter, Support } from '../../game/fight';
import { fightersWith } from '../../game/fight';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readFields } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { workerOf } from '../staff/staff';

const [ARTISTS, STAFF] = [5, 4];

/** So many seats for those who pass; the others stay empty, also for whoever sits twice. */
function seats(list: unknown, count: number, passes: (id: number, seat: number) => boolean): number[] {
  const asked: unknown[] = Array.isArray(list) ? list : [];
  return Array.from({ length: count }, (_, i) => {
    const id = asked[i];
    // The place in the list is the seat, so whoever fails leaves a 0 there instead of moving the
    // others up.
    return typeof id === 'number' && id > 0 && asked.indexOf(id) === i && passes(id, i) ? id : 0;
  });
}

function readLineup(player: Player, text: string): { star: number[]; staff: number[] } {
  const { star, staff } = readFields(text);
  const wanted = settings()?.zhenrong ?? [];
  return {
    star: seats(star, ARTISTS, (id) => hasArtist(player, id)),
    staff: seats(staff, STAFF, (id, seat) => {
      const { temp } = workerOf(player, id) ?? {};
      // A seat without a wanted attribute takes any worker the company has.
      return !!temp && (!wanted[seat] || temp.attribute[0] === wanted[seat]);
    }),
  };
}

export interface Lineup {
  fighters: Fighter[];
  support: Support;
  force: number;
}

/** Who robs for a company, as strong as its staff make them. */
export function lineupOf(player: Player): Lineup {
  const { star, staff } = readLineup(player, player.data.GetGqczFightInfo());
  const helpers = staff.filter((id) => id > 0);
  const ability = helpers.reduce((sum, id) => sum + abilityOf(workerOf(player, id)!), 0);
  const bonus = staffBonus(ability, player.data.GetJieQu());
  const artists = star.filter((id) => id > 0);
  // The bonus is a percentage: a force of 200 with a bonus of 10 fights as 220.
  const forces = artists.map((id) => (player.stars.GetStarForce(id - 1) * (100 + bonus)) / 100);
  const fighters = fightersWith(player, artists, forces);
  return {
    fighters,
    support: { staff_list: helpers, staff_add: bonus / 100 },
    force: fighters.reduce((sum, { force }) => sum + force, 0),
  };
}

/** Artists of another company, who are exactly so strong together. The first is the strongest. */
export function rivals(force: number, artists: readonly { id: number; stars?: number }[]): Fighter[] {
  // Five artists get the shares 7, 6, 5, 4 and 3, which make 25.
  const shares = artists.map((_, i) => artists.length + 2 - i);
  let [left, all] = [force, shares.reduce((sum, share) => sum + share, 0)];
  return artists.map(({ id, stars = 1 + (id % 5) }, i) => {
    // Each takes his share of what is left, so the last one absorbs the rounding: 1000 becomes
    // 280, 240, 200, 160 and 120. Nobody falls below 1, so a tiny force can add up to more than
    // was asked.
    const own = Math.max(Math.round((left * shares[i]) / all), 1);
    left -= own;
    all -= shares[i];
    return { id, name: TemplateStore.getArtistTempById(id)?.name ?? '', stars, force: own };
  });
}

/** Anybody, but not twice. */
export function someArtists(): { id: number }[] {
  const all = TemplateStore.data.tb_artist.flatMap(({ id }) => (id > GRASSROOTS ? [{ id }] : []));
  // Whoever is drawn is cut out of the list, so the table must have at least five to choose from.
  return Array.from({ length: ARTISTS }, () => all.splice(Math.floor(Math.random() * all.length), 1)[0]);
}

const keep = (player: Player, text: string): void =>
  player.data.SetGqczFightInfo(JSON.stringify(readLineup(player, text)));

on('gqcz_sz', (player, { fight_info }) => keep(player, fight_info));

/** Whoever has been dismissed leaves his seat. */
export function clearSeats(player: Player): void {
  const text = player.data.GetGqczFightInfo();
  // Storing the same text again is enough, because the check empties the seat of whoever is gone.
  if (text) keep(player, text);
}
