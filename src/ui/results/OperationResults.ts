import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { timer } from '../../engine/time/Timer';
import type { MessageRecord } from '../../net/protocol/codec';
import { OperationResult, readPairs } from '../../net/protocol/OperationResult';
import type { OprateName } from '../../net/protocol/OprateCode';
import { ItemData } from '../../objects/player/ItemData';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../registry/PageId';
import { isGuided } from '../root/gates';
import { clearItem } from './clearItem';
import { checkFX, checkPJNews, checkQiyeNews, endFollowUps, followFrom, showCompanyLevel } from './followUp';
import { endOffers, makeOffers, pushXianShiGift } from './offers';
import { showGetPhoto } from './photos';

const GUID_CREAT = 1;
/** Points of the district, which a recording brings without a word. */
const ITEM_TUI_GUANG = 5;
const UPDATA_HOT = 'updata_hot';
/** Where money flies from that no page shows. */
const MIDDLE = [322, 640] as const;
/** The coins need this long from a worker to the money bar. */
const COINS_FLY = 1500;

type Reaction = (this: OperationResults, result: OperationResult) => void;

const tell: Reaction = ({ sentence }) => app.showTip(sentence);

/** What happens after operations that concern no single page. */
const reactions: Partial<Record<OprateName, Reaction>> = {
  OPRATE_ZHUXIAN_SUCCESS({ rewards }) {
    timer.once(100, this, rewardQuest, [rewards], false);
    timer.once(400, this, makeOffers);
  },
  OPRATE_ITEM_COUNT_ERROR: tell,
  OPRATE_ITEM_USE_SUCCESS: ({ rewards }) => clearItem(rewards),
  OPRATE_ITEM_BAG_FULL: tell,
  OPRATE_ITEM_CANT_BATCH_USE: tell,
  OPRATE_HUODONG_FIRST_CHARGE_SUCCESS: ({ rewards }) => clearItem(rewards),
  OPRATE_PJ_AWARD: ({ object: { reward, dog_reward } }) =>
    showWithoutMoney(readPairs(reward), () => void checkPJNews(), readPairs(dog_reward)),
  OPRATE_STAR_NEW_ADD_SUCCESS: ({ rewards }) => showNewArtist(rewards),
  OPRATE_STAR_PHONE: ({ text: talk }) => app.guideMgr.setTelephone(talk),
  OPRATE_RECORD_RESULT: ({ object }) => showRecording(object),
  OPRATE_CHAT_SHUTUP: tell,
  OPRATE_YG_WELFARE: ({ object: { id, reward } }) => payWorker(id, readPairs(reward)),
  OPRATE_GM_HINT: tell,
  OPRATE_ACHIEVEMENT_TITLES_SUCCESS: tell,
  OPRATE_PLAYER_JIEQU_LEVEL() {
    timer.once(500, this, showCompanyLevel, undefined, false);
  },
  OPRATE_BUSINESS_NORMAL_SUCCESS: ({ object }) => showPerformance(object),
  OPRATE_BUSINESS_NOT_POS: tell,
  OPRATE_BUSINESS_NORMAL_ERROR_OWNGUID({ sentence }) {
    app.showTip(sentence);
    app.pvpMgr.sendHandel(UPDATA_HOT);
    leaveVenues();
  },
  OPRATE_BUSINESS_NOT_FIND_TARGET: tell,
  OPRATE_ACT_PUSH_SUCCESS() {
    timer.once(500, this, pushXianShiGift);
  },
  OPRATE_SOCIAL_OTHER_FRIEND_MAX: tell,
  OPRATE_PVE_GONGLUE_RESULT: ({ object }) => void showGetPhoto(object),
};

/**
 * What draws, boxes and games bring is shown by the page that has asked for it. Whoever has left it before the server
 * answered reads it all the same.
 */
