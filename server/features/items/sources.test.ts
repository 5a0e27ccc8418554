/*
 * Checks what the tables promise about items against what the game can give. Each way of getting
 * an item has a list in sources, gathered from the tables and from what the server gives by rule;
 * the helpers turn rows into plain item ids for it. The first test then looks up each item under
 * each way that it names. The second asks that no box comes without a description of its contents.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { albumWays } from '../../../content/tables/items/tb_tujing';
import { boxContents } from '../../../src/features/items/boxes/boxContents';
import { isBox } from '../../../src/features/items/isBox';
import { Pool } from '../../../src/features/recruitment/rules/costs';
import { artistsOf } from '../../../src/features/recruitment/rules/pools';
import { TemplateStore } from '../../game/tables';
import { contractGoods } from '../recruitment/contracts';
import { assortments } from './shops';

const { data } = TemplateStore;
/**
 * The item type that signed looks for. An item of this type counts twice, as itself and as the
 * artist at the same distance from itemIds.artist: the seventh above artistContract also stands
 * for the seventh above artist.
 */
const PART = 3;
type Rows = readonly object[];

/** What columns of tables bring: lists of [item, count …]. */
const from = (rows: Rows, ...columns: string[]): number[] =>
  rows.flatMap((row) =>
    columns.flatMap((column) => {
      // The cast lets a column be named by a string. A hole among the rows or a column that a row
      // lacks counts as an empty list, so a misspelt column gives no error but shows up as missing
      // items.
      const list: readonly number[] = (row as Record<string, readonly number[]>)?.[column] ?? [];
      // Items stand at the even places and counts at the odd ones: [101, 5, 102, 1] gives 101 and
      // 102.
      return list.filter((_, i) => i % 2 === 0);
    }),
  );
/** The same of lists that hold nothing but items. */
const among = (rows: Rows, ...columns: string[]): number[] =>
  rows.flatMap((row) =>
    columns.flatMap((column) => (row as Record<string, readonly number[]>)?.[column] ?? []),
  );
/**
 * Turns ids of rows into ids of items: row 3 with a base of 1000 is item 1003.
 */
const cards = (rows: readonly { id: number }[], base: number) => rows.map(({ id }) => base + id);

/** A box is as good as what comes out of it. */
function opened(items: readonly number[]): number[] {
  // Ids without a row in the item table fall out here, though they stay in the result, which
  // begins with the items as given.
  const boxes = items.flatMap((id) => TemplateStore.getItemTempById(id) ?? []);
  // Ids of drops count from 1 and places in the table from 0. This relies on the rows lying in the
  // order of their ids without gaps.
  const drops = boxes.flatMap(({ id_drops }) => id_drops.map((id) => data.tb_drop[id - 1].round));
  // A round is made of groups of three with the item first, so places 0, 3, 6 and so on are taken.
  // Boxes are opened one level deep: what lies in a box inside a box isn't added.
  return [...items, ...drops.flatMap((round) => round.filter((_, i) => i % 3 === 0))];
}

/** Parts of a contract bring the artist. */
const signed = (items: readonly number[]): number[] =>
  items.flatMap((id) =>
    TemplateStore.getItemTempById(id)?.type === PART
      ? [id, id - itemIds.artistContract + itemIds.artist]
      : [id],
  );

const drawable = artistsOf(Pool.BASIC, 0, data);
/**
 * Songs whose compound is filled are left out, so way 13 doesn't vouch for their records.
 */
const songs = data.tb_changpian.filter(({ compound }) => !compound);
const { points, banknote, coin, recordTicket, diamond } = itemIds;

