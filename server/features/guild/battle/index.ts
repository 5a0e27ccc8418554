import { allows } from '../../../../src/features/guild/rules/posts';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { hasArtist } from '../../../game/artists';
import { now } from '../../../game/clock';
import { follow } from '../../../game/follow';
import { followGuild, type Guild } from '../../../game/Guild';
import { reward } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { post } from '../../../game/post';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { guildsOf } from '../companies';
import { isLedByPlayer } from '../joining';
import { AWARDED } from '../marks';
import { membersOf, placeOf, plainName, postOf } from '../members';
import { type Battle, battleOf, type Team, teamOf } from './bracket';
import { count, type Entry, entriesOf, nobody, place, registeredIn, setEntries, slotsOf } from './lineUps';
import { phaseAt, State } from './phases';

const { OPRATE_JITUAN, OPRATE_JITUAN_FIGHT_BZ_SUCCESS, OPRATE_JITUAN_FIGHT_BZ_FAILURE } = OprateCode;

/** The mark of a member who has watched the battle. */
const SEEN = 2;
const EACH = 3;
/** What the ranking tells. */
const Question = { RESULT: 0, BRACKET: 1, ALL: 2 } as const;
const PODIUM = 3;
const UNRANKED = 9;

declare module '../../../game/Guild' {
  interface GuildMemory {
    /** The battle for which the guild has been made ready. */
    battle: number;
    /** How it went into the last one that it fought. */
    fought: { battle: number; team: Team };
  }
}

declare module '../../../game/Player' {
  interface Memory {
    /** The last battle whose award the company has, or had no part in. */
    battleAwarded: number;
  }
}

// The time.

function announce(): void {
  const { global } = world;
  const { battle, state, end } = phaseAt(now());
  if (global.GetJiTuanFightTime() === end && global.GetJiTuanFightState() === state) return;
  global.SetJiTuanGenre(1 + (battle % TemplateStore.data.tb_gwzb_yiren.length));
  global.SetJiTuanFightTime(end);
  global.SetJiTuanFightState(state);
}

announce();
follow(announce);

// Those whom the server plays.

const isRobot = (guid: string): boolean => guid.startsWith('robot');
/** What each of their artists can do, as a part of all that the company can; small companies have a few good ones, too. */
const shares = [0.07, 0.055, 0.045];
const BASE = 30_000;
/** The chairman of a guild that somebody plays finds so many placed, and does the rest himself. */
const PLACED = 8;

function register(guild: Guild, member: number): void {
  const artists = TemplateStore.data.tb_artist.slice(1);
  setEntries(
    guild,
    member,
    shares.map((share, i) => {
      const { id, name } = artists[(7 * member + 11 * i + guild.id) % artists.length];
      return {
        id,
        name,
        skin: 0,
        force: Math.round(share * (BASE + guild.data.GetMemberAbility(member))),
        slot: 0,
      };
    }),
  );
}

/** An artist as able as he is now. Whoever suits the theme of the battle is better. */
function entryOf({ stars }: Player, id: number, slot: number): Entry {
  const row = TemplateStore.getArtistTempById(id);
  if (!id || !row) return nobody;
  const { add_fightnum } = TemplateStore.getJt_configTempById(1)!;
  const { type: wanted } = TemplateStore.getGwzb_yirenTempById(world.global.GetJiTuanGenre())!;
  const rate = 100 + add_fightnum * wanted.filter((genre) => row.best.includes(genre)).length;
  return {
    id,
    name: plainName(stars.GetStarName(id - 1)) || row.name,
    skin: stars.GetStarClotheId(id - 1),
    force: Math.floor((stars.GetStarForce(id - 1) * rate) / 100),
    slot,
  };
}

/** Whom a player has sent once goes into each battle, and gets better until it begins. */
followGuild((guild) => {
  if (phaseAt(now()).state !== State.PREPARATION) return;
  for (const player of guild.players) {
    const member = placeOf(guild, `${player.id}`);
    if (member < 0) continue;
    const entries = entriesOf(guild, member).map(({ id, slot }) => entryOf(player, id, slot));
    setEntries(guild, member, entries);
  }
  count(guild);
});

