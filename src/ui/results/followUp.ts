import { app } from '../../core/app';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { timer } from '../../engine/time/Timer';
import { MusicData } from '../../objects/company/MusicData';
import { TemplateStore } from '../../templates/TemplateStore';
import type { AnyPage } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { UIColor } from '../registry/UIColor';
import { isGuided } from '../root/gates';
import { putOffOffers } from './offers';

/** What the news tell of: a place in the awards, the best sale so far, a hit. */
const News = { TYPE_GTGZ: 0, TYPE_WJXW: 1, TYPE_SJ: 2 } as const;

/** The district from which on the city cares for records. */
const NEWS_DISTRICT = 2;
const SYS_PVE = 5;
const DISTRICT_NOTICE = 2;
const WARNING_DISTRICT = 3;
const BEFORE_BEST_SALE = 200;
/** How far the winner of the award show has come. */
const WINNER = 7;

/** Ends the chain where it is. */
const END = false;
type Step = () => Promise<typeof END | undefined>;

/** What may follow a recording, in this order: each page waits until the one before has closed. */
const steps = {
  checkLuZhiState: tellHit,
  checkMaxSale: tellBestSale,
  checkSaleRank: showRanking,
  checkJieQu: showCompanyLevel,
  checkAnalyze: showAnalysis,
  checkChuFa: chooseMarket,
  checkMD: offerStores,
} satisfies Record<string, Step>;

export type StepName = keyof typeof steps;

/** What the player reads of a new company level: nothing may cover that, or close it. */
let celebration: Promise<void> | undefined;

/** Goes through the steps from one of them on. */
export async function followFrom(first: StepName): Promise<void> {
  // The level may have come while the player still looked at his reward.
  await celebration;
  const names = Object.keys(steps) as StepName[];
  for (const name of names.slice(names.indexOf(first))) if ((await steps[name]()) === END) return;
}

const open = (...page: Parameters<typeof app.uiRoot.general.openAndWait>) =>
  app.uiRoot.general.openAndWait(...page);
const tell = (news: number, ...words: string[]) =>
  open(PageId.NEWS_PAGE, (page) =>
    page.setData(news, TextHelper.getPlayerName(app.player.GetName()), ...words),
  );

/** The first big seller is news, and everything that sells even better. */
async function tellHit() {
  if (app.player.GetJieQu() < NEWS_DISTRICT) return END;
  const record = app.musicMgr.getMusicRecordData();
  if (!record) return undefined;
  const { SALES_TYPE_DAMAI, SALES_TYPE_CHAOMAI } = MusicData;
  const isFirst = record.state === SALES_TYPE_DAMAI && app.localStorageMgr.getFirstDaMai() === 0;
  if (isFirst) app.localStorageMgr.setFirstDaMai(1);
  if (isFirst || record.state >= SALES_TYPE_CHAOMAI) await tell(News.TYPE_SJ, record.name, `${record.state}`);
  return undefined;
}

async function tellBestSale() {
  if (app.player.GetJieQu() < NEWS_DISTRICT) return END;
  const best = app.player.GetMaxMusicSaleId();
  const record = app.musicMgr.getMusicRecordData();
  if (!best || record?.cpTemp?.id !== best) return undefined;
  if (record.total_sale !== app.musicRecordMgr.GetMusicMaxSale(best - 1)) return undefined;
  await wait(BEFORE_BEST_SALE);
  await tell(News.TYPE_WJXW, `${record.total_sale}`);
  return undefined;
}

async function showRanking() {
  const { myRankInfo, otherRankInfo } = app.musicMgr;
  if (myRankInfo && otherRankInfo)
    await open(PageId.MUSIC_RANK, (page) => page.setData(myRankInfo, otherRankInfo));
  await open(PageId.SINGER_MAIN, (page) => page.gotoSaleRank());
  return undefined;
}

