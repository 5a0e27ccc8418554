/*
 * Shows guilds to players and brings them together, by founding, by applying or by being accepted.
 * A guild without approval admits at once; otherwise the guid of the applicant waits in the
 * guild's memory until a player with a post decides, or a timer does so where the server plays the
 * chairman. Both ways end in the same step, which clears his other applications before he is
 * seated. Guilds led by players also get a few server-played applicants each day.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { now, today } from '../../game/clock';
import { followGuild, type Guild } from '../../game/Guild';
import { pay } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { crowd, describe, type Person, personOf } from '../social/people';
import { guildsOf, isNameTaken } from './companies';
import { welcome } from './marks';
import { appoint, capOf, holdersOf, isFull, log, membersOf, named, placeOf, postOf, seat } from './members';

const { JITUAN_CEO, JITUAN_MEMBER, JT_BUILD_TYPE_MAIN, JT_BUILD_TYPE_DORMITORY, JT_BUILD_TYPE_SCIENCE } =
  JituanMainData;
const { OPRATE_JITUAN_CREATE, OPRATE_JITUAN_APPLY, OPRATE_JITUAN_AGREE_APPLY } = OprateCode;

const SHOWN = 10;
/** Kinds of lists: those to join are at random, rankings from the first place on. */
const RANKINGS = [1, 3];
const LOGOS = 8;
/** Milliseconds that the leaders whom the server plays think about an application. */
const DECISION = 5000;
/** Who would like to join a guild, each day. */
const DAILY_APPLICANTS = 3;
/**
 * One to eight Chinese characters, Latin letters or digits. The u flag is needed for the script
 * class, and the anchors keep out spaces and markup anywhere in the name.
 */
const NAME = /^[\p{Script=Han}A-Za-z0-9]{1,8}$/u;

export const isGuildName = (name: string): boolean => NAME.test(name);

declare module '../../game/Guild' {
  interface GuildMemory {
    /** The guids of those who wait for an answer. */
    applicants: string[];
    /** The last day on which somebody wanted to join. */
    applicationDay: number;
  }
}

// Guilds as others see them.

function entryOf({ guid, data }: Guild) {
  // Goes through all seats, since those of members who left are empty and may lie between others.
  const leaders = Array.from({ length: JituanMainData.MAX_JITUAN_MEMBER_NUM }, (_, i) => i).filter(
    (place) => data.GetMemberGuid(place) && data.GetMemberZhiWei(place) !== JITUAN_MEMBER,
  );
  return {
    guid,
    name: data.GetName(),
    ability: data.GetTotalAbility(),
    level: data.GetJiTuanBuildLv(JT_BUILD_TYPE_MAIN),
    dorm_lv: data.GetJiTuanBuildLv(JT_BUILD_TYPE_DORMITORY),
    total_member: data.GetTotalMember(),
    icon_id: data.GetIconId(),
    verify: data.GetVerify(),
    master_guid: data.GetChairmanGuid(),
    duty: leaders.map((place) => ({
      zhiwei: data.GetMemberZhiWei(place),
      sex: data.GetMemberSex(place),
      name: data.GetMemberName(place),
    })),
  };
}

/**
 * Sorting in place is fine here, because guildsOf returns a new array with each call.
 */
const rankedGuilds = (sid: number): Guild[] =>
  guildsOf(sid).sort((a, b) => b.data.GetTotalAbility() - a.data.GetTotalAbility());

on('jituan_get_list', (player, { typ, page }) => {
  const list = RANKINGS.includes(typ)
    ? rankedGuilds(player.sid)
    : shuffled(guildsOf(player.sid)).slice(0, SHOWN);
  player.send('jituan_get_list', typ, page, JSON.stringify(list.map(entryOf)));
});

on('jituan_search', (player, { id, name }) => {
  // A name finds every guild that contains it; without a name the number has to match exactly.
  const list = guildsOf(player.sid).filter(({ data }) =>
    name ? data.GetName().includes(name) : data.GetCodeId() === id,
  );
  player.send('jituan_search', id, name, JSON.stringify(list.map(entryOf)));
});

// Joining.

const mayJoin = ({ data }: Player) => data.GetJiTuanJoinCd() <= now();

/**
 * Whoever calls this has checked that there is room. The player is left out when nobody plays the
 * person, and then there is no one to welcome.
 */
function admit(guild: Guild, person: Person, player?: Player): void {
  // He may have applied to several guilds. Without this another one could still accept him later.
  for (const other of guildsOf(guild.sid)) withdraw(other, person.guid);
  seat(guild, person);
  log(guild, JituanChatData.JITUAN_LOG_TYPE_JR, `${named(person.name)}加入了商会`);
  if (player) welcome(guild, player);
}