/** A chairman whom the server plays places the strongest, whenever they come. */
function arrange(guild: Guild): void {
  if (isLedByPlayer(guild)) count(guild);
  else place(guild, registeredIn(guild).slice(0, slotsOf(guild)));
}

/** Every battle begins with all members at the start, and with those whom the server plays in their places. */
function prepare(guild: Guild): void {
  const { data, memory } = guild;
  const { battle } = phaseAt(now());
  if (memory.battle === battle) return;
  const isFirst = memory.battle === undefined;
  memory.battle = battle;
  for (const member of membersOf(guild)) {
    data.SetBit0(member, AWARDED, false);
    data.SetBit0(member, SEEN, false);
    if (isRobot(data.GetMemberGuid(member)) && !entriesOf(guild, member)[0].id) register(guild, member);
  }
  if (isFirst) place(guild, registeredIn(guild).slice(0, PLACED));
  arrange(guild);
}
followGuild(prepare);

// The fights.

const isOver = (): boolean => phaseAt(now()).state === State.RESULTS;

/** The number of the last battle that is over. */
function lastNumber(): number {
  const { battle, state } = phaseAt(now());
  return state === State.PREPARATION ? battle - 1 : battle;
}

/** The last battle of each server. */
const battles = new Map<number, { number: number; battle: Battle }>();

/** A battle that was fought ends the same after a restart: each guild knows how it went into it. */
function lastBattle(sid: number): Battle {
  const number = lastNumber();
  const held = battles.get(sid);
  if (held?.number === number) return held.battle;
  const guilds = guildsOf(sid);
  if (!guilds.some(({ memory }) => memory.fought?.battle === number)) callUp(guilds, number);
  const teams = guilds.flatMap(({ memory: { fought } }) => (fought?.battle === number ? [fought.team] : []));
  const battle = battleOf(teams);
  battles.set(sid, { number, battle });
  return battle;
}

/** Guilds that somebody plays come first; those without a line-up stay at home. */
function callUp(guilds: readonly Guild[], battle: number): void {
  for (const guild of guilds) prepare(guild);
  const isPlayed = (guild: Guild) =>
    membersOf(guild).some((member) => !isRobot(guild.data.GetMemberGuid(member)));
  const called = [...guilds]
    .sort((a, b) => Number(isPlayed(b)) - Number(isPlayed(a)) || force(b) - force(a))
    .map((guild) => ({ guild, team: teamOf(guild) }))
    .filter(({ team }) => team.fighters.length > 0);
  for (const { guild, team } of called.slice(0, 8)) guild.memory.fought = { battle, team };
}

const force = ({ data }: Guild): number => data.GetTotalFightSale();

const rankOf = ({ sid, guid }: Guild): number =>
  lastBattle(sid).places.findIndex((team) => team.guid === guid) + 1;

/** The fights are decided as soon as the line-ups are closed, whoever asks for them. */
follow(({ sid }) => {
  if (isOver()) lastBattle(sid);
});

on('jituan_fight_rank', (player, { type }) => {
  const { guild, sid } = player;
  if (!guild) return;
  const { stages, places, rounds } = lastBattle(sid);
  const sides = ({ guid, icon_id, level, name }: (typeof places)[number]) => ({ guid, icon_id, level, name });
  const answers: Record<number, () => unknown> = {
    [Question.RESULT]: () => ({
      ranks: places.slice(0, PODIUM).map(({ name, total_hp, icon_id }) => ({ name, total_hp, icon_id })),
      my_rank: rankOf(guild),
    }),
    [Question.BRACKET]: () => ({
      round_list: stages.map((fights) =>
        fights.map(({ sides: [one, other] }) => ({ jituan1: sides(one), jituan2: sides(other) })),
      ),
      ranks: Object.fromEntries([...rounds].map(([guid, round]) => [guid, { round }])),
    }),
    [Question.ALL]: () => places.map((team) => ({ ...sides(team), max_hp: team.total_hp })),
  };
  const answer = answers[type];
  if (answer) player.send('jituan_fight_rank', type, JSON.stringify(answer()));
});

