import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { DAY, now } from '../../game/clock';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import type { Guild } from '../../game/Guild';
import type { Player } from '../../game/Player';
import { world } from '../../game/world';
import { crowd, describe } from '../social/people';
import { lend } from './lenders';
import { appoint, capOf, log, membersOf, named, seat, setOnline } from './members';

// The guilds that are there before anybody founds one. Each grown company leads one of its own.

const { JITUAN_CEO, JITUAN_PS_MANAGER, JITUAN_SC_MANAGER, JITUAN_MEMBER } = JituanMainData;
const { JITUAN_LOG_TYPE_JR, JITUAN_LOG_TYPE_JX, JITUAN_LOG_TYPE_SJ } = JituanChatData;

/** Their names, how many members they have, and whether applications must be approved. */
const guilds = [
  ['金唱片', 15, 1],
  ['蓝调俱乐部', 12, 1],
  ['晨曦之声', 9, 0],
  ['环球音乐会', 13, 1],
  ['小小合唱团', 5, 0],
  ['夜莺', 11, 1],
  ['银河电台', 8, 1],
  ['老友记', 7, 1],
] as const;
const LOGOS = 8;
/** The members of a grown company's guild are the first of the crowd. */
const MATES = 14;
/** Who is older has the higher post. */
const posts = [
  JITUAN_CEO,
  JITUAN_PS_MANAGER,
  JITUAN_PS_MANAGER,
  JITUAN_SC_MANAGER,
  JITUAN_SC_MANAGER,
  JITUAN_SC_MANAGER,
];

/** Fills a guild with members whom the server plays; some are online, some have not been there for days. */
function populate(guild: Guild, from: number, count: number): void {
  const { data } = guild;
  crowd.slice(from, from + count).forEach((person, i) => {
    const rank = membersOf(guild).length;
    const place = seat(guild, person);
    appoint(guild, place, posts[rank] ?? JITUAN_MEMBER);
    setOnline(guild, place, i % 3 !== 2);
    data.SetMemberJoinTime(place, now() - (40 - i) * DAY);
    data.SetMemberOfflineTm(place, now() - ((i * i) / 16) * DAY);
    data.SetMemberTotalGuFen(place, 4200 - 270 * i);
    data.SetMemberGuFen(place, 600 - 30 * i);
  });
}

function build(guild: Guild, level: number, name: string, logo: number): void {
  const { data } = guild;
  data.SetName(name);
  data.SetIconId(logo);
  data.SetCreationTime(now() - 60 * DAY);
  data.SetFund(2500 * level);
  for (const building of [0, 1, 2, 3, 4])
    data.SetJiTuanBuildLv(building, Math.max(level - (building >> 1), 1));
}

/** The guilds of a server. */
export function guildsOf(sid: number): Guild[] {
  const all = [...world.guilds].filter((guild) => guild.sid === sid);
  if (all.some(({ memory }) => memory.isOld)) return all;
  let from = MATES;
  guilds.forEach(([name, count, verify], i) => {
    const guild = world.foundGuild(sid);
    guild.memory.isOld = true;
    build(guild, 2 + (i % 4), name, 1 + (i % LOGOS));
    guild.data.SetVerify(verify);
    guild.data.SetNotice('欢迎加入，一起做好音乐！');
    populate(guild, from, Math.min(count, capOf(guild)));
    from += count;
  });
  return guildsOf(sid);
}

export const isNameTaken = (sid: number, name: string): boolean =>
  guildsOf(sid).some(({ data }) => data.GetName() === name);

function lead(player: Player): void {
  const { sid, data } = player;
  const names = ['星河商会', '彩虹商会', '海风商会', '月光商会'];
  const name = names.find((one) => !isNameTaken(sid, one)) ?? `星河商会${player.id}`;
  const guild = world.foundGuild(sid);
  build(guild, 4, name, 1 + (player.id % LOGOS));
  guild.data.SetFund(60_000);
  guild.data.SetVerify(1);
  guild.data.SetNotice('每天记得投资和签到哦，周末一起参加商会战！');
  const place = seat(guild, describe(player));
  appoint(guild, place, JITUAN_CEO);
  guild.data.SetMemberTotalGuFen(place, 3900);
  populate(guild, 0, MATES);
  guild.enter(player);
  data.SetJiTuanGongXian(8000);
  log(guild, JITUAN_LOG_TYPE_SJ, '商会大厅升级到了4级');
  log(guild, JITUAN_LOG_TYPE_JX, `${named(crowd[1].name)}投资了商会，商会资金增加500`);
  log(guild, JITUAN_LOG_TYPE_JR, `${named(crowd[MATES - 1].name)}加入了商会`);
  lend(guild);
}

found((player, isGrown) => {
  if (isGrown) lead(player);
});

// Companies that were kept before guilds had members.
follow((player) => {
  if (player.data.GetJiTuanGuid() && !player.guild) lead(player);
});

declare module '../../game/Guild' {
  interface GuildMemory {
    /** It was there before the first player. */
    isOld: boolean;
  }
}