const applicantsOf = (guild: Guild): string[] => guild.memory.applicants ?? [];

/**
 * The list and the count that clients see must change together, so applicants are set nowhere
 * else. It replaces the array and leaves the old one as it was.
 */
function setApplicants(guild: Guild, guids: string[]): void {
  guild.memory.applicants = guids;
  guild.data.SetApplyCount(guids.length);
}
function withdraw(guild: Guild, guid: string): void {
  const left = applicantsOf(guild).filter((one) => one !== guid);
  // Writes just when somebody was really removed, as most guilds do not know the guid.
  if (left.length < applicantsOf(guild).length) setApplicants(guild, left);
}

/**
 * False as well for a guild that has no chairman.
 */
export const isLedByPlayer = (guild: Guild): boolean =>
  holdersOf(guild, JITUAN_CEO).some((place) => !guild.data.GetMemberGuid(place).startsWith('robot'));

function apply(player: Player, guild: Guild): void {
  const guid = `${player.id}`;
  // Applying again neither adds him twice nor moves him in the list.
  if (!applicantsOf(guild).includes(guid)) setApplicants(guild, [...applicantsOf(guild), guid]);
  if (isLedByPlayer(guild)) return;
  // With unref a pending decision does not keep the process running.
  setTimeout(() => {
    // Much can happen in five seconds: another guild may have taken him, the last place may be
    // gone, or the application withdrawn. So everything is checked again.
    if (player.guild || isFull(guild) || !applicantsOf(guild).includes(guid)) return;
    admit(guild, describe(player), player);
    // The timer fires outside any request, so it has to ask for the update itself.
    world.update();
  }, DECISION).unref();
}

on('jituan_apply', (player, { guid }) => {
  const refuse = (reason: number) => player.tell(OPRATE_JITUAN_APPLY, reason);
  if (player.guild) return refuse(OprateCode.OPRATE_JITUAN_APPLY_HAS);
  if (!mayJoin(player)) return refuse(OprateCode.OPRATE_JITUAN_APPLY_JOIN_CD);
  // One request may name several guilds, with a bar between their guids.
  const guids = guid.split('|');
  const wanted = guildsOf(player.sid).filter((guild) => guids.includes(guild.guid));
  if (wanted.length === 0) return refuse(OprateCode.OPRATE_JITUAN_APPLY_CANT_FIND);
  const free = wanted.filter((guild) => !isFull(guild));
  if (free.length === 0) return refuse(OprateCode.OPRATE_JITUAN_APPLY_MEMBER_FULL);
  // A guild without approval goes first and ends the matter. Otherwise he applies to each one that
  // has room, and the first to accept him wins.
  const open = free.find(({ data }) => data.GetVerify() === 0);
  if (open) admit(open, describe(player), player);
  else for (const guild of free) apply(player, guild);
});

on('jituan_create', (player, { name, icon_id, verify }) => {
  const answer = (reason: number) => player.tell(OPRATE_JITUAN_CREATE, reason);
  if (player.guild) return answer(OprateCode.OPRATE_JITUAN_CREATE_HAS);
  if (!mayJoin(player)) return answer(OprateCode.OPRATE_JITUAN_CREATE_CD);
  if (!isGuildName(name) || icon_id < 1 || icon_id > LOGOS)
    return answer(OprateCode.OPRATE_JITUAN_CREATE_NAME_ERROR);
  if (isNameTaken(player.sid, name)) return answer(OprateCode.OPRATE_JITUAN_CREATE_NAME_REPEAT);
  // Paying comes last of the checks, since it takes the price at once and a later refusal would
  // have to give it back.
  if (!pay(player, TemplateStore.getJt_configTempById(1)!.new_jt_cost))
    return answer(OprateCode.OPRATE_JITUAN_CREATE_ITEM_NOT_ENOUGH);
  const guild = world.foundGuild(player.sid);
  guild.data.SetName(name);
  guild.data.SetIconId(icon_id);
  guild.data.SetVerify(verify === 0 ? 0 : 1);
  guild.data.SetCreationTime(now());
  // The first skill is a quest of everybody, also of members who may not build.
  for (const building of [JT_BUILD_TYPE_MAIN, JT_BUILD_TYPE_SCIENCE])
    guild.data.SetJiTuanBuildLv(building, 1);
  // A founder does not pass through admit, so his open applications are withdrawn here.
  for (const other of guildsOf(player.sid)) withdraw(other, `${player.id}`);
  // The seat comes first, because a post is given to a place and not to a person.
  appoint(guild, seat(guild, describe(player)), JITUAN_CEO);
  log(guild, JituanChatData.JITUAN_LOG_TYPE_CJ, `${named(player.data.GetName())}创建了商会`);
  welcome(guild, player);
  answer(OprateCode.OPRATE_JITUAN_CREATE_SUCCESS);
});

