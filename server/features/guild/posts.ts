/*
 * Handles the affairs of a guild that its members decide: its notice and name, who holds which
 * post, who is removed or leaves, and the replacement of a chairman who stays away. Each request
 * is checked step by step, and guild data changes only when the checks have passed. Members are
 * addressed by their place, which is emptied when they go, so names and companies have to be read
 * before that. An impeachment request merely sets an end time; the followGuild callback at the end
 * carries it out.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { DAY, HOUR, now } from '../../game/clock';
import { followGuild, type Guild } from '../../game/Guild';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post as send } from '../../game/post';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { rewardBattle } from './battle';
import { isNameTaken } from './companies';
import { isGuildName } from './joining';
import { dismiss, release } from './marks';
import { appoint, holdersOf, log, membersOf, named, placeOf, postOf } from './members';

const { JITUAN_CEO, JITUAN_PS_MANAGER, JITUAN_SC_MANAGER, JITUAN_MEMBER, JT_BUILD_TYPE_MAIN } =
  JituanMainData;
const { JITUAN_LOG_TYPE_GG, JITUAN_LOG_TYPE_GM, JITUAN_LOG_TYPE_RM, JITUAN_LOG_TYPE_TC, JITUAN_LOG_TYPE_TR } =
  JituanChatData;

/** How many may hold a post. */
const seats: Readonly<Record<number, number>> = { [JITUAN_PS_MANAGER]: 2, [JITUAN_SC_MANAGER]: 5 };
const LONGEST_NOTICE = 50;
const RENAME_PAUSE = 7 * DAY;
/** Seconds after which somebody who has left may join again. */
const LEAVE_PAUSE = 12 * HOUR;
/** The guild battle is fought, and everybody stays where he is. */
const FIGHTING = 2;

const ownPost = ({ guild, id }: Player): number => (guild ? postOf(guild, `${id}`) : JITUAN_MEMBER);
const nameAt = ({ data }: Guild, place: number): string => named(data.GetMemberName(place));
/** The company of a member, if the server does not play it. */
const companyAt = ({ data }: Guild, place: number) => world.get(Number(data.GetMemberGuid(place)));
/** What a member may not be there to see. */
const notify = (player: Player, text: string): void => send(player, '商会通知', text, []);

on('jituan_edit_notice', (player, { content }) => {
  const { guild } = player;
  const answer = (reason: number) => player.tell(OprateCode.OPRATE_JITUAN_NOTICE, reason);
  if (!guild) return answer(OprateCode.OPRATE_JITUAN_NOTICE_NOT_JITUAN);
  if (ownPost(player) !== JITUAN_CEO) return answer(OprateCode.OPRATE_JITUAN_NOTICE_NOT_MASTER);
  // Spreading counts code points, so a character outside the basic plane, such as an emoji, counts
  // once and not twice.
  if ([...content].length > LONGEST_NOTICE) return answer(OprateCode.OPRATE_JITUAN_NOTICE_TOO_LONG);
  if (!content.trim() || /[<>]/.test(content)) return answer(OprateCode.OPRATE_JITUAN_NOTICE_ERROR);
  guild.data.SetNotice(content);
  log(guild, JITUAN_LOG_TYPE_GG, `${named(player.data.GetName())}修改了商会公告`);
  answer(OprateCode.OPRATE_JITUAN_NOTICE_SUCCESS);
});

on('jituan_rename', (player, { name }) => {
  const { guild } = player;
  const refuse = (reason: number) => player.tell(OprateCode.OPRATE_JITUAN_RENAME, reason);
  if (!guild) return refuse(OprateCode.OPRATE_JITUAN_RENAME_NOT_JITUAN);
  if (ownPost(player) !== JITUAN_CEO) return refuse(OprateCode.OPRATE_JITUAN_RENAME_NOT_MASTER);
  if (guild.data.GetRenameCd() > now()) return refuse(OprateCode.OPRATE_JITUAN_RENAME_CD);
  if (!isGuildName(name)) return refuse(OprateCode.OPRATE_JITUAN_RENAME_ERROR);
  if (isNameTaken(player.sid, name)) return refuse(OprateCode.OPRATE_JITUAN_RENAME_REPEAT);
  // Payment is the last check, so a refused name costs nothing.
  if (!pay(player, TemplateStore.getJt_configTempById(1)!.jt_rename_cost))
    return refuse(OprateCode.OPRATE_JITUAN_RENAME_COST_NOT_ENOUGH);
  guild.data.SetRenameCd(now() + RENAME_PAUSE);
  guild.data.SetName(name);
  log(guild, JITUAN_LOG_TYPE_GM, `商会改名为${named(name)}`);
});

