/*
 * Answers the requests a player makes about things in the bag: using an item, opening a box with a
 * choice, and putting artists or tutors together from parts. The handlers look up the template
 * row, test every condition, and take payment last, because a successful pay is followed at once
 * by the goods. Using an item branches by its row into composing, granting a title, or opening it,
 * where contentOf adds up fixed contents and random draws. A new company also gets its first stock
 * here.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import type { Row } from '../../../src/templates/rows';
import { hasArtist, welcomeArtist } from '../../game/artists';
import { DAY, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { found } from '../../game/found';
import { give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { addTitle } from '../profile/titles';
import { tutorOf } from '../tutors/tutors';
import { incomeOf } from './purchases';

/** A chest that is offered for a short time. */
const OFFER = 6507;
const ITEM_TYPE_CHOICE = 18;
const ITEM_TYPE_TITLE = 33;
const [ITEM_TYPE_EQUIP_BOX, ITEM_TYPE_COLLECTION_BOX] = [30, 31];
/** Types that end on a page of their own. */
const chosen: readonly number[] = [ITEM_TYPE_CHOICE, ITEM_TYPE_EQUIP_BOX, ITEM_TYPE_COLLECTION_BOX];
/** They bring what the company earns in so many hours. */
const incomes: readonly number[] = [617, 618, 619];
const { OPRATE_ITEM, OPRATE_RECYCLE } = OprateCode;

// A new company has what its first day takes, a grown one some of everything that a bag can hold.
found((player, isGrown) => {
  give(player, TemplateStore.getInitTempById(1)?.item ?? []);
  if (!isGrown) return;
  const { ITEM_TYPE_CAILIAO, ITEM_TYPE_ITEM, ITEM_TYPE_RANDOM, ITEM_TYPE_RECORD_PART } = ItemData;
  const bagged = [ITEM_TYPE_CAILIAO, ITEM_TYPE_ITEM, ITEM_TYPE_RANDOM, ITEM_TYPE_RECORD_PART];
  const kept = [...bagged, ...chosen, ITEM_TYPE_TITLE];
  // Rows with a cost or a show flag are left out. The amounts leave something to try: material 617
  // comes 200 + 17 = 217 times, and a part with compose_need 10 comes 3 + 20 = 23 times, enough to
  // compose twice.
  for (const { id, type, compose_need, cost, show } of TemplateStore.data.tb_item.filter(Boolean))
    if (kept.includes(type) && cost.length === 0 && !show)
      give(player, [id, type === ITEM_TYPE_CAILIAO ? 200 + (id % 300) : 3 + 2 * compose_need]);
  // One of the special offers runs.
  give(player, [OFFER, 1]);
  // The search relies on a bag filled without gaps, since it stops at the first place whose entry
  // is not above 0. The chest has to be given first, or there would be no place to put an end time
  // on.
  const { items } = player;
  for (let place = 0; items.GetEntry(place) > 0; place++)
    if (items.GetEntry(place) === OFFER) items.SetFailTime(place, now() + DAY);
});

/** What comes out of an item that is used so many times. */
function contentOf(
  { data }: Player,
  { id, pos, box_drop, id_drops }: Row<'tb_item'>,
  count: number,
): number[] {
  // These items return early, so their box_drop and id_drops are not read. With pos 2 and three
  // items used, the income is asked for 6.
  if (incomes.includes(id)) return [itemIds.banknote, incomeOf(data, count * pos)];
  // Keyed by item, so that fixed and drawn amounts of the same thing become one entry. A box_drop
  // of [5, 2, 5, 1] opened three times adds 6 and then 3, which comes out as [5, 9].
  const content = new Map<number, number>();
  const add = (item: number, amount: number) => content.set(item, (content.get(item) ?? 0) + amount);
  for (let i = 0; i + 1 < box_drop.length; i += 2) add(box_drop[i], box_drop[i + 1] * count);
  // Fixed contents can be multiplied, but chance cannot: ten chests make ten separate draws from
  // each of their drops.
  for (let time = 0; time < count; time++) for (const drop of id_drops) add(...draw(drop));
  return [...content].flat();
}

/** One of the entries [item, count, weight …] of a drop. */
function draw(drop: number): [item: number, count: number] {
  // A weighted draw: a random number below the sum of the weights is lowered by one weight after
  // another until it falls below zero. With weights 10, 30 and 60 and a number of 35, the first
  // leaves 25 and the second -5, so the second entry is drawn. The loop stops short of the last
  // entry, which takes whatever remains.
  const round: number[] = TemplateStore.getDropTempById(drop)?.round ?? [];
  let chance = Math.random() * round.reduce((sum, weight, i) => (i % 3 === 2 ? sum + weight : sum), 0);
  let place = 0;
  for (; place + 3 < round.length; place += 3) {
    chance -= round[place + 2];
    if (chance < 0) break;
  }
  return [round[place], round[place + 1]];
}

/** Makes something of parts: another item, or an artist. */
function compose(player: Player, { id, type, pos, compose_need }: Row<'tb_item'>, count: number): void {
  // Only whole sets are used up. Of 25 parts with a need of 10, two sets are paid, and 5 parts
  // stay in the bag.
  const times = Math.floor(count / compose_need);
  // For an item, pos is the id of what is made; otherwise it is the artist's number, which is
  // shifted into the range of item ids.
  const made = type === ItemData.ITEM_TYPE_ITEM ? pos : itemIds.artist + pos;
  if (times > 0 && pay(player, [id, compose_need], times)) reward(player, [made, times]);
  else refuse(player, 'COUNT_ERROR');
}

