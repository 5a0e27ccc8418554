/*
 * Runs the window that has a tab for each place of a group. `select` moves to a place if
 * `closedBecause` finds no objection, and `showTeam` hands it to the founding view or to the level
 * and band views. Requests to the server go through `change`, and their success is noticed in
 * `refresh`, which runs when the group or artist manager reports a change. `index` is the shared
 * state: what is shown, asked for or opened refers to the place it names.
 */
import { app } from '../../../../core/app';
import { HOUR } from '../../../../core/time';
import { EngineEvent, Handler, type Node } from '../../../../engine';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getJiequName } from '../../../../ui/display/texts';
import { PageBase } from '../../../../ui/page/PageBase';
import { ToggleTip } from '../../../../ui/page/tools/ToggleTip';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { askForMember } from '../askForMember';
import { SLOTS } from '../rules';
import { groupPicture } from '../showMember';
import type { Team } from '../Team';
import { TeamMgr } from '../TeamMgr';
import { BandView, SHOWN } from './BandView';
import { FoundingView } from './FoundingView';
import { LevelView } from './LevelView';

const NONE = -1;
const slots = Array.from({ length: SLOTS }, (_, i) => i);
const tabPictures = ['btn_dytt', 'btn_dett', 'btn_dstt', 'btn_dstt2'];
const TIP_TIME = 5000;

const district = () => app.player.GetJieQu();
/** The district that opens a place for a group. */
const openingOf = (index: number) => TemplateStore.getTt_configTempById(1)?.combination_open[index] ?? 0;
const hasGroup = (index: number) => !!app.teamMgr.getTeamByIndex(index)?.id;

/** The groups of the company: each on its stage, or what could be founded there. */
export class TeamMianPage extends PageBase {
  override readonly viewName = 'TuanTiZhaoShengBanUI';
  protected override _asset = [`${AssetPath.atlas_ui}tuantizhaoshengban.atlas`];
  protected override _isTweenOpen = false;
  /**
   * Stays at -1 until a place has been accepted; until then `refresh` draws no group.
   */
  private index = NONE;
  /** What has been asked for is there when this says so. */
  private readonly change = this.scope.asking<() => boolean>();
  private founding!: FoundingView;
  private band!: BandView;
  private level!: LevelView;
  private dots: readonly number[] = [];

  protected override onOpen(): void {
    const { scope, view } = this;
    this.founding = new FoundingView(view);
    this.band = new BandView(view);
    this.level = new LevelView(view);
    const tip = new ToggleTip(view.image_desc_tip, view.box_desc_tip, TIP_TIME);
    for (const part of [this.founding, this.band, this.level, tip]) scope.add(() => part.clear());
    view.box_create.visible = view.box_info.visible = false;
    this.initMoneyView();
    this.bind();
    this.addDots();
    this.showLocks();
    // Unselecting before the handler is attached makes the 0 below a change, so `select` opens the
    // first place. The three views must exist by then, as `showTeam` uses them.
    view.btn_tab.selectedIndex = NONE;
    view.btn_tab.selectHandler = Handler.create(this, this.select);
    view.btn_tab.selectedIndex = 0;
  }

  protected override onClose(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private bind(): void {
    const { scope, view, band } = this;
    const player = app.player;
    scope.watch(player, ['TeamStarNumCollect', 'TeamArchiveCollect'], this.checkDots);
    scope.listen(app.teamMgr.handel, TeamMgr.CHANGED, this.refresh);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.refresh);
    scope.tap(view.btn_up, this.rise);
    scope.tap(view.btn_collect, this.openCollection);
    scope.tap(view.btn_change_name, this.openPage, [PageId.TEAM_CHANGE_NAME_PAGE]);
    scope.tap(view.btn_cha, this.openPage, [PageId.TEAM_TRAINE_PAGE]);
    for (const place of SHOWN) {
      const { box_view, btn_buy } = band.placeAt(place);
      scope.tap(box_view, this.choose, [place]);
      scope.tap(btn_buy, this.unlock, [place]);
    }
  }

  // Red dots.

  private addDots(): void {
    const { redPoint, teamMgr } = app;
    const { btn_tab, btn_collect, btn_up } = this.view;
    const add = (target: Node, check: () => boolean) =>
      redPoint.addCheckInfo(this, target, this, check, { x: target.width - 30, y: -14 }, HOUR);
    const isCollected = (index: number) =>
      teamMgr.checkCollectRed(index) || teamMgr.checkTeamRelationRed(index);
    // The checks of the tabs are bound to their own place, while the last two read `index` when
    // they run. That is why `select` sets `index` before it calls `checkDots`.
    this.dots = [
      ...slots.map((index) =>
        add(
          btn_tab[`item${index}`],
          () => teamMgr.checkCreateTeamRed(index) || isCollected(index) || teamMgr.checkTeamUpRed(index),
        ),
      ),
      add(btn_collect, () => isCollected(this.index)),
      add(btn_up, () => teamMgr.checkTeamUpRed(this.index)),
    ];
  }

