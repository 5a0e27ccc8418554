/*
 * Keeps the red packets of a guild as JSON texts in a fixed set of places in its data. A member
 * pays to put one there, its amount is split into shares at once, and whoever grabs takes the next
 * share in order. When the guild is followed up, members played by the server send packets and use
 * up shares, and expired packets are cleared away. The last two functions hand out the goods that
 * sending a packet costs.
 */
import { readObject } from '../../../src/core/readJson';
import type { PacketMember } from '../../../src/features/guild/records/GroupRedPacket';
import { TICKET } from '../../../src/features/guild/shop/investment';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import type { Row } from '../../../src/templates/rows';
import { DAY, MINUTE, now, today } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { followGuild, type Guild } from '../../game/Guild';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { policyOf } from './development';
import { membersOf, placeOf } from './members';

const PLACES = Array.from({ length: 50 }, (_, i) => i);
const SHARES = 10;
const ORDINARY = 0;
const GENEROUS = 5;
const WHOLE = 10_000;
const { OPRATE_JITUAN, OPRATE_JITUAN_GRAB_SUCCESS, OPRATE_JITUAN_SEND_SUCCESS } = OprateCode;

interface Packet {
  index: number;
  start_time: number;
  end_time: number;
  own_info: PacketMember;
  list: PacketMember[];
  reward: [item: number, count: number][];
  item_id: number;
  item_num: number;
  desc: string;
  type: number;
}

declare module '../../game/Guild' {
  interface GuildMemory {
    /** How many red packets there have been: each has its own number. */
    packets: number;
    /** The last day on which a member whom the server plays has sent one. */
    packetDay: number;
  }
}

/**
 * The result is a parsed copy: a change to it reaches the guild only when the packet is written
 * back as text.
 */
const packetAt = ({ data }: Guild, place: number) =>
  readObject(data.GetJiTuanRedPackeInfo(place)) as Packet | undefined;

const memberAt = ({ data }: Guild, place: number): PacketMember => ({
  guid: data.GetMemberGuid(place),
  name: data.GetMemberName(place),
  head: data.GetMemberHead(place),
});

const isPlayed = ({ guid }: PacketMember): boolean => !guid.startsWith('robot');

/** Splits an amount at random; everybody gets something. */
export function split(amount: number, shares = SHARES): number[] {
  // Weights run from 0.2 to just under 1.2, so no share is weighted six times as heavily as
  // another.
  const weights = Array.from({ length: shares }, () => 0.2 + Math.random());
  const sum = weights.reduce((a, b) => a + b);
  // One piece per share is set aside first and only the rest is weighted. With 100 in 10 shares,
  // 90 are spread, and a weight of a tenth of the sum gets 1 + 9 = 10. The amount must be at least
  // the number of shares for this to hold.
  const parts = weights.map((weight) => 1 + Math.floor(((amount - shares) * weight) / sum));
  // Rounding down leaves a few pieces over; the first share takes them, so the parts add up to the
  // amount exactly.
  parts[0] += amount - parts.reduce((a, b) => a + b);
  return parts;
}

function put(guild: Guild, sender: number, { content, desc }: Row<'tb_jt_use_red_packet'>): boolean {
  const { data, memory } = guild;
  const free = PLACES.find((place) => !data.GetJiTuanRedPackeInfo(place));
  if (free === undefined) return false;
  const [item, count] = content;
  // The policy adds ten-thousandths: with a value of 500, a packet of 1000 grows to 1050.
  const amount = Math.floor((count * (WHOLE + policyOf(guild, GENEROUS))) / WHOLE);
  // The number counts on when a place is used again, so a request for an old packet cannot hit the
  // one that has replaced it.
  memory.packets = (memory.packets ?? 0) + 1;
  const packet: Packet = {
    index: memory.packets,
    start_time: now(),
    end_time: now() + DAY,
    own_info: memberAt(guild, sender),
    list: [],
    reward: split(amount).map((part) => [item, part]),
    item_id: item,
    item_num: amount,
    desc,
    type: ORDINARY,
  };
  data.SetJiTuanRedPackeInfo(free, JSON.stringify(packet));
  return true;
}

on('jituan_send_red_envelope', (player, { id }) => {
  const { guild } = player;
  const kind = TemplateStore.getJt_use_red_packetTempById(id);
  // Room is checked before payment, as put would only return false when the player has already
  // paid.
  const hasRoom = guild && PLACES.some((place) => !guild.data.GetJiTuanRedPackeInfo(place));
  if (!guild || !kind || !hasRoom || !pay(player, kind.cost)) return;
  put(guild, placeOf(guild, `${player.id}`), kind);
  player.tell(OPRATE_JITUAN, OPRATE_JITUAN_SEND_SUCCESS);
});

