import { app } from '../../core/base/app';
import { SoundMgr } from '../../core/base/assets/SoundMgr';
import { timer } from '../../engine/time/Timer';
import type { MessageRecord } from '../../net/protocol/codec';
import { type OprateName, oprateName } from '../../net/protocol/OprateCode';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../registry/PageId';
import { clearItem } from './clearItem';
import { celebrateLevel, checkFX, checkPJNews, checkQiyeNews, endFollowUps, followFrom } from './followUp';
import { neighbour } from './neighbours';
import { makeOffers, pushXianShiGift } from './offers';
import { readPairs, readPayload } from './payload';
import { showGetPhoto } from './photos';

declare module '../../core/base/app' {
  interface AppServices {
    operationResults: OperationResults;
  }
}

const GUID_CREAT = 1;
/** A card that shows its artist as somebody whom the player knows, if there is none of it. */
const ARTIST_BEAD = 12;
/** Points of the district, which a recording brings without a word. */
const ITEM_TUI_GUANG = 5;
const UPDATA_HOT = 'updata_hot';
/** Where money flies from that no page shows. */
const MIDDLE = [322, 640] as const;
/** The coins need this long from a worker to the money bar. */
const COINS_FLY = 1500;

type Reaction = (this: OperationResults, payload: any, text: string) => void;

const tip = (text: string) => () => app.uiRoot.topUnder.showTip(text);

/** What happens after operations that concern no single page. Payloads are read before, and may be anything. */
const reactions: Partial<Record<OprateName, Reaction>> = {
  OPRATE_ZHUXIAN_SUCCESS(list) {
    timer.once(100, this, rewardQuest, [readPairs(list)], false);
    timer.once(400, this, makeOffers);
  },
  OPRATE_ITEM_USE_SUCCESS: (list) => clearItem(readPairs(list)),
  OPRATE_HUODONG_FIRST_CHARGE_SUCCESS: (list) => clearItem(readPairs(list)),
  OPRATE_PJ_AWARD: ({ reward, dog_reward }) =>
    showWithoutMoney(readPairs(reward), () => void checkPJNews(), readPairs(dog_reward)),
  OPRATE_STAR_NEW_ADD_SUCCESS: (pair) => showNewArtist(readPairs(pair)),
  OPRATE_STAR_PHONE: (_, talk) => neighbour('guideMgr').setTelephone(talk),
  OPRATE_RECORD_RESULT: showRecording,
  OPRATE_CHAT_SHUTUP: tip('您已被禁言！'),
  OPRATE_YG_WELFARE: ({ id, reward }) => payWorker(id, readPairs(reward)),
  OPRATE_GM_HINT: (_, text) => app.uiRoot.topUnder.showTip(`服务端返回：${text}`),
  OPRATE_PLAYER_JIEQU_LEVEL() {
    timer.once(500, this, celebrateLevel, undefined, false);
  },
  OPRATE_BUSINESS_NORMAL_SUCCESS: showPerformance,
  OPRATE_BUSINESS_NOT_POS: tip('空闲演出位置不足，请确定后重试！'),
  OPRATE_BUSINESS_NORMAL_ERROR_OWNGUID() {
    app.uiRoot.topUnder.showTip('场馆信息发生改变，请确认后重试！');
    leaveVenues();
  },
  OPRATE_BUSINESS_NOT_FIND_TARGET: tip('当前上阵艺人能力低，找不到对手！'),
  OPRATE_ACT_PUSH_SUCCESS() {
    timer.once(500, this, pushXianShiGift);
  },
  OPRATE_SOCIAL_OTHER_FRIEND_MAX: tip('对方好友数量已达上限！'),
  OPRATE_PVE_GONGLUE_RESULT: (result) => void showGetPhoto(result),
};

/** Answers to the results of operations that no page waits for, and shows what follows from them. */
export class OperationResults {
  onOptHandler(opcode: number, result: MessageRecord<'operation_failed'>): void {
    const { type, reason, data } = result;
    const name = oprateName(type, reason);
    // A trip without photos concerns nobody.
    if (name === 'OPRATE_PVE_GONGLUE_RESULT' && !data) return;
    if (name) reactions[name]?.call(this, readPayload(data), data);
    neighbour('starMgr').onOptHandler(opcode, result);
  }