on('jituan_edit_zhi_wei', (player, { index, zhiwei }) => {
  const { guild } = player;
  const answer = (reason: number) => player.tell(OprateCode.OPRATE_JITUAN_ZHIWEI, reason);
  if (!guild) return answer(OprateCode.OPRATE_JITUAN_ZHIWEI_NOT_JITUAN);
  if (ownPost(player) !== JITUAN_CEO) return answer(OprateCode.OPRATE_JITUAN_ZHIWEI_NOT_MASTER);
  const own = placeOf(guild, `${player.id}`);
  // The chairman cannot change his own post directly; he gives it up only by naming another member
  // chairman.
  if (!membersOf(guild).includes(index) || index === own || zhiwei > JITUAN_SC_MANAGER)
    return answer(OprateCode.OPRATE_JITUAN_ZHIWEI_PARMS_ERROR);
  if (guild.data.GetMemberZhiWei(index) === zhiwei) return answer(OprateCode.OPRATE_JITUAN_ZHIWEI_SAME);
  if (world.global.GetJiTuanFightState() === FIGHTING) return answer(OprateCode.OPRATE_JITUAN_ZHIWEI_FIGHT);
  // A plain member's post is 0, and his row in the table is 4.
  const { name, limit } = TemplateStore.getJt_positionTempById(zhiwei || 4)!;
  const isOpen = guild.data.GetJiTuanBuildLv(JT_BUILD_TYPE_MAIN) >= limit[1];
  // Posts without an entry in seats have no limit. That includes the chairman's, which is always
  // held while this runs and would otherwise count as full. The member himself is not among the
  // holders, because an unchanged post was turned away above.
  if (!isOpen || holdersOf(guild, zhiwei).length >= (seats[zhiwei] ?? Number.POSITIVE_INFINITY))
    return answer(OprateCode.OPRATE_JITUAN_ZHIWEI_FULL);
  // The old chairman steps down before the new one is appointed, so two never hold the post. The
  // second call also writes the new chairman's guid and name into the guild.
  if (zhiwei === JITUAN_CEO) appoint(guild, own, JITUAN_MEMBER);
  appoint(guild, index, zhiwei);
  log(guild, JITUAN_LOG_TYPE_RM, `${nameAt(guild, index)}成为了${name}`);
  answer(OprateCode.OPRATE_JITUAN_ZHIWEI_SUCCESS);
});

on('jituan_kick', (player, { index }) => {
  const { guild } = player;
  if (!guild || !membersOf(guild).includes(index) || index === placeOf(guild, `${player.id}`)) return;
  const post = ownPost(player);
  const other = guild.data.GetMemberZhiWei(index);
  // The chairman may remove anybody else; a JITUAN_PS_MANAGER may remove only members whose post
  // is neither 1 nor 2. Other posts may remove nobody.
  const isHigher = post === JITUAN_CEO || (post === JITUAN_PS_MANAGER && ![1, 2].includes(other));
  if (!isHigher) return;
  if (world.global.GetJiTuanFightState() === FIGHTING) {
    player.tell(OprateCode.OPRATE_JITUAN_KICK, OprateCode.OPRATE_JITUAN_KICK_FIGHT);
    return;
  }
  // Looked up now, because the guid that leads to the company is wiped with the place. The log
  // entry below needs the stored name for the same reason.
  const member = companyAt(guild, index);
  log(guild, JITUAN_LOG_TYPE_TR, `${nameAt(guild, index)}被移出了商会`);
  if (member) {
    // He may be away since the last battle, which is still his.
    rewardBattle(member);
    // Does more than dismiss: it also notes what he has taken from this guild, so that it still
    // counts if he returns.
    release(guild, member);
    notify(member, `您已被移出商会“${guild.data.GetName()}”，可以随时加入其他商会。`);
  } else dismiss(guild, index);
});