/** Tells of a new company level, once, and waits until the player has read of it, whoever asks. */
export async function showCompanyLevel(): Promise<undefined> {
  if (app.player.checkQiYeLv()) celebration = celebrate();
  await celebration;
}

/** With a new company level may come a new district. */
async function celebrate(): Promise<void> {
  putOffOffers();
  const isNewDistrict = app.player.checkJieQu();
  const district = app.player.GetJieQu();
  await open(PageId.QIYE_LEVEL_UP, (page) => page.setData(isNewDistrict));
  if (isNewDistrict) await open(PageId.NEWS_NOTICE_PAGE, (page) => page.setData(DISTRICT_NOTICE, district));
}

async function showAnalysis() {
  if (app.musicMgr.analyzeInfoArr.length) await open(PageId.MUSIC_FENXI);
  return undefined;
}

/** Once the player has chosen how a record comes to the market, that has his whole attention. */
async function chooseMarket() {
  const choice = app.musicMgr.getRecordOptData();
  if (!choice) return undefined;
  let asked: AnyPage | undefined;
  app.uiRoot.general.closeAll();
  await open(PageId.MUSIC_SELECT_MODE, (page) => {
    asked = page;
    page.setData(choice.name, choice.state);
  });
  return asked?.is_click ? END : undefined;
}

/** Tells of stores that could sell the new record, while the player still learns about them. */
async function offerStores() {
  if (!app.guideMgr.getSysopen(SYS_PVE)) return END;
  const level = app.player.GetCompanyLv();
  const settings = TemplateStore.getLz_configTempById(1);
  if (!settings || level < settings.mdjy_skip_open || level >= settings.mdjy_open) return END;
  const change = app.pveMgr.getChangeCpType(app.musicMgr.curRecordID);
  if (!change) return END;
  app.uiRoot.general.closeAll();
  await open(PageId.MUSIC_MD, (page) => page.setData(change));
  return undefined;
}

/** After an award has been picked. Whoever sells most may still lose on the way to it. */
export async function checkPJNews(): Promise<void> {
  await celebration;
  if (app.singerMgr.myRound === WINNER)
    await tell(News.TYPE_GTGZ, `${app.player.GetAppraisalFirstCount()}`, '1');
  await followFrom('checkJieQu');
}

/** Warns before the records that wait to be published take all the room there is. */
export function checkFX(): void {
  const { faxingMgr } = app;
  const go = () => void followFrom('checkMD');
  const isFull = !!faxingMgr && faxingMgr.record_kuList.length >= faxingMgr.faXingCount - 1;
  if (!isFull || app.player.GetJieQu() < WARNING_DISTRICT) {
    go();
    return;
  }
  const publish = HtmlUtil.addHtmlColor('前往市场部宣发唱片', UIColor.COLOR_ORANGE);
  const text = '当前市场部堆叠的待发行曲目即将达到上限，请记得先{0}再继续录制哦！~';
  app.uiRoot.general.closeAll();
  app.uiRoot.alert(
    StringUtil.substitute(text, publish),
    () => void app.uiRoot.general.open(PageId.FAXING_MAIN),
    '立即前往',
    null,
    true,
    go,
  );
}

/** The papers of the company, the weekly before the daily one. */
export async function checkQiyeNews(): Promise<void> {
  const { is_open, is_over } = app.guideMgr;
  if (is_open && (isGuided() || !is_over)) return;
  const report = app.player.GetQiYeRiBao();
  const papers = app.activityMgr;
  if (papers.ishaveWeekPaper()) await open(PageId.NEWSPAPER_WEEK);
  if (report && !papers.isLookDayPaper()) papers.ishaveDayPaper();
}

const waits = {};
const wait = (ms: number) =>
  new Promise<void>((resolve) => timer.once(ms, waits, () => resolve(), undefined, false));

/** The player leaves the game: no chain goes on. */
export function endFollowUps(): void {
  celebration = undefined;
  timer.clearAll(waits);
}