  private checkDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  // Places for groups.

  private showLocks(): void {
    const { view } = this;
    for (const index of slots) {
      view.btn_tab[`item${index}`].skin = groupPicture(tabPictures[index]);
      // Place 2 keeps its lock until the district has reached its opening and place 1 has a group.
      view[`image_lock${index}`].visible =
        district() < openingOf(index) || (index > 0 && !hasGroup(index - 1));
    }
  }

  private select(index: number): void {
    // Setting the tab back after a refusal can call this again with the current index, which ends
    // here.
    if (index === this.index || index === NONE) return;
    const reason = closedBecause(index);
    if (reason) {
      app.showTip(reason);
      this.view.btn_tab.selectedIndex = this.index;
      return;
    }
    this.index = index;
    // Must come before `showTeam`, or the level of the previous group could pass for an earlier
    // level of this one.
    this.level.forget();
    this.checkDots();
    this.showTeam(true);
  }

  private refresh(): void {
    // The question kept is itself a check, so rising, unlocking and placing can share one
    // `change`.
    this.change.answered((isDone) => isDone());
    this.checkDots();
    this.showLocks();
    // Drawn as not new, so the entrance does not play again on every change.
    if (this.index !== NONE) this.showTeam(false);
  }

  private get team(): Team | undefined {
    const team = app.teamMgr.getTeamByIndex(this.index);
    // A team without an id counts as an empty place, as in `hasGroup`.
    return team?.id ? team : undefined;
  }

  private showTeam(isNew: boolean): void {
    const { view, team } = this;
    view.box_create.visible = view.box_info.visible = false;
    if (!team) {
      this.founding.show(this.index, isNew);
      return;
    }
    this.level.show(team);
    this.band.show(team, isNew);
  }

  // What the player does with a group.

  private openPage(page: number): void {
    app.uiRoot.general.open<number>(page, (opened) => opened.setData(this.index));
  }

  private openCollection(): void {
    app.open(PageId.TEAM_COLLECT_PAGE, 0, this.index);
  }

  private rise(): void {
    const { team, index } = this;
    if (team && app.teamMgr.isUpTeamLevelByIndex(index, true)) {
      // The level is copied before asking, because the check compares it with what the same team
      // object holds later: a request made at 3 is answered once `team.lv` is 4.
      const { id, lv } = team;
      this.change.ask(
        () => team.lv > lv,
        () => app.network.call_temp_star_lv(id),
      );
    }
  }

  private unlock(place: number): void {
    const { team } = this;
    const price = TemplateStore.getTt_configTempById(1)?.open[place];
    // A price of 0 still counts as a price; only a missing entry stops here.
    if (!team || team.pos_unlocks[place] || price === undefined) return;
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, price])) return;
    // The request counts places from 1, so place 0 is sent as 1.
    this.change.ask(
      () => team.pos_unlocks[place],
      () => app.network.call_temp_star_unlock(team.id, place + 1),
    );
  }

  private choose(place: number): void {
    const { team, index } = this;
    if (!team?.temp || !team.pos_unlocks[place]) return;
    const { id, starids, temp } = team;
    // Ids for which the manager has no artist drop out through the empty array.
    const data = app.teamMgr
      .getTeamAllMemberId(id, starids[place])
      .flatMap((artist) => app.starMgr.getStarById(artist) ?? []);
    // `id` and `place` stay those of the tap, even if `index` has changed before the picker
    // answers.
    askForMember({ data, starIds: starids, pos: place, other: [index] }, temp.type, (artist) => {
      if (!artist) return;
      this.change.ask(
        () => team.starids[place] === artist,
        () => app.network.call_temp_star_join(artist, id, place + 1),
      );
    });
  }
}

/** Why a place cannot be chosen yet, "" if it can. */
function closedBecause(index: number): string {
  // The order of the tests matters. An opening of 0 or none names no district, so it has its own
  // text; with opening 3 and district 2 the player reads which district is needed, and only then
  // is the previous place looked at.
  const opening = openingOf(index);
  if (!opening) return '未解锁';
  if (district() < opening) return `${getJiequName(opening)}后解锁`;
  return index > 0 && !hasGroup(index - 1) ? '需要首先创建上一个团体' : '';
}