on('jituan_exit', (player) => {
  const { guild } = player;
  if (!guild) return;
  // Settled before he is released, when he still counts as a member; afterwards the number would
  // be one lower.
  const isAlone = membersOf(guild).length === 1;
  // A chairman with members left must hand over his post first; alone he may go, and the guild
  // goes with him.
  if (ownPost(player) === JITUAN_CEO && !isAlone) {
    player.tell(OprateCode.OPRATE_JITUAN_EXIT, OprateCode.OPRATE_JITUAN_EXIT_CEO_EXIT);
    return;
  }
  if (world.global.GetJiTuanFightState() === FIGHTING) {
    player.tell(OprateCode.OPRATE_JITUAN_EXIT, OprateCode.OPRATE_JITUAN_EXIT_FIGHT);
    return;
  }
  log(guild, JITUAN_LOG_TYPE_TC, `${nameAt(guild, placeOf(guild, `${player.id}`))}退出了商会`);
  // Whoever dissolves his guild has not been told of a pause.
  if (!isAlone) player.data.SetJiTuanJoinCd(now() + LEAVE_PAUSE);
  release(guild, player);
  // The guild is deleted last, since release still reads and writes its data.
  if (isAlone) world.guilds.delete(guild);
});

// Impeachment.

on('jituan_tanhe', (player) => {
  const { guild } = player;
  const answer = (reason: number) => player.tell(OprateCode.OPRATE_JITUAN, reason);
  const [chairman] = guild ? holdersOf(guild, JITUAN_CEO) : [];
  if (!guild || chairman === undefined || ownPost(player) === JITUAN_CEO)
    return answer(OprateCode.OPRATE_JITUAN_TANHE_FAIL);
  const { data } = guild;
  const patience = TemplateStore.getJt_configTempById(1)!.impeach_time * DAY;
  // With an impeach_time of 3, the chairman must be offline and last seen at least 3 full days
  // ago.
  const isAway = !data.IsMemberOnLine(chairman) && data.GetMemberOfflineTm(chairman) + patience <= now();
  // An end time above 0 means that an impeachment is already running; a second request must not
  // push its end further out.
  if (!isAway || data.GetTanHeEndTime() > 0) return answer(OprateCode.OPRATE_JITUAN_TANHE_FAIL);
  // The chairman has one day from now to come back.
  data.SetTanHeEndTime(now() + DAY);
  answer(OprateCode.OPRATE_JITUAN_TANHE_SUCCESS);
});

/** A chairman who comes back stays; else the member with the next post takes over. */
followGuild((guild) => {
  const { data } = guild;
  const [chairman] = holdersOf(guild, JITUAN_CEO);
  const end = data.GetTanHeEndTime();
  if (end === 0) return;
  // One visit is enough to stop the impeachment, if the chairman is found online before it is
  // carried out. Without a chairman there is nobody to replace.
  if (chairman === undefined || data.IsMemberOnLine(chairman)) {
    data.SetTanHeEndTime(0);
    return;
  }
  if (end > now()) return;
  // Cleared before a successor is sought, so the impeachment also ends when there is none.
  data.SetTanHeEndTime(0);
  // Candidates are ordered by post, and within a post by their place in the guild, so the first
  // entry is the successor. The chairman is not among them, as his post is not in the list.
  const next = [JITUAN_PS_MANAGER, JITUAN_SC_MANAGER, JITUAN_MEMBER].flatMap((post) =>
    holdersOf(guild, post),
  );
  if (next.length === 0) return;
  appoint(guild, chairman, JITUAN_MEMBER);
  appoint(guild, next[0], JITUAN_CEO);
  log(guild, JITUAN_LOG_TYPE_RM, `${nameAt(guild, next[0])}成为了会长`);
  // His place is still his, now as a plain member, so his company can be found after the change.
  const former = companyAt(guild, chairman);
  if (former) notify(former, `您长时间未上线，商会“${data.GetName()}”已由新的会长接任。`);
});
