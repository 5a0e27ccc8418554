import { JituanMainData } from '../../../../src/objects/guild/JituanMainData';
import type { Fighter } from '../../../game/fight';
import { forceOf } from '../../../game/fight';
import type { Guild } from '../../../game/Guild';
import { TemplateStore } from '../../../game/tables';
import { membersOf } from '../members';

const EACH = 3;
const MAIN = JituanMainData.JT_BUILD_TYPE_MAIN;

/** An artist whom a member sends; without an id there is none. */
export interface Entry {
  id: number;
  name: string;
  skin: number;
  force: number;
  /** His place in the line-up of the guild, from 1 on; 0 while he waits. */
  slot: number;
}

export const nobody: Entry = { id: 0, name: '', skin: 0, force: 0, slot: 0 };

/** The artists of the member at a place. */
export function entriesOf({ data }: Guild, member: number): Entry[] {
  const entries = data.GetMemberFightStarInfo(member).split('|');
  return Array.from({ length: EACH }, (_, i) => {
    const [id = 0, name = '', skin = 0, force = 0, slot = 0] = (entries[i] ?? '').split(',');
    return { id: Number(id), name: `${name}`, skin: Number(skin), force: Number(force), slot: Number(slot) };
  });
}

export function setEntries({ data }: Guild, member: number, entries: readonly Entry[]): void {
  const text = entries.map(({ id, name, skin, force, slot }) =>
    [id, name.replace(/[,|]/g, ' '), skin, force, slot].join(),
  );
  data.SetMemberFightStarInfo(member, text.join('|'));
}

/** How many artists a guild can send. */
export const slotsOf = ({ data }: Guild): number =>
  TemplateStore.getJt_developTempById(data.GetJiTuanBuildLv(MAIN))?.fight_population ?? 0;

interface Registered extends Entry {
  readonly member: number;
}

/** All artists whom members send, the strongest first. */
export const registeredIn = (guild: Guild): Registered[] =>
  membersOf(guild)
    .flatMap((member) => entriesOf(guild, member).map((entry) => ({ ...entry, member })))
    .filter(({ id }) => id > 0)
    .sort((a, b) => b.force - a.force);

/** The stars that an artist has in his company. Those of members whom the server plays are written nowhere. */
function starsOf({ data, players }: Guild, member: number, id: number): number {
  const owner = [...players].find((player) => `${player.id}` === data.GetMemberGuid(member));
  return owner?.stars.GetStarStars(id - 1) ?? 1 + (id % 5);
}

/** Those who fight, in the order of their places. */
export const lineUpOf = (guild: Guild): Fighter[] =>
  registeredIn(guild)
    .filter(({ slot }) => slot > 0 && slot <= slotsOf(guild))
    .sort((a, b) => a.slot - b.slot)
    .map(({ id, name, force, member }) => ({
      id,
      name,
      force,
      stars: starsOf(guild, member, id),
      p_name: guild.data.GetMemberName(member),
    }));

/** Puts artists into places, by member and id; all others wait. */
export function place(guild: Guild, slots: readonly (Pick<Registered, 'member' | 'id'> | undefined)[]): void {
  for (const member of membersOf(guild)) {
    const slotOf = (id: number) => slots.findIndex((star) => star?.member === member && star.id === id) + 1;
    const entries = entriesOf(guild, member);
    setEntries(
      guild,
      member,
      entries.map((entry) => ({ ...entry, slot: entry.id ? slotOf(entry.id) : 0 })),
    );
  }
  count(guild);
}

export const count = (guild: Guild): void => guild.data.SetTotalFightSale(forceOf(lineUpOf(guild)));
