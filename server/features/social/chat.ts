import { escapeMarkup } from '../../../src/engine/text/markup';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { GlobalWorldMsgData } from '../../../src/objects/global/GlobalWorldMsgData';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { PageId } from '../../../src/ui/registry/PageId';
import { MINUTE, now } from '../../game/clock';
import { found } from '../../game/found';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { world } from '../../game/world';
import { robots } from './people';

const { CHAT_TYPE_LOCAL_SYSTEM, CHAT_TYPE_LOCAL, CHAT_TYPE_WORLD, CHAT_TYPE_JITUAN, MAX_LOCAL_INFO } =
  GlobalWorldMsgData;
const LETTERS = 50;

/** Seconds between two lines. The client counts whole ones, so that its player may be up to one early. */
const pauses: Readonly<Record<number, number>> = {
  [CHAT_TYPE_LOCAL]: 4,
  [CHAT_TYPE_WORLD]: 9,
  [CHAT_TYPE_JITUAN]: 4,
};
/** Until when a company has had its say, by the type of the line. It matters for seconds, so nobody keeps it. */
const lastSaid = new WeakMap<Player, Record<number, number>>();

interface Line {
  guid: string;
  name: string;
  type: number;
  sex: number;
  vip: number;
  level: number;
  title: number;
  head: string;
  text: string;
}

/** Writes a line into a ring, over the oldest one: into that of a server, or into the one that all have. */
function writeGlobal(ring: 'Local' | 'World', sid: number, line: Line): void {
  for (const [server, { messages }] of world.chats)
    if (ring === 'World' || server === sid) write(messages, ring, line);
}

function write(messages: GlobalWorldMsgData, ring: 'Local' | 'World', line: Line): void {
  const place = messages[`Get${ring}ChatMaxId`]() % MAX_LOCAL_INFO;
  messages[`Set${ring}ChatMaxId`](messages[`Get${ring}ChatMaxId`]() + 1);
  messages[`Set${ring}ChatType`](place, line.type);
  messages[`Set${ring}ChatSex`](place, line.sex);
  messages[`Set${ring}ChatTime`](place, now());
  messages[`Set${ring}ChatVip`](place, line.vip);
  messages[`Set${ring}ChatLevel`](place, line.level);
  messages[`Set${ring}ChatMsg`](place, line.text);
  messages[`Set${ring}ChatName`](place, line.name);
  messages[`Set${ring}ChatHead`](place, line.head);
  messages[`Set${ring}ChatGuid`](place, line.guid);
  if (ring === 'Local') messages.SetLocalChatTitles(place, line.title);
}

export function writeGuild(chat: JituanChatData, line: Line, time = now()): void {
  const place = chat.GetJiTuanChatMaxId() % JituanChatData.MAX_JITUAN_CHAT;
  chat.SetJiTuanChatMaxId(chat.GetJiTuanChatMaxId() + 1);
  chat.SetJiTuanChatType(place, line.type);
  chat.SetJiTuanChatSex(place, line.sex);
  chat.SetJiTuanChatTime(place, time);
  chat.SetJiTuanChatVip(place, line.vip);
  chat.SetJiTuanChatLevel(place, line.level);
  chat.SetJiTuanChatMsg(place, line.text);
  chat.SetJiTuanChatName(place, line.name);
  chat.SetJiTuanChatHead(place, line.head);
  chat.SetJiTuanChatGuid(place, line.guid);
}

const notice = (type: number, text: string): Line => ({
  guid: 'system',
  name: '系统',
  type,
  sex: 0,
  vip: 0,
  level: 0,
  title: 0,
  head: '',
  text,
});

on('chat_send', (player, { type, content }) => {
  const refuse = (reason: number) => player.tell(OprateCode.OPRATE_CHAT, reason);
  const { data } = player;
  if (!(type in pauses)) return refuse(OprateCode.OPRATE_CHAT_ERROR_TYPE);
  if (!content.trim() || [...content].length > LETTERS) return refuse(OprateCode.OPRATE_CHAT_ERROR_CONTENT);
  if (type === CHAT_TYPE_JITUAN && !player.guild) return refuse(OprateCode.OPRATE_CHAT_NOT_JITUAN);
  const last = lastSaid.get(player) ?? {};
  const due = Math.max((last[type] ?? 0) + pauses[type], now());
  // A window that he has opened anew does not keep him waiting: one line may come early, and the next one has to wait.
  if (due - now() > pauses[type]) return refuse(OprateCode.OPRATE_CHAT_COOLING);
  lastSaid.set(player, { ...last, [type]: due });

  const line: Line = {
    guid: `${player.id}`,
    name: data.GetName(),
    type,
    sex: data.GetSex(),
    vip: data.GetVip(),
    level: data.GetJieQu(),
    title: data.GetTitlesId(),
    head: data.GetHead(),
    // Lines are markup: what a player writes is read as he wrote it.
    text: escapeMarkup(content),
  };
  if (type === CHAT_TYPE_JITUAN) writeGuild(player.guild!.chat, line);
  else writeGlobal(type === CHAT_TYPE_LOCAL ? 'Local' : 'World', player.sid, line);
});

/** Everybody on the server hears of a new company. */
found(({ name, id, sid }, isGrown) => {
  if (isGrown) return;
  const company = `<a href='event:guid|${id}'>${escapeMarkup(name)}</a>`;
  const mall = `<a href='event:page|${PageId.MUSIC_SHOP}'>音乐商城</a>`;
  writeGlobal(
    'Local',
    sid,
    notice(CHAT_TYPE_LOCAL_SYSTEM, `新公司 ${company} 开业啦！开业礼物可以在${mall}里挑选。`),
  );
});

/** What the audience of the award show has to say, and how many minutes ago. */
const remarks = [
  [38, '今晚的颁奖典礼太精彩了！[鼓掌]'],
  [31, '希望我喜欢的唱片能得奖。'],
  [12, '红毯上的造型都好美呀！'],
  [4, '恭喜所有获奖的公司！'],
] as const;

on('get_pingjiang_chat', (player) => {
  const lines = remarks.map(([minutes, content], i) => ({
    ...robots.at(-1 - i)!,
    type: GlobalWorldMsgData.CHAT_TYPE_PINGJIANG,
    content,
    time: now() - MINUTE * minutes,
  }));
  player.send('get_pingjiang_chat', JSON.stringify(lines));
});
