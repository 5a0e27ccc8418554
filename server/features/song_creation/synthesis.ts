/*
 * Turns a stored record and some owned songs into a mix that is sung and then sold as a new
 * record. The mix lives as JSON in one field of the player's data: cphc_compound fills it,
 * cphc_record adds the singers and the stops of the wheel, and cphc_sale puts the result on a
 * shelf and empties the field. Each request checks how far the mix has come, so there is one at a
 * time and it is sung once. Once a day the count of mixes and the list of used songs start afresh.
 */
import { itemIds } from '../../../content/tables/ids';
import { saleSteps } from '../../../src/features/recording/rules/formulas';
import { neededGrade, STORED } from '../../../src/features/recording/rules/storedRecords';
import { abilityIn, abilityMarks, turnsOf } from '../../../src/features/song_creation/synthesizer/ability';
import {
  bonusOf,
  type ComposeInfo,
  composeRow,
  readCompose,
  suits,
  usedMaterials,
} from '../../../src/features/song_creation/synthesizer/synthesis';
import {
  baseSales,
  CELLS,
  gradeOf,
  MORE_TURNS,
  multiplierOf,
  Outcome,
  outcomesOf,
  salesOf,
  thingOf,
} from '../../../src/features/song_creation/synthesizer/wheel';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { GRASSROOTS } from '../../../src/objects/artists';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { DAY, HOUR, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { starOf, vipOf } from '../recording/company';
import { freeShelf } from '../recording/current';
import { ownsSong } from '../recording/ownSongs';
import { practise } from '../recording/result';
import { store, storedAt } from './storedRecords';

const { BM_TYPE_LYP: STUDIO } = PlayerData;
/**
 * Caps the grade that a new mix can promise: a record of grade 5 gets 6, not 7.
 */
const HIGHEST_GRADE = 6;
/** A mix can sell so many grades better than the record from which it is made. */
const RISE = 2;
const POOLS = 3;
const FIRST_POOL = 3;
const MOST = 255;

const keep = ({ data }: Player, info: ComposeInfo) => data.SetCphcInfo(JSON.stringify(info));
const songOf = (id: number) => TemplateStore.getChangpianTempById(id);
const scaleOf = ({ data }: Player) => TemplateStore.getLz2_guochangTempById(data.GetCompanyScale())!;

/** Whether a song can go into a place of the mix. */
function isMaterial(player: Player, song: number, genre: number, quality: number, stars: number): boolean {
  // A song without a row ends here, before its genre and quality are read.
  const row = songOf(song);
  if (!row || !ownsSong(player, song) || !suits(row, genre)) return false;
  // A song that went into a mix is barred until the daily reset empties this list.
  const isFresh = !usedMaterials(player.data.GetCphcUseMaterialId()).includes(song);
  return isFresh && row.quality >= quality && player.music.GetMusicStar(song - 1) >= stars;
}

/** The song that the mixer makes of a genre. */
const mixOf = (genre: number) =>
  TemplateStore.data.tb_changpian.find(({ compound, label }) => compound === 1 && label[0] === genre);

// All conditions come before the first change, and paying is the last of them, so a refused
// request costs neither the disk nor the record.
on('cphc_compound', (player, { record_index, material_list }) => {
  const { data } = player;
  const record = storedAt(player, record_index);
  const needs = record && composeRow(record);
  if (!needs || data.GetCphcInfo() || record.state < neededGrade(data.GetCphcCount())) return;
  // Without a VIP row the limit is 0 and nothing can be mixed. A free shelf is already demanded
  // here, although only the sale fills it.
  if (data.GetFHeChengCpCount() >= (vipOf(player)?.hcq_time ?? 0) || freeShelf(player) < 0) return;

  const { limit_quality, limit_stars } = needs;
  // The zeros of empty places stay in this list, because the position of a song picks its limits
  // of quality and stars. Only the list of songs drops them.
  const places = readIds(material_list);
  const songs = places.filter((song) => song !== 0);
  const [genre] = songOf(record.id)!.label;
  const fits = places.every(
    (song, i) => song === 0 || isMaterial(player, song, genre, limit_quality[i], limit_stars[i]),
  );
  // The first place must be filled, because its song decides the genre of the mix.
  const isValid = places.length === limit_quality.length && places[0] > 0 && fits;
  const mix = mixOf(songOf(places[0])?.label[0] ?? 0);
  // A song given twice makes the set smaller than the list: [5, 5, 0] has two songs but a set of
  // one.
  if (!isValid || new Set(songs).size < songs.length || !mix || !pay(player, [itemIds.disk, 1])) return;

  data.SetCphcRecordList(record_index, '');
  data.SetCphcCount(Math.min(data.GetCphcCount() + 1, MOST));
  data.SetFHeChengCpCount(data.GetFHeChengCpCount() + 1);
  data.SetCphcUseMaterialId(JSON.stringify([...usedMaterials(data.GetCphcUseMaterialId()), ...songs]));
  // The bonuses of all songs add up, and the record's grade is the floor: a record of grade 3
  // gives a mix between 3 and 5.
  keep(player, {
    id: mix.id,
    name: `${record.name}·混音`,
    gold_state: record.gold_state,
    force_add: songs.reduce((sum, song) => sum + bonusOf(song), 0),
    compound_info: [record.id, places[0]],
    min_state: record.state,
    max_state: Math.min(record.state + RISE, HIGHEST_GRADE),
    max_sale: record.total_sale,
    music_star: record.music_star,
  });
});

/** The cells on which the wheel stops. One brings more turns and one doubles everything, at most once each. */
function turnWheel(pool: number, turns: number): number[] {
  const cells = TemplateStore.getComposeTurn(pool)!;
  const stops: number[] = [];
  let left = turns;
  // A plain stop uses up one turn. The cell for more turns costs its own turn too, hence
  // MORE_TURNS - 1.
  while (left > 0) {
    const position = 1 + Math.floor(Math.random() * CELLS);
    const { type } = cells[position - 1];
    const isRare = type === Outcome.TWICE || type === Outcome.AGAIN;
    // Landing again on a rare cell that was already hit spins once more without using up a turn.
    if (isRare && stops.includes(position)) continue;
    stops.push(position);
    left += type === Outcome.AGAIN ? MORE_TURNS - 1 : -1;
  }
  return stops;
}

on('cphc_record', (player, { star_list }) => {
  const info = readCompose(player.data.GetCphcInfo());
  if (!info || info.star_list) return;
  const genres = songOf(info.id)!.compound_type;
  const ids = readIds(star_list);
  const others = ids.filter((id) => id !== GRASSROOTS);
  // A star who is not found drops out of this list, so the comparison of lengths below refuses the
  // whole line-up.
  const singers = ids.flatMap((id) => starOf(player, id) ?? []);
  if (singers.length !== genres.length || ids.length !== genres.length) return;
  // GRASSROOTS may fill several places; everybody else may sing in one only.
  if (new Set(others).size < others.length) return;

  // Singer i is measured in genre i, so the order of the line-up matters, and both lists must be
  // equally long by now.
  const ability = singers.reduce((sum, singer, i) => sum + abilityIn(singer, genres[i], info.force_add), 0);
  const scale = scaleOf(player);
  const [hunyin_count] = turnsOf(abilityMarks(info, scale.id), ability);
  // Grades up to 3 turn the first pool, grade 4 the second, and grade 5 or more the third.
  const hunyin_pool = Math.min(Math.max(info.min_state - FIRST_POOL + 1, 1), POOLS);
  const steps = saleSteps(scale.id, !!info.gold_state);
  const extension = TemplateStore.getBumen_buildTempById(player.data.GetBuildExtendLv(STUDIO - 1));
  // With a step of 1000 and a bonus of 20 the mix sells at least 1200, but if the record sold
  // 1300, that counts. The extension of the studio comes on top.
  const min_sale =
    Math.max(info.max_sale, Math.floor((steps[info.min_state - 1] * (100 + info.force_add)) / 100)) +
    (extension?.add_1 ?? 0);
  // The stops are drawn now and kept with the mix, so the sale reads the same ones instead of
  // turning the wheel again.
  const mixed = {
    ...info,
    star_list: ids,
    hunyin_count,
    hunyin_pool,
    hunyin_data: turnWheel(hunyin_pool, hunyin_count),
    min_sale,
  };
  // From here on max_state is the grade reached, no longer the highest one possible, and it never
  // lies below that of the record.
  const [grade] = gradeOf(steps, min_sale + salesOf(outcomesOf(mixed), baseSales(scale, info)));
  keep(player, { ...mixed, max_state: Math.max(grade, info.min_state) });
});

/** What a mix earns, as [item, count …]: points first. */
function earningsOf(player: Player, info: ComposeInfo, sales: number): number[] {
  const outcomes = outcomesOf(info);
  const scale = scaleOf(player);
  const multiplier = multiplierOf(outcomes);
  // A map keeps the order of insertion, which puts points first. Scale 2 and grade 4 give 10 + 5 *
  // 6 = 40 points; 1000 sales give 300 banknotes and 120 coins.
  const reward = new Map([
    [itemIds.points, 10 + 5 * (scale.id + info.max_state)],
    [itemIds.banknote, Math.round(0.3 * sales)],
    [itemIds.coin, Math.round(0.12 * sales)],
  ] as [number, number][]);
  for (const cell of outcomes) {
    // Cells that stand for no item add nothing here; the others are added to what the map already
    // has of their item.
    const [item, count] = thingOf(cell, scale, multiplier);
    if (item) reward.set(item, (reward.get(item) ?? 0) + count);
  }
  return [...reward].flat();
}

on('cphc_sale', (player, { type }) => {
  const { data } = player;
  const info = readCompose(data.GetCphcInfo());
  const shelf = freeShelf(player);
  // The shelf is checked again, since it may have been filled after the mixing.
  if (type !== 0 || !info?.star_list || shelf < 0) return;
  const { id, name, gold_state, compound_info, star_list, max_state: state, min_sale = 0 } = info;
  const sale = min_sale + salesOf(outcomesOf(info), baseSales(scaleOf(player), info));
  // Half the grade, rounded up and held within the table: grade 3 gives 2, grade 6 gives 3.
  const faxing_id = Math.min(Math.ceil(state / 2), TemplateStore.data.tb_faxing.length);
  const record = { name, id, faxing_id, state, sale, gold_state, star_list, compound_info };
  data.SetFaXingRecordBag(shelf, JSON.stringify({ ...record, events: [], icons: [], up_count: 0 }));
  data.SetCphcInfo('');
  count(player, 'mixing');

  const reward = earningsOf(player, info, sale);
  // The genre of the record's song gains the experience, not that of the mix. Grade 4 and quality
  // 3 give 5 * 7 = 35.
  const source = songOf(compound_info[0])!;
  const gener_exp = 5 * (state + source.quality);
  give(player, reward);
  practise(player, source.label[0], gener_exp);
  player.tell(
    OprateCode.OPRATE_CHANGPIAN_HECHENG,
    OprateCode.OPRATE_CHANGPIAN_HECHENG_SALE_SUCCESS,
    JSON.stringify({ reward, gener_exp, total_sale: sale }),
  );
});

everyDay((player) => {
  const { data } = player;
  data.SetFHeChengCpCount(0);
  data.SetCphcUseMaterialId('');
  // Records that can no longer be used leave their places here, so that their text does not stay
  // behind.
  for (let place = 0; place < STORED; place++)
    if (!storedAt(player, place)) data.SetCphcRecordList(place, '');
});

/** Songs and grades of records that a grown company could mix. */
const waiting = [
  [22, 3],
  [29, 4],
  [2, 5],
] as const;

// The three times lie 24, 23 and 22 hours ahead of now. A record of grade 3 takes the step at
// index 2, so a base of 1000 gives 1200 sales.
found((player, isGrown) => {
  if (!isGrown) return;
  const steps = scaleOf(player).record_base_sale;
  waiting.forEach(([id, state], i) => {
    store(player, i, {
      time: now() + DAY - HOUR * i,
      id,
      name: songOf(id)!.name,
      state,
      gold_state: 0,
      total_sale: Math.round(1.2 * steps[state - 1]),
      music_star: player.music.GetMusicStar(id - 1) || 1,
    });
  });
});