const prizes: readonly (OprateName | undefined)[] = [
  'OPRATE_HUODONG_DJ_SUCCESS',
  'OPRATE_HUODONG_SEVEN_DAY_CZKZ',
  'OPRATE_TASK_FSKH_REWARD',
  'OPRATE_HQXH_MINGQU_SUCCESS',
  'OPRATE_HQXH_MINGQU_BOX_AWARD',
  'OPRATE_GQCZ_AUTO_FIGHT',
  'OPRATE_GQCZ_MAKE_SUCCESS',
  'OPRATE_ITEM_SELECT_BOX_SUCCESS',
  'OPRATE_STAR_TONGGAO_TANXUN_SUCCESS',
  'OPRATE_TOUR_AWARD_SUCCESS',
  'OPRATE_YG_TASK',
  'OPRATE_YXZX_END_JZDS',
  'OPRATE_YXZX_END_TNWZ',
  'OPRATE_YXZX_OUT_SUCCESS',
  'OPRATE_CD_KEY_SUCCESS',
];
const DRAW = 'OPRATE_STAR_ZHAOMU_SUCCESS';
/** By then all pages have heard of a result. */
const HEARD = 100;

/** Answers to the results of operations that no page waits for, and shows what follows from them. */
export class OperationResults {
  onOptHandler(opcode: number, record: MessageRecord<'operation_failed'>): void {
    const result = new OperationResult(record);
    const { name, text } = result;
    // A trip without photos concerns nobody.
    if (name === 'OPRATE_PVE_GONGLUE_RESULT' && !text) return;
    if (name) reactions[name]?.call(this, result);
    if (name === DRAW || prizes.includes(name)) timer.once(HEARD, this, showUnheard, [result], false);
    app.starMgr.onOptHandler(opcode, record);
  }

  clearItem(list: readonly number[]): void {
    clearItem(list);
  }

  /** Celebrates a new company level, if there is one, and goes on with what may follow it; or does only that. */
  checkJieQu(goesOn = true): void {
    if (goesOn) void followFrom('checkJieQu');
    else void showCompanyLevel();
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
    endOffers();
  }
}

function showUnheard({ isHeard, name, rewards, object }: OperationResult): void {
  if (isHeard) return;
  if (name === DRAW) {
    const award = readPairs(object.award);
    app.open(PageId.SELECT_CARD_ONE_RESULT, object.type || object.hd_type, award, award.length <= 2);
    return;
  }
  const named = Object.keys(object).filter((key) => /award|reward/.test(key));
  app.uiRoot.topUnder.showReward([...rewards, ...named.flatMap((key) => readPairs(object[key]))]);
}

/** A guide must not be covered. */
function rewardQuest(list: readonly number[]): void {
  const { topUnder } = app.uiRoot;
  if (isGuided()) topUnder.flyIcon(list);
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
  if (!isGuided(GUID_CREAT) || !item) {
    clearItem(pair);
    return;
  }
  // A bead of which there is none shows its artist as somebody whom the player knows.
  const isNew = item.type !== ItemData.ITEM_TYPE_BEAD || count > 0;
  app.open(PageId.SELECT_RESULT_STAR, item.pos, isNew);
}

function showRecording(payload: Record<string, any>): void {
  const { sale, reward, fskh_old = 0, fskh_add = 0, listed_val, listed_diff, dog_reward } = payload;
  app.musicMgr.checkSaleRank(sale);
  if (listed_val && listed_diff) Object.assign(app.zhengjiaohuiMgr, { val: listed_val, diff: listed_diff });
  const pairs = readPairs(reward);
  const shown = pairs.filter((_, i) => pairs[i - (i % 2)] !== ITEM_TUI_GUANG);
  const next = () => void followFrom('checkLuZhiState');
  showWithoutMoney(shown, next, readPairs(dog_reward), fskh_old, fskh_add);
}

/** The reward of somebody of the staff flies from where he stands. */
function payWorker(staff: number, reward: readonly number[]): void {
  const worker = app.gameMgr.getWorker(staff);
  if (!worker || reward.length === 0) return;
  (worker.avatar as { setFlyStr?(text: string): void } | undefined)?.setFlyStr?.(`+${reward[1]}`);
  worker.eventID = 0;
  const { camera } = app.mainScene;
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
    app.pvpMgr.sendHandel(UPDATA_HOT);
  } else {
    const behind = general.getPage(PageId.SHANGYEYANCHU_MAIN_PAGE)?.view;
    general.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, (page) => page.setData(battle, 0, false), null, behind);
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