/** Gives a player his share of a packet, if there is one for him. */
function grab(player: Player, guild: Guild, place: number, packet: Packet): number[] {
  const { data } = player;
  const member = placeOf(guild, `${player.id}`);
  const { award_number_times } = TemplateStore.getJt_configTempById(1)!;
  const isOrdinary = packet.type === ORDINARY;
  // A packet is closed to him when it has expired, is used up, has served him already or was sent
  // before he joined. The limit on grabs counts for ordinary packets alone.
  const isOver =
    packet.end_time < now() ||
    packet.list.length >= packet.reward.length ||
    packet.list.some(({ guid }) => guid === `${player.id}`) ||
    packet.start_time < guild.data.GetMemberJoinTime(member) ||
    (isOrdinary && data.GetJtGrabCount() >= award_number_times);
  if (isOver) return [];
  // The length of the list is the index of the next share: after three takers, the fourth gets
  // reward[3]. It must be read before the new taker is added.
  const share = packet.reward[packet.list.length];
  packet.list.push(memberAt(guild, member));
  guild.data.SetJiTuanRedPackeInfo(place, JSON.stringify(packet));
  if (isOrdinary) data.SetJtGrabCount(data.GetJtGrabCount() + 1);
  return share;
}

on('jituan_grab_red_envelope', (player, { index_str }) => {
  const { guild } = player;
  const wanted = readIds(index_str);
  if (!guild || wanted.length === 0) return;
  // Going through the places, not the wanted numbers, means that a number sent twice yields one
  // share. Shares are joined into one flat list: item, count, item, count.
  const rewards = PLACES.flatMap((place) => {
    const packet = packetAt(guild, place);
    return packet && wanted.includes(packet.index) ? grab(player, guild, place, packet) : [];
  });
  if (rewards.length === 0) return;
  give(player, rewards);
  player.tell(OPRATE_JITUAN, OPRATE_JITUAN_GRAB_SUCCESS, JSON.stringify(rewards));
});

everyDay(({ data }) => data.SetJtGrabCount(0));

// Members whom the server plays take a share now and then, and leave some of their own packets to the others.
const LEFT = 4;

function share(guild: Guild, members: readonly PacketMember[], place: number): void {
  const packet = packetAt(guild, place);
  if (!packet) return;
  const { list, reward, start_time, end_time, own_info } = packet;
  // Emptying the text is what makes the place free for a new packet.
  if (end_time < now()) {
    guild.data.SetJiTuanRedPackeInfo(place, '');
    return;
  }
  const most = reward.length - (isPlayed(own_info) ? 0 : LEFT);
  // One share falls due per full minute, takers so far included. For a packet of 10 shares from a
  // member played by the server, at most 6 are used up this way; after 4 minutes with 2 takers, 2
  // more are due. The result is negative when players were quicker, hence the floor of 0 below:
  // slice would count a negative end from the back.
  const due = Math.min(Math.floor((now() - start_time) / MINUTE), most) - list.length;
  const others = members
    .filter(({ guid }) => list.every((one) => one.guid !== guid))
    .slice(0, Math.max(due, 0));
  if (others.length === 0) return;
  // These members receive no goods; the longer list simply moves the next share on.
  packet.list = [...list, ...others];
  guild.data.SetJiTuanRedPackeInfo(place, JSON.stringify(packet));
}

followGuild((guild) => {
  const { data, memory } = guild;
  if (guild.players.size === 0) return;
  const mates = membersOf(guild).filter((place) => !isPlayed(memberAt(guild, place)));
  const day = today();
  if (memory.packetDay !== day && mates.length > 0) {
    memory.packetDay = day;
    const kinds = TemplateStore.data.tb_jt_use_red_packet;
    // The senders change from day to day: with 5 mates, day 12 picks those at 2 and 3. A single
    // mate sends both kinds. If all places are taken, the packet is dropped for that day.
    for (const i of [0, 1]) put(guild, mates[(day + i) % mates.length], kinds[i]);
  }
  const members = mates.map((place) => memberAt(guild, place));
  for (const place of PLACES) if (data.GetJiTuanRedPackeInfo(place)) share(guild, members, place);
});

// Where packets come from.

/** Whoever pays gets the best packet that his payment is worth: [item, count]. */
export function thankForPayment(player: Player, yuan: number): readonly number[] {
  // Relies on the rows standing in rising order of yuan, since the last one that fits is taken.
  // With rows at 10, 30 and 100, a payment of 50 gets the one at 30; a payment below the first row
  // gets nothing.
  const packet = TemplateStore.data.tb_jt_use_red_packet.filter((row) => row.yuan <= yuan).at(-1)?.cost ?? [];
  give(player, packet);
  return packet;
}

found((player, isGrown) => {
  if (!isGrown) return;
  const [coins, diamonds] = TemplateStore.data.tb_jt_use_red_packet;
  give(player, [...coins.cost, ...diamonds.cost, TICKET, 1]);
});
