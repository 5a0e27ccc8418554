import { ClientData } from '../../../src/core/platform/ClientData';
import { readObject } from '../../../src/core/readJson';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { DAY, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { type Book, newBook } from './books';

const { BIT_IS_SEE_QIYE_RIBAO, BIT_IS_SEE_QIYE_ZHOUBAO } = PlayerData;
const [READ, CHOOSE] = [0, 1];
/** What a company that has come far earns in a day. */
const COINS = 120_000;

/** What a book has to tell, with how far the company has come since it was opened. */
const figuresOf = ({ data }: Player, { banknotes, coins, income, force, record }: Book) => ({
  chaopiao: Math.floor(banknotes),
  yinyuebi: Math.floor(coins),
  xiaoyi_min: Math.floor(60 * income),
  xiaoyi_max: Math.floor(60 * data.GetBanknoteBenefit()),
  force_min: force,
  force_max: data.GetForce(),
  record,
});

function printDay(player: Player, book: Book): void {
  const { data } = player;
  const report = { ...figuresOf(player, book), rank: data.GetTodayRank(), prize: data.GetTodayPrize() };
  data.SetQiYeRiBao(JSON.stringify(report));
  data.SetPlayerBit(BIT_IS_SEE_QIYE_RIBAO, false);
}

function printWeek(player: Player, book: Book): void {
  const { data } = player;
  const [rank_1, rank_2, rank_3] = book.places;
  const report = { ...figuresOf(player, book), rank_1, rank_2, rank_3, is_query: false };
  data.SetQiYeZhouBao(JSON.stringify(report));
  data.SetPlayerBit(BIT_IS_SEE_QIYE_ZHOUBAO, false);
  data.SetWeekTaskType(0);
  data.SetWeekTaskCount(0);
}

/** The books of a company that was there before anybody kept them. */
function history(player: Player): Book[] {
  const { data, music, clientData } = player;
  clientData.SetBit(ClientData.CLIENTDATA_COMMON_BIT_0, ClientData.WEEK_PAPER, true);
  const [income, force, sale] = [data.GetBanknoteBenefit(), data.GetForce(), data.GetHistoryMaxSale()];
  const best = TemplateStore.data.tb_changpian.find(({ id }) => music.GetMusicMaxSale(id - 1) === sale);
  data.SetTodayRank(2);
  data.SetTodayPrize(1);
  return [1, 6].map((days) => ({
    banknotes: days * 24 * 60 * income,
    coins: days * COINS,
    income,
    force,
    record: best && { name: best.name, sale },
    places: [days > 1 ? 1 : 0, days > 1 ? 2 : 0, 0],
  }));
}

// Each day has its paper, and each Monday one about the week before. The first day of a company has none yet.
everyDay((player, isNewWeek) => {
  const { data, memory } = player;
  const isOld = now() - data.GetRegTime() > DAY;
  const [day, week] = memory.books ?? (isOld ? history(player) : []);
  if (day && week) {
    const place = data.GetTodayRank() - 1;
    if (place in week.places) week.places[place]++;
    printDay(player, day);
    if (isNewWeek) printWeek(player, week);
  }
  data.SetTodayRank(0);
  data.SetTodayPrize(0);
  memory.books = [newBook(player), week && !isNewWeek ? week : newBook(player)];
});

on('qiye_zhoubao', (player, { op_type, task_type }) => {
  const { data } = player;
  const report = readObject(data.GetQiYeZhouBao());
  if (!report) return;
  if (op_type === READ) {
    data.SetPlayerBit(BIT_IS_SEE_QIYE_ZHOUBAO, true);
    data.SetQiYeZhouBao(JSON.stringify({ ...report, is_query: true }));
  } else if (op_type === CHOOSE && data.GetWeekTaskType() === 0 && TemplateStore.getZmbTempById(task_type)) {
    data.SetWeekTaskType(task_type);
    data.SetWeekTaskCount(0);
  }
});

/** The player has put today's paper away. */
export const readDayPaper = ({ data }: Player): void => data.SetPlayerBit(BIT_IS_SEE_QIYE_RIBAO, true);
