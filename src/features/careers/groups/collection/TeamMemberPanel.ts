/*
 * Shows the candidates of a group as cards, and above them a progress bar with up to five chests.
 * The rows of `tb_tt_collect` give each chest its step and reward. A tap on a chest that is full
 * asks the server to open it, and a tap on any other previews its reward. The answer comes back as
 * a change of `TeamStarNumCollect`, which redraws the chests and settles the pending request.
 */
import { app } from '../../../../core/app';
import { highestFirst } from '../../../../core/highestFirst';
import { TextHelper } from '../../../../core/text/TextHelper';
import type { ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { popIn } from '../../../../ui/page/services/popIn';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { isCollected, PLACES } from '../rules';
import { ChestPreview } from './ChestPreview';
import { CARD_SIZE, TeamMemberCell } from './TeamMemberCell';

/**
 * Where the bar's zero lies: a step of 0 would put its chest at this x.
 */
const FIRST_CHEST = 59;
const CHESTS = [0, 1, 2, 3, 4];
const LAST = 4;

/** Everybody who could belong to a group, with a chest for each step towards having them all. */
export class TeamMemberPanel extends TabPanelBase<'TuanTiZhaoShengBan_TTSJUI'> {
  private readonly opening = this.scope.asking<number>();
  /** The last chest holds more than the others. */
  private previews: readonly ChestPreview[] = [];

  constructor(
    view: ViewOf<'TuanTiZhaoShengBan_TTSJUI'>,
    private readonly index: number,
  ) {
    super(view);
    this.view.list_member.itemRender = TeamMemberCell;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_member.visible = true;
    view.image_jd_di.visible = false;
    // The first preview has two cells and serves the ordinary chests; the second has three, for
    // the last one.
    this.previews = [
      new ChestPreview(view.preview0, 'view_item{0}', 2, 173),
      new ChestPreview(view.preview1, 'view{0}', 3, 240),
    ];
    scope.watch(app.player, 'TeamStarNumCollect', this.showProgress);
    // The index goes along with the tap, so one handler serves every chest.
    for (const i of CHESTS) scope.tap(this.chestAt(i), this.onChest, [i]);
    this.placeChests();
    this.showProgress();
    view.list_member.array = this.sorted();
    scope.add(popIn(view.list_member, CARD_SIZE));
  }

  protected override onClose(): void {
    for (const preview of this.previews) preview.clear();
    // The animation of a full chest loops, so it has to be stopped when the panel closes.
    for (const i of CHESTS) this.chestAt(i).wei.stop();
    this.view.box_member.visible = false;
  }

  private chestAt(i: number) {
    return this.view[`view_award${i}`];
  }
  private get group(): number {
    return app.teamMgr.getTeamByIndex(this.index)?.id ?? 0;
  }

  private placeChests(): void {
    const { view } = this;
    const rows = TemplateStore.data.tb_tt_collect;
    // The last row stands for the full bar, so the rows must rise in `progress`. The 1 avoids a
    // division by zero when the table is empty.
    const whole = rows.at(-1)?.progress || 1;
    for (const i of CHESTS) {
      const label = view[`label_jd_${i}`];
      // Chests without a row in the table are hidden with their labels.
      this.chestAt(i).visible = label.visible = i < rows.length;
      if (!rows[i]) continue;
      const { progress } = rows[i];
      // Steps are spread in proportion to the bar: with a width of 500 and a step of 40 out of
      // 100, the chest stands at 59 + 200 = 259.
      this.chestAt(i).x = label.x = FIRST_CHEST + (view.progressBar.width * progress) / whole;
      label.text = `${progress}`;
    }
  }

  private showProgress(): void {
    const { view } = this;
    const [owned, all] = app.teamMgr.getCollected(this.group);
    // Rounded down, so 100 appears only when nobody is missing: 2 of 3 shows 66. A group without
    // candidates shows 0.
    view.label_jd.text = TextHelper.sampleNum(all ? Math.floor((100 * owned) / all) : 0);
    view.progressBar.value = all ? owned / all : 0;
    for (const i of CHESTS) {
      const row = TemplateStore.data.tb_tt_collect[i];
      if (!row) continue;
      const chest = this.chestAt(i);
      const isOpened = this.isOpened(i);
      // The pictures are numbered from 2: chest 0 uses `tu_bx2`, and `tu_bx2_1` once it is opened.
      chest.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${i + 2}${isOpened ? '_1' : ''}.png`;
      // Only a chest that can be opened now moves; before that and afterwards it rests on its
      // first frame.
      if (!isOpened && isCollected(owned, all, row.progress)) chest.wei.play(0, true);
      else chest.wei.gotoAndStop(0);
    }
    // Once the player's data marks the asked chest as opened, the request counts as answered.
    this.opening.answered((i) => this.isOpened(i));
  }

  private isOpened(i: number): boolean {
    // Every group has `PLACES` flags in a row. `isChestFull` reads the same flag by chest id less
    // 1, so row `i` has to carry the id `i + 1`.
    return app.player.GetTeamStarNumCollect(PLACES * this.index + i);
  }

  private onChest(i: number): void {
    const { index, group } = this;
    const row = TemplateStore.data.tb_tt_collect[i];
    if (!row) return;
    // The manager decides by id whether the chest is full and unopened, while `i` remains the key
    // of the request.
    if (app.teamMgr.isChestFull(index, row.id)) {
      this.opening.ask(i, () => app.network.call_temp_star_collect_jindu(row.id, group));
      return;
    }
    // Both are hidden first, so that tapping the last chest after another one never leaves two
    // previews on screen.
    for (const preview of this.previews) preview.hide();
    this.previews[i === LAST ? 1 : 0].show(row.reward, this.chestAt(i).x);
  }

  /** The company's own come first, the best of them before the others. */
  private sorted(): number[] {
    const starOf = (id: number) => app.starMgr.getStarById(id);
    // Later keys only break ties of earlier ones. Artists not owned score 0 on all three, so they
    // end up together behind the owned ones. The manager returns a freshly filtered array, so
    // sorting it in place changes nothing else.
    return app.teamMgr.getTeamAllMemberId(this.group).sort(
      highestFirst(
        (id) => (starOf(id) ? 1 : 0),
        (id) => starOf(id)?.starTemp?.quality ?? 0,
        (id) => starOf(id)?.starForce ?? 0,
      ),
    );
  }
}