on('jituan_fight_info', (player, { round, guid1, guid2 }) => {
  const fought = lastBattle(player.sid).stages[round - 1]?.find(
    ({ sides: [one, other] }) => one.guid === guid1 && other.guid === guid2,
  );
  player.send('jituan_fight_info', round, guid1, guid2, fought ? JSON.stringify(fought.record) : '');
});

/** The guild of a player and his place in it, while there are results. */
function spectator({ guild, id }: Player): [guild: Guild, member: number] | undefined {
  if (!guild || !isOver()) return undefined;
  prepare(guild);
  const member = placeOf(guild, `${id}`);
  return member < 0 ? undefined : [guild, member];
}

const awardOf = (guild: Guild) => TemplateStore.getJt_fight_rankTempById(rankOf(guild) || UNRANKED)!;

on('jituan_fight_award', (player) => {
  const [guild, member] = spectator(player) ?? [];
  if (!guild || guild.data.IsMemberFightAward(member!)) return;
  guild.data.SetBit0(member!, AWARDED, true);
  player.memory.battleAwarded = lastNumber();
  reward(player, awardOf(guild).award);
});

/** Whoever has sent artists and was not there for the results finds one letter. */
export function rewardBattle(player: Player): void {
  const { guild, memory, id } = player;
  const last = lastNumber();
  if (!guild || isOver() || memory.battleAwarded === last) return;
  const isDue =
    memory.battleAwarded !== undefined && entriesOf(guild, placeOf(guild, `${id}`)).some((one) => one.id > 0);
  memory.battleAwarded = last;
  if (!isDue) return;
  const { name, award } = awardOf(guild);
  post(player, '商会战奖励', `您的商会在上期的商会战中的名次：${name}，请查收奖励！`, award);
}
follow(rewardBattle);

/** The player has watched the battle. */
export function markWatched(player: Player): void {
  const [guild, member] = spectator(player) ?? [];
  guild?.data.SetBit0(member!, SEEN, true);
}

// The line-ups.

on('jituan_fight_shangzhen', (player, { star }) => {
  const { guild, id: company } = player;
  const ids = star.split(',').slice(0, EACH).map(Number);
  const member = guild ? placeOf(guild, `${company}`) : -1;
  const chosen = ids.filter((id) => id !== 0);
  if (!guild || member < 0 || ids.length < EACH || !phaseAt(now()).isOpen) return;
  if (new Set(chosen).size < chosen.length || !chosen.every((id) => hasArtist(player, id))) return;
  const before = entriesOf(guild, member);
  setEntries(
    guild,
    member,
    ids.map((id) => entryOf(player, id, before.find((entry) => entry.id === id)?.slot ?? 0)),
  );
  arrange(guild);
});

on('jituan_fight_buzhen', (player, { star }) => {
  const { guild, id } = player;
  const answer = (reason: number) => player.tell(OPRATE_JITUAN, reason);
  const leads = guild && allows(postOf(guild, `${id}`), 'manage');
  if (!leads || phaseAt(now()).state !== State.PREPARATION) return answer(OPRATE_JITUAN_FIGHT_BZ_FAILURE);
  const fields = star.split(',');
  const pool = registeredIn(guild);
  const slots = Array.from({ length: slotsOf(guild) }, (_, i) => {
    const [guid, artist] = fields.slice(2 * i);
    const member = placeOf(guild, guid);
    return pool.find((one) => one.member === member && one.id === Number(artist));
  });
  const placed = slots.filter(Boolean);
  const asked = fields.filter((field, i) => i % 2 === 0 && field !== '').length;
  if (placed.length !== asked || new Set(placed).size < placed.length)
    return answer(OPRATE_JITUAN_FIGHT_BZ_FAILURE);
  place(guild, slots);
  answer(OPRATE_JITUAN_FIGHT_BZ_SUCCESS);
});
