/*
 * Lets the server's members talk in the guild chat. An empty chat gets some opening lines with
 * past times; later, a new line from someone else is answered after a pause. The number of lines
 * heard, kept in the guild's memory, tells new lines from old ones.
 */
import { GlobalWorldMsgData } from '../../../src/objects/global/GlobalWorldMsgData';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { MINUTE, now } from '../../game/clock';
import { followGuild, type Guild } from '../../game/Guild';
import { world } from '../../game/world';
import { writeGuild } from '../social/chat';
import { crowd } from '../social/people';
import { membersOf } from './members';

// Members whom the server plays have something to say.

/** Before the player comes: how many minutes ago, and what. */
const before = [
  [52, '早上好！今天也要加油录歌哦～'],
  [35, '新来的朋友记得去商会大厅看看公告。'],
  [14, '谁家的树还没浇水？我来帮忙！'],
  [3, '今晚宴席见，我带雪花牛肉！'],
] as const;

const answers = [
  '好呀好呀！',
  '说得对～',
  '会长威武！',
  '哈哈，我也是这么想的。',
  '算我一个！',
  '等我录完这首歌就来。',
  '今天的谈判又赢了，开心！',
  '商会有你真好～',
];
const PAUSE = 3000;

/**
 * The turn picks the speaker and wraps around: turn 5 among 3 members gives index 2. A speaker who
 * is not in the crowd says nothing.
 */
function say(guild: Guild, turn: number, text: string, time = now()): void {
  const { data, chat } = guild;
  const robots = membersOf(guild).filter((place) => data.GetMemberGuid(place).startsWith('robot'));
  const guid = data.GetMemberGuid(robots[turn % robots.length] ?? -1);
  const person = crowd.find((one) => one.guid === guid);
  if (!person) return;
  const { name, sex, vip, jiequ, titles, head } = person;
  const type = GlobalWorldMsgData.CHAT_TYPE_JITUAN;
  writeGuild(chat, { guid, name, type, sex, vip, level: jiequ, title: titles, head, text }, time);
}

followGuild((guild) => {
  const { chat, memory } = guild;
  if (memory.heard === undefined && chat.GetJiTuanChatMaxId() === 0)
    for (const [i, [minutes, text]] of before.entries()) say(guild, i, text, now() - MINUTE * minutes);
  // Counted after the opening lines, so they are not taken for news.
  const count = chat.GetJiTuanChatMaxId();
  // Ids count from 1 and the slots of the ring from 0.
  const last = chat.GetJiTuanChatGuid((count - 1) % JituanChatData.MAX_JITUAN_CHAT);
  // On the first pass nothing is news, so old lines stay unanswered.
  const isNews = memory.heard !== undefined && memory.heard !== count;
  // Stored before returning, or the same line would be answered again on the next pass.
  memory.heard = count;
  // Without the test for the speaker, the members would answer one another forever.
  if (!isNews || last.startsWith('robot')) return;
  // unref keeps a waiting answer from holding the process open.
  setTimeout(() => {
    // With 10 lines, 10 % 8 = 2 picks the third answer.
    say(guild, count, answers[count % answers.length]);
    world.update();
  }, PAUSE).unref();
});

declare module '../../game/Guild' {
  interface GuildMemory {
    /** How many lines the server's members know. */
    heard: number;
  }
}