/** What each way of `tb_tujing` can bring. Where a rule of the server gives something itself, it stands here. */
const sources: Readonly<Record<number, readonly number[]>> = {
  1: [diamond, ...from(data.tb_jt_use_red_packet, 'cost')],
  2: signed(
    opened([
      ...assortments.flatMap(([, items]) => [...items]),
      ...contractGoods,
      ...from([...data.tb_activity_shop_prop, ...data.tb_cloth_shop, ...data.tb_cloth_shop1], 'prop'),
      ...from(data.tb_jt_shop, 'item'),
    ]),
  ),
  3: from([...data.tb_daily_task, ...data.tb_activity_award], 'award'),
  4: from(data.tb_shouchong, 'award1', 'award2', 'award3'),
  6: from(data.tb_daily_task, 'award'),
  11: [
    ...cards(drawable, itemIds.artist),
    ...cards(drawable, itemIds.artistContract),
    ...from(data.tb_time_box, 'reward'),
    37,
  ],
  13: [points, banknote, coin, recordTicket, ...cards(songs, itemIds.record)],
  14: from(data.tb_faxing, 'reward_dj', 'reward_gj'),
  16: [...from(data.tb_mdjy_award, 'box_reward', 'boss_reward_1'), 743],
  17: [
    ...from(data.tb_Announcement_task, 'award'),
    ...among(data.tb_Announcement_influence, 'award_quality4', 'award_quality5', 'award_quality6'),
    ...from(data.tb_tgbox_award, 'award1', 'award2', 'award3'),
  ],
  18: [
    ...from([...data.tb_musci_box, ...data.tb_music_mendian], 'award'),
    ...among(data.tb_musci_box, 'pieces'),
  ],
  19: from(data.tb_tour_show, 'daoju_award1', 'daoju_award2', 'show_award'),
  20: from(data.tb_allstar_draft_rank, 'daily_award'),
  21: from(data.tb_normal_business, 'keep_award'),
  22: from(data.tb_box_award, 'award'),
  25: signed(from(data.tb_starlight, 'award', 'stage_award')),
  28: [itemIds.friendship],
  29: from([...data.tb_artist_recovery, ...data.tb_equip_recovery], 'recovery'),
  30: from(data.tb_jt_shop, 'item'),
  31: from(data.tb_jt_investment, 'award'),
  32: from(data.tb_jt_pve, 'target_reward'),
  34: cards(data.tb_jt_material, itemIds.food - 1),
  42: from(data.tb_business, 'award'),
  43: [
    ...from([...data.tb_changpian, ...data.tb_gqcz_box], 'pos_info'),
    ...from(data.tb_gqcz_box, 'award'),
    ...from(data.tb_designer, 'reward'),
    ...data.tb_designer.flatMap(({ changpian_show }) => changpian_show.map((id) => itemIds.record + id)),
  ],
  45: [points],
  46: [
    ...cards(
      data.tb_daoshi.filter(({ special_daoshi }) => special_daoshi === 1),
      itemIds.tutor,
    ),
    ...from(data.tb_daoshi, 'change'),
  ],
  54: from(data.tb_tjp_map, 'extra_reward'),
  55: from(data.tb_trip_base, 'reward', 'award1'),
  56: [itemIds.carCoin],
  63: from(data.tb_qr_qrrw, 'reward'),
  66: [...cards(data.tb_staff, itemIds.staff), ...from(data.tb_lt_reward, 'reward')],
  69: data.tb_rank.flatMap(({ car_shop1, car_shop2, car_shop3, car_shop4 }) =>
    [car_shop1, car_shop2, car_shop3, car_shop4].map(([item]) => item),
  ),
  83: [itemIds.wishedContract, ...from(data.tb_zdzmlb, 'reward')],
  84: from(data.tb_hy_djlb, 'reward'),
  85: [36, ...from(data.tb_hy_dj, 'award')],
  86: from([...data.tb_hx_rank, ...data.tb_js_rank], 'award'),
  89: [itemIds.stockCapital, itemIds.envelope, itemIds.fineEnvelope, itemIds.envelopeKey],
};

/** Stand for whole kinds of items: one of each is enough. */
const kinds: Readonly<Record<number, number>> = {
  5532: itemIds.equipment + 4,
  5533: itemIds.collection + 17,
};

// A way that sources doesn't list counts as wrong too, because the lookup then gives undefined and
// its negation is true. A new way in the item table therefore needs an entry above before this
// passes.
test('every way to get something that players are told of brings it', () => {
  const wrong = data.tb_item.flatMap((item) =>
    (item?.come ?? [])
      .filter((way) => way > 0 && way < albumWays && !sources[way]?.includes(kinds[item.id] ?? item.id))
      .map((way) => `${item.id} ${item.name}: ${TemplateStore.getTujingTempById(way)?.name}`),
  );
  // Comparing with an empty list makes a failure print all the wrong pairs of item and way at
  // once.
  expect(wrong).toEqual([]);
});

test('every box tells before it is opened what is in it', () => {
  // Holes in the table are dropped before isBox sees them.
  const boxes = data.tb_item.filter((item) => item && isBox(item));
  // Names are compared instead of a count, so a failure tells which boxes have no contents to
  // show.
  expect(boxes.filter((box) => boxContents(box).length === 0).map(({ name }) => name)).toEqual([]);
});
