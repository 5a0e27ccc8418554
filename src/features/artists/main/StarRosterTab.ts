import { app } from '../../../core/base/app';
import { EngineEvent, type Node, timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { StarData } from '../StarData';
import { StarRosterItem } from './StarRosterItem';

const CLOSED = 2;
const TRAINING_QUEST = 2;
/** Quests that are fulfilled with equipment. */
const equipmentQuests: readonly number[] = [16, 17, 61, 62];
/** Guides that lead to the player's first artist. */
const firstArtistGuides: readonly number[] = [GuideId.QUEST_YIREN_SHENGXING, GuideId.QUEST_YIREN_SHENGXING2];
const STEP = 80;

/** The artists of the player, and the way to more of them. */
export class StarRosterTab extends TabPanelBase<'YiRen_MXLBUI'> {
  protected override onOpen(): void {
    const { box_star, list } = this.view;
    box_star.visible = true;
    list.itemRender = StarRosterItem;
    this.scope.listen(app.starMgr, EngineEvent.CHANGE, this.showStars);
    const { uiRoot } = app;
    uiRoot.listen(UIEvent.PAGE_OPEN_CLOSE, this, this.onPage);
    this.scope.add(() => uiRoot.unlisten(UIEvent.PAGE_OPEN_CLOSE, this, this.onPage));
    this.showStars();
    this.scope.add(slideInCells(list, 0, STEP));
    timer.once(500, this, this.point);
  }

  protected override onClose(): void {
    this.view.box_star.visible = false;
    if (app.guideMgr.guid_id === 0) app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private showStars(): void {
    const stars = app.starMgr.starList;
    const first = app.objectMgr.mainPlayerData.GetFirstStarId();
    if (first !== 0 && firstArtistGuides.includes(app.guideMgr.guid_id))
      stars.sort((a, b) => Number(b.starId === first) - Number(a.starId === first));
    this.view.list.array = [...stars, new StarData(-1)];
  }

  private onPage(_layer: unknown, pageId: number, state: number): void {
    if (pageId === PageId.STAR_INFO_PAGE && state === CLOSED) this.pointAtLevel();
  }

  private point(): void {
    this.pointAtLevel();
    this.pointAtEquipment();
  }

  /** Whoever has not reached the level that the main quest asks for. */
  private pointAtLevel(): void {
    const quest = openQuest();
    if (quest?.type !== TRAINING_QUEST || app.guideMgr.guid_id !== 0 || !this.view.visible) return;
    const { list } = this.view;
    const i = (list.array as StarData[]).findIndex(
      ({ starLv }, place) => starLv < quest.extra && list.getCell(place),
    );
    if (i >= 0) pointAt(list.getCell(i), false);
  }

  private pointAtEquipment(): void {
    const quest = openQuest();
    if (quest && equipmentQuests.includes(quest.id))
      pointAt(this.view.list.getCell(0), app.guideMgr.guid_id !== 0);
  }
}

/** The main quest, as long as there is something to do for it. */
function openQuest() {
  const player = app.objectMgr.mainPlayerData;
  const quest = TemplateStore.getTaskTempById(player.GetZhuXianId());
  return quest && player.GetZhuXianVal() < quest.target ? quest : undefined;
}

function pointAt(cell: Node, isStep: boolean): void {
  const { top } = app.uiRoot;
  if (!top.getPage(PageId.LOCK_MASK)) top.open(PageId.LOCK_MASK, (mask) => mask.setData(cell, isStep, false));
}