// Applications.

on('jituan_get_apply_list', (player) => {
  const { guild } = player;
  if (!guild || postOf(guild, `${player.id}`) === JITUAN_MEMBER) return;
  // Applicants who can no longer be found are left out.
  const people = applicantsOf(guild).flatMap((guid) => {
    const person = personOf(player, guid);
    return person ? [{ ...person, ability: person.force }] : [];
  });
  player.send('jituan_get_apply_list', JSON.stringify(people));
});

on('jituan_agree_apply', (player, { guid, is_agree }) => {
  const { guild } = player;
  const answer = (reason: number, applicant = '') =>
    player.tell(OPRATE_JITUAN_AGREE_APPLY, reason, applicant);
  if (!guild) return answer(OprateCode.OPRATE_JITUAN_AGREE_APPLY_NOT_JITUAN, guid);
  if (postOf(guild, `${player.id}`) === JITUAN_MEMBER)
    return answer(OprateCode.OPRATE_JITUAN_AGREE_APPLY_NOT_MASTER, guid);
  // An empty guid stands for everybody who waits. The loop may run over the list although decide
  // removes people from it, because each removal stores a new array. With two places left and
  // three waiting, the third is told that the guild is full.
  for (const applicant of guid ? [guid] : applicantsOf(guild))
    answer(decide(player, guild, applicant, is_agree === 1), applicant);
});

function decide(player: Player, guild: Guild, guid: string, isAccepted: boolean): number {
  // The guid of a server-played person is not a number, so no player is found for him and the
  // checks on other do not apply.
  const other = world.get(Number(guid));
  const person = personOf(player, guid);
  if (!person || !applicantsOf(guild).includes(guid)) return OprateCode.OPRATE_JITUAN_AGREE_APPLY_NOT_APPLY;
  // This refusal and the next leave the application in the list, so it can be accepted later. A
  // rejection needs neither room nor waiting time.
  if (isAccepted && isFull(guild)) return OprateCode.OPRATE_JITUAN_AGREE_APPLY_MEMBER_FULL;
  if (isAccepted && other && !mayJoin(other)) return OprateCode.OPRATE_JITUAN_AGREE_APPLY_JOIN_CD;
  withdraw(guild, guid);
  if (!isAccepted) return OprateCode.OPRATE_JITUAN_AGREE_APPLY_SUCCESS;
  // The application is gone already, which is right for somebody who has found a guild elsewhere.
  if (other?.guild) return OprateCode.OPRATE_JITUAN_AGREE_APPLY_HAS_JITUAN;
  admit(guild, person, other);
  return OprateCode.OPRATE_JITUAN_AGREE_APPLY_SUCCESS;
}

on('jituan_verify', (player, { type }) => {
  const { guild } = player;
  if (!guild || postOf(guild, `${player.id}`) !== JITUAN_CEO || type > 1) return;
  // After a change the setting is locked until this time.
  if (guild.data.GetVerifyTime() > now()) return;
  guild.data.SetVerify(type);
  guild.data.SetVerifyTime(now() + TemplateStore.getJt_configTempById(1)!.verify);
});

// A guild whose leader somebody plays is asked by a few others every day.
followGuild((guild) => {
  const day = today();
  if (guild.memory.applicationDay === day || !isLedByPlayer(guild)) return;
  guild.memory.applicationDay = day;
  const waiting = applicantsOf(guild);
  const strangers = crowd.filter(({ guid }) => placeOf(guild, guid) < 0 && !waiting.includes(guid));
  // Those who wait are counted as if they had a place, so the newcomers do not ask for more places
  // than there are.
  const free = capOf(guild) - membersOf(guild).length - waiting.length;
  // Moves the window by three people a day and differs between guilds. On day 100, guild 7 with 30
  // strangers gets (300 + 7) % 27 = 10, so strangers 10 to 12 ask. With three strangers or fewer
  // the divisor is 1 and the window starts at 0.
  const from = (day * DAILY_APPLICANTS + guild.id) % Math.max(strangers.length - DAILY_APPLICANTS, 1);
  // The outer maximum matters when more people wait than there are places: free is negative then,
  // and nobody is added.
  const asking = strangers.slice(from, from + Math.max(Math.min(free, DAILY_APPLICANTS), 0));
  setApplicants(guild, [...waiting, ...asking.map(({ guid }) => guid)]);
});