/** Titles that end last longer with each item, all others come once. */
function certify(player: Player, { id, pos }: Row<'tb_item'>, count: number): void {
  // A title that ends takes all the items: three are paid and 90 is passed on as its duration. Any
  // other title costs a single item, however many were asked for.
  const ends = TemplateStore.getRole_chenghaoTempById(pos)?.time_type === 1;
  if (pay(player, [id, ends ? count : 1])) addTitle(player, pos, 30 * count);
  else refuse(player, 'COUNT_ERROR');
}

/**
 * The reason completes the name of an OprateCode member, so a further reason needs a member of
 * that name.
 */
function refuse(player: Player, reason: 'COUNT_ERROR' | 'USE_NOT_FUNCTION'): void {
  player.tell(OPRATE_ITEM, OprateCode[`OPRATE_ITEM_${reason}`]);
}

/** Whether a chest that is offered for a short time lies in the bag no more. */
function hasEnded({ items }: Player, { id }: Row<'tb_item'>): boolean {
  // The first matching place decides, and a chest is still open in the very second of its end.
  for (let place = 0; place < ItemData.MAX_BAG_SIZE_1; place++)
    if (items.GetEntry(place) === id) return items.GetFailTime(place) < now();
  return true;
}

on('item_opt', (player, { opt_type, entry, count: times }) => {
  // An unknown item, another operation or a count below one gets no answer at all, unlike the
  // refusals below.
  const row = TemplateStore.getItemTempById(entry);
  if (opt_type !== ItemData.ITEM_OPT_USE || !row || times < 1) return;
  // The order of the branches matters. Parts are composed whatever their use flag says, and titles
  // are paid for inside certify, so neither may reach the general payment further down. An end
  // time is looked at only for items that have a cost.
  if (row.compose === 1) compose(player, row, times);
  else if (row.use !== 1 || row.open_window || chosen.includes(row.type)) refuse(player, 'USE_NOT_FUNCTION');
  else if (row.type === ITEM_TYPE_TITLE) certify(player, row, times);
  else if (row.cost.length > 0 && hasEnded(player, row)) refuse(player, 'USE_NOT_FUNCTION');
  else if (pay(player, [entry, 1, ...row.cost], times)) {
    // Counted only after payment, so refused attempts do not add to the deed.
    count(player, 'using', times);
    reward(player, contentOf(player, row, times));
  } else refuse(player, 'COUNT_ERROR');
});

on('open_select_box', (player, { item_id, item_count, select_id }) => {
  const row = TemplateStore.getItemTempById(item_id);
  // Choices count from 1 and lie in pairs: select_id 2 reads positions 2 and 3. A choice of 0 or
  // one past the end yields an empty slice, and the request is dropped before anything is paid.
  const [item, amount] = row?.box_drop.slice(2 * select_id - 2, 2 * select_id) ?? [];
  if (row?.type !== ITEM_TYPE_CHOICE || !item || item_count < 1) return;
  if (!pay(player, [item_id, 1], item_count)) {
    refuse(player, 'COUNT_ERROR');
    return;
  }
  const list = [item, amount * item_count];
  give(player, list);
  player.tell(OPRATE_ITEM, OprateCode.OPRATE_ITEM_SELECT_BOX_SUCCESS, JSON.stringify(list));
});

/** The piece that a box of its quality becomes, by what the player has chosen of it; 0 for none. */
function chosenPiece({ type, quality }: Row<'tb_item'>, first: number, second: number): number {
  // The two choices mean different columns: special_need and pos for equipment, pos and tips for a
  // collection piece. The quality comes from the box itself, not from the request.
  const { tb_equip, tb_daoshi_cangpin } = TemplateStore.data;
  if (type === ITEM_TYPE_EQUIP_BOX) {
    const isIt = ({ equip_quality, special_need, pos }: Row<'tb_equip'>) =>
      equip_quality === quality && special_need === first && pos === second;
    return tb_equip.find(isIt)?.equip_id ?? 0;
  }
  const isIt = ({ star_level, pos, tips }: Row<'tb_daoshi_cangpin'>) =>
    star_level === quality && pos === first && tips === second;
  return (type === ITEM_TYPE_COLLECTION_BOX && tb_daoshi_cangpin.find(isIt)?.tem_number) || 0;
}

on('choose_box', (player, { item_id, item_count, type1, type2 }) => {
  const row = TemplateStore.getItemTempById(item_id);
  const piece = row && chosenPiece(row, type1, type2);
  // A missing row and a piece of 0 both stop here before the box is paid. Boxes are turned in one
  // at a time; a larger count is ignored.
  if (piece && item_count === 1 && pay(player, [item_id, 1])) reward(player, [piece, 1]);
});

on('star_compound', (player, { star_id }) => {
  const artist = TemplateStore.getArtistTempById(star_id);
  const isNew = artist && !hasArtist(player, star_id);
  // An artist who is already in the company is turned away before the payment, so no contracts are
  // lost.
  if (!isNew || !pay(player, [artist.contract, artist.syn_num])) return;
  welcomeArtist(player, star_id);
  const card = JSON.stringify([itemIds.artist + star_id, 1]);
  player.tell(OPRATE_RECYCLE, OprateCode.OPRATE_RECYCLE_STAR_COMPOUND_SUCCESS, card);
});

on('tutor_synthesis', (player, { id }) => {
  const tutor = TemplateStore.getDaoshiTempById(id);
  // Payment stands last in the condition, so the parts are taken only for a known tutor whom the
  // player does not have yet.
  if (tutor && !tutorOf(player, id) && pay(player, [tutor.fragment_id, tutor.compose]))
    reward(player, [itemIds.tutor + id, 1]);
});
