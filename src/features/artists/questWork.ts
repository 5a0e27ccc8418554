import { app } from '../../core/app';
import type { PageBase } from '../../ui/page/PageBase';
import { QuestType } from '../../ui/registry/QuestType';
import { currentQuest, isGuided } from '../../ui/root/gates';
import type { StarData } from './StarData';
import { needsStage } from './training';

/** What a main quest wants done with an artist, in his window. */
interface Work {
  tab: number;
  control: string | ((star: StarData) => string);
  /** Whether this is an artist to do it with. `extra` is the level that the quest asks for. */
  suits(star: StarData, extra: number): boolean;
}

const [TRAINING, EQUIPMENT, STARS] = [1, 2, 3];
const WEAR_ALL = 'btn_equip_quick';

const training = {
  tab: TRAINING,
  control: (star: StarData) => (needsStage(star) ? 'btn_jinxiu' : 'btn_ten'),
};

const hasWeakPiece = ({ equipIndex }: StarData, level: number): boolean =>
  equipIndex.some((index) => (app.equipMgr.getWorn(index)?._lv ?? level) < level);

/** By the type of the quest. */
const works: Readonly<Record<number, Work>> = {
  [QuestType.TRAINING]: { ...training, suits: ({ starLv }, level) => starLv < level },
  [QuestType.STAGE]: { ...training, suits: ({ starStage }, stage) => starStage < stage },
  [QuestType.STARS]: {
    tab: STARS,
    control: 'btn_upgrade',
    suits: (star) => app.starMgr.starCanUpgrade(star),
  },
  [QuestType.WEARING]: {
    tab: EQUIPMENT,
    control: WEAR_ALL,
    suits: (star) => app.starMgr.starEuipWear(star),
  },
  // An artist strengthens what he wears: where nobody wears anything that is weak, the rest is put on first.
  [QuestType.STRENGTHENING]: {
    tab: EQUIPMENT,
    control: (star) => (hasWeakPiece(star, currentQuest()?.extra ?? 0) ? 'btn_equip_streng' : WEAR_ALL),
    suits: (star, level) =>
      hasWeakPiece(star, level) ||
      (!app.starMgr.starList.some((other) => hasWeakPiece(other, level)) && app.starMgr.starEuipWear(star)),
  },
};

/** Whether the main quest can be done with an artist, if it is about artists. */
export function suitsQuest(star: StarData): boolean {
  const quest = currentQuest();
  return !!star.starTemp && !!quest && !!works[quest.type]?.suits(star, quest.extra);
}

/** What the main quest is about in his equipment: a place to be filled, or one with a piece to be strengthened. */
export function questEquipment(star: StarData): string {
  const { equipIndex, starTemp } = star;
  const quest = currentQuest();
  const isStrengthened = quest?.type === QuestType.STRENGTHENING;
  if (isStrengthened && !hasWeakPiece(star, quest.extra)) return WEAR_ALL;
  const slot = equipIndex.findIndex((index, place) => {
    const piece = app.equipMgr.getWorn(index);
    if (isStrengthened) return !!piece && piece._lv < quest.extra;
    return !piece && app.equipMgr.havaUnwearEquipByType(starTemp!.attr_type[place]);
  });
  return `view_equip_${slot}`;
}

/** Where the main quest is done with an artist, as long as there is something to do for it with him. */
export function questWork(star: StarData): { tab: number; control: string } | undefined {
  const quest = currentQuest();
  const work = quest && works[quest.type];
  if (!work || isGuided()) return undefined;
  if (app.player.GetZhuXianVal() >= quest.target || !work.suits(star, quest.extra)) return undefined;
  const { tab, control } = work;
  return { tab, control: typeof control === 'string' ? control : control(star) };
}

/** Whether the main quest goes on with one of the artists. */
export const hasQuestWork = (): boolean => app.starMgr.starList.some((star) => questWork(star));

/** Whether the main quest wants another artist, or one whom it can be done with, and one can be signed. */
export function canSignForQuest(): boolean {
  const quest = currentQuest();
  const isWanted = quest?.type === QuestType.ARTISTS || (quest?.type === QuestType.STARS && !hasQuestWork());
  if (!isWanted || isGuided()) return false;
  return app.player.GetZhuXianVal() < quest.target && !!app.starMgr.allStars()[0]?.qian;
}

/** Whoever has done what the main quest wants of his artists is shown the way out. */
export function showWayOut(page: PageBase): void {
  const type = currentQuest()?.type;
  if (type === QuestType.ARTISTS || (type !== undefined && type in works)) page.addWeakGuide(type);
}