  clearItem(list: readonly number[]): void {
    clearItem(list);
  }

  /** Celebrates a new company level, if there is one, and goes on with what may follow it; or does only that. */
  checkJieQu(goesOn = true): void {
    if (goesOn) void followFrom('checkJieQu');
    else void celebrateLevel();
  }

  checkQiyeNews(): void {
    void checkQiyeNews();
  }

  /** Warns of records that wait to be published, and goes on as after a recording. */
  checkFX(): void {
    checkFX();
  }

  pushXianShiGift(): void {
    pushXianShiGift();
  }

  dispose(): void {
    timer.clearAll(this);
    endFollowUps();
  }
}

/** A guide must not be covered. */
function rewardQuest(list: readonly number[]): void {
  const { topUnder } = app.uiRoot;
  if (neighbour('guideMgr').guid_id > 0) topUnder.flyIcon(list);
  else topUnder.showReward(list);
}

/** The money flies at once, the rest is shown. */
function showWithoutMoney(
  list: readonly number[],
  done: () => void,
  extra: readonly number[],
  fansBefore = 0,
  fansAdded = 0,
): void {
  app.uiRoot.topUnder.showReward(list, null, true, done, false, 0, ...MIDDLE, extra, fansBefore, fansAdded);
}

function showNewArtist(pair: readonly number[]): void {
  const [card, count] = pair;
  const item = TemplateStore.getItemTempById(card);
  if (neighbour('guideMgr').guid_id !== GUID_CREAT || !item) {
    clearItem(pair);
    return;
  }
  const isNew = item.type !== ARTIST_BEAD || count > 0;
  app.uiRoot.general.open(PageId.SELECT_RESULT_STAR, (page) => page.setData(item.pos, isNew));
}

function showRecording(payload: Record<string, any>): void {
  const { sale, reward, fskh_old = 0, fskh_add = 0, listed_val, listed_diff, dog_reward } = payload;
  neighbour('musicMgr').checkSaleRank(sale);
  if (listed_val && listed_diff)
    Object.assign(neighbour('zhengjiaohuiMgr'), { val: listed_val, diff: listed_diff });
  const pairs = readPairs(reward);
  const shown = pairs.filter((_, i) => pairs[i - (i % 2)] !== ITEM_TUI_GUANG);
  const next = () => void followFrom('checkLuZhiState');
  showWithoutMoney(shown, next, readPairs(dog_reward), fskh_old, fskh_add);
}

/** The reward of somebody of the staff flies from where he stands. */
function payWorker(staff: number, reward: readonly number[]): void {
  const worker = neighbour('gameMgr').getWorker(staff);
  if (!worker || reward.length === 0) return;
  (worker.avatar as { setFlyStr?(text: string): void } | undefined)?.setFlyStr?.(`+${reward[1]}`);
  worker.eventID = 0;
  const { camera } = neighbour('mainScene');
  const x = camera.getScenePxByCellX(worker.pos.x) * app.sceneScale;
  const y = camera.getScenePxByCellY(worker.pos.y) * app.sceneScale - app.top_offsetY;
  const main = app.uiRoot.HUD.getPage(PageId.HUD_PAGE);
  if (main) main.delayDollarTime = COINS_FLY;
  app.uiRoot.topUnder.showReward(reward, null, false, null, false, 0, x, y);
  app.soundMgr.playSound(SoundMgr.SOUND_4);
}

/** A show in a venue that nobody held, or against whoever did. */
function showPerformance(battle: Record<string, any>): void {
  const { general, topUnder } = app.uiRoot;
  if (battle.empty) {
    topUnder.showReward(readPairs(battle.award), null, false);
    neighbour('pvpMgr').sendHandel(UPDATA_HOT);
  } else {
    const behind = general.getPage(PageId.SHANGYEYANCHU_MAIN_PAGE)?.view;
    const fill = (page: any) => page.setData(battle, 0, false);
    general.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, fill, null, behind);
  }
  leaveVenues();
}

function leaveVenues(): void {
  for (const page of [
    PageId.SHANGYEYANCHU_ZD_PAGE,
    PageId.SHANGYEYANCHU_MY_VENUE,
    PageId.SHANGYEYANCHU_QUICK,
  ])
    app.uiRoot.general.close(page);
}
