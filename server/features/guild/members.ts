import { readObject } from '../../../src/core/readJson';
import { escapeMarkup } from '../../../src/engine/text/markup';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { now } from '../../game/clock';
import type { Guild } from '../../game/Guild';
import { followGuild } from '../../game/Guild';
import { TemplateStore } from '../../game/tables';
import { describe, type Person } from '../social/people';

const {
  JITUAN_CEO,
  JITUAN_INT_OFFSET: NUMBERS,
  JITUAN_STR_OFFSET: TEXTS,
  JITUANMAIN_INT_MEMBER_GU_FEN: FIRST_NUMBER,
  JITUANMAIN_STR_MEMBER_NAME: FIRST_TEXT,
  JT_BUILD_TYPE_DORMITORY,
  MAX_JITUAN_MEMBER_NUM,
} = JituanMainData;

const ONLINE = 0;
/** How many artists a guild can offer to its members. */
export const OFFERS = 20;
const allPlaces = Array.from({ length: MAX_JITUAN_MEMBER_NUM }, (_, i) => i);

// Members are known by their place in the guild, and by their guid: the number of a company, or "robot…".

export const membersOf = ({ data }: Guild): number[] =>
  allPlaces.filter((place) => data.GetMemberGuid(place) !== '');

/** Where somebody stands in a guild, -1 if he is no member. */
export const placeOf = ({ data }: Guild, guid: string): number =>
  guid ? allPlaces.findIndex((place) => data.GetMemberGuid(place) === guid) : -1;

/** The post of a company in its guild; a plain member has 0, as has a stranger. */
export function postOf(guild: Guild, guid: string): number {
  const place = placeOf(guild, guid);
  return place < 0 ? 0 : guild.data.GetMemberZhiWei(place);
}

export const holdersOf = (guild: Guild, post: number): number[] =>
  membersOf(guild).filter((place) => guild.data.GetMemberZhiWei(place) === post);

export const buildingOf = ({ data }: Guild, building: number) =>
  TemplateStore.getGroup_build_develop_sort(building, data.GetJiTuanBuildLv(building));

export const capOf = (guild: Guild): number => buildingOf(guild, JT_BUILD_TYPE_DORMITORY)?.val ?? 0;
export const isFull = (guild: Guild): boolean => membersOf(guild).length >= capOf(guild);

/** Writes a new member into the first free place. */
export function seat(guild: Guild, person: Person, post = 0): number {
  const { data } = guild;
  const place = allPlaces.find((one) => !data.GetMemberGuid(one)) ?? -1;
  if (place < 0) return place;
  empty(guild, place);
  data.SetMemberJoinTime(place, now());
  data.SetMemberOfflineTm(place, now());
  data.SetMemberZhiWei(place, post);
  data.SetMemberGuid(place, person.guid);
  introduce(guild, place, person);
  count(guild);
  return place;
}

export function empty(guild: Guild, place: number): void {
  const { data } = guild;
  callBack(guild, data.GetMemberGuid(place));
  for (let i = 0; i < NUMBERS; i++) data.SetUInt32(FIRST_NUMBER + place * NUMBERS + i, 0);
  for (let i = 0; i < TEXTS; i++) data.SetStr(FIRST_TEXT + place * TEXTS + i, '');
  count(guild);
}

/** Whose artist is lent in a place of the list. */
export const ownerAt = ({ data }: Guild, place: number): unknown =>
  readObject(data.GetJiTuanStarRentInfo(place))?.player_guid;

/** Takes a member's artists out of the list of those who are lent. */
export function callBack(guild: Guild, guid: string): void {
  for (let i = 0; i < OFFERS; i++)
    if (guid && ownerAt(guild, i) === guid) guild.data.SetJiTuanStarRentInfo(i, '');
}

export function appoint(guild: Guild, place: number, post: number): void {
  const { data } = guild;
  data.SetMemberZhiWei(place, post);
  if (post !== JITUAN_CEO) return;
  data.SetChairmanGuid(data.GetMemberGuid(place));
  data.SetChairmanName(data.GetMemberName(place));
}

export function setOnline({ data }: Guild, place: number, isOnline: boolean, lastSeen = now()): void {
  if (data.IsMemberOnLine(place) === isOnline) return;
  data.SetBit0(place, ONLINE, isOnline);
  if (!isOnline) data.SetMemberOfflineTm(place, lastSeen);
}

/** What others see of a member. */
function introduce({ data }: Guild, place: number, { name, head, sex, vip, jiequ, force }: Person): void {
  data.SetMemberName(place, name);
  data.SetMemberHead(place, head);
  data.SetMemberSex(place, sex);
  data.SetMemberVip(place, vip);
  data.SetMemberJieQu(place, jiequ);
  data.SetMemberAbility(place, force);
}

function count(guild: Guild): void {
  const { data } = guild;
  const members = membersOf(guild);
  data.SetTotalMember(members.length);
  data.SetTotalAbility(members.reduce((sum, place) => sum + data.GetMemberAbility(place), 0));
}

followGuild((guild) => {
  for (const player of guild.players) {
    const place = placeOf(guild, `${player.id}`);
    if (place < 0) continue;
    introduce(guild, place, describe(player));
    // Nobody may have looked after the guild since he left.
    setOnline(guild, place, !!player.line, player.memory.paid);
  }
  count(guild);
});

/** Tells all members what has happened. Names and what else players write go through `named`. */
export function log({ chat }: Guild, type: number, content: string): void {
  const place = chat.GetJiTuanLogMaxId() % JituanChatData.MAX_JITUAN_CHAT;
  chat.SetJiTuanLogMaxId(chat.GetJiTuanLogMaxId() + 1);
  chat.SetJiTuanLog(place, JSON.stringify({ type, time: now(), content }));
}

/** A name as it stands in the log. */
export const named = (name: string): string =>
  `<span style='color:#d2691e'>${escapeMarkup(plainName(name))}</span>`;

/** Names are stored as "12_1,Bob", percent-encoded. */
export function plainName(stored: string): string {
  const name = decodeURIComponent(stored);
  return name.slice(name.indexOf(',') + 1);
}
