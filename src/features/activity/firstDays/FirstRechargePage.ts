/*
 * Lets the player choose an artist's package, leads to the recharge and collects the presents day
 * by day. Until the first present is taken the page shows the local choice, afterwards the award
 * id kept by the player object. Changes of the watched fields and a new day lead to updateInfo,
 * which draws the button and passes one package to showFirst. The button's action is decided in
 * go() from the same state.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { ClientData } from '../../../core/platform/ClientData';
import { Handler, timer } from '../../../engine';
import { today } from '../../../objects/global/days';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg, getArtistRateImg, getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { openRecharge } from '../../../ui/root/openPage';
import { DAYS, hasRecharged, isDayTaken, waitingDays } from './firstRecharge';

const ui = `${AssetPath.ui}shouchong/`;
const CELLS = 3;
/** The way out comes when the player has had time to look. */
const LOOK = 3000;

type Package = Row<'tb_shouchong'>;

/** The first purchase brings an artist whom the player chooses, and two days more of presents. */
export class FirstRechargePage extends PageBase {
  override readonly viewName = 'activity.ShouChongHuoDongUI';
  protected override _asset = [`${AssetPath.atlas_ui}shouchong.atlas`];
  protected override _blackSpriteAlpha = 0.7;
  /**
   * Index into packages, from 0, whereas award ids start at 1. Being a field, it survives redraws
   * caused by other changes.
   */
  private selected = 0;
  private day = 0;
  private rows: RewardRow[] = [];
  private readonly star = new ArtistFigure();
  /**
   * Artists shown since this page was made: the first showing uses POSE, later ones STAND.
   */
  private readonly shownArtists = new Set<number>();
  private glow!: EffectSprite;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { activityMgr } = app;
    view.btn_close.visible = false;
    timer.once(LOOK, this, () => {
      view.btn_close.visible = true;
    });
    // Day 0 uses the nodes whose names begin with view_reward1_.
    this.rows = DAYS.map((day) => new RewardRow(view, `view_reward${day + 1}_{0}`, 0, CELLS));
    view.image_ava.addChild(this.star);
    this.glow = view.box_go.addChild(new EffectSprite(EffectTable.EFFECT_FIRST_RECHARGE_BTN));
    const title = view.image_title.addChild(new EffectSprite(EffectTable.EFFECT_FIRST_RECHARGE_TITLE));
    title.play(true);
    scope.add(() => {
      for (const row of this.rows) row.clear();
      for (const part of [this.star, this.glow, title]) part.destroy();
    });
    view.btn_tab.selectHandler = Handler.create(this, this.choose);
    scope.tap(view.box_go, this.go);
    scope.tap(view.btn_close_1, this.close);
    scope.watch(activityMgr, ['ActShouChongTime', 'ActShouChongFlag', 'ActShouChong'], this.updateInfo);
    scope.watch(app.player, 'FirstRechargeAwardId', this.updateInfo);
    scope.everySecond(this.checkDay);
    view.ani1.play(0, false);
    this.remember();
  }

  /** Each of the first days brings its presents. */
  private checkDay(): void {
    if (today() === this.day) return;
    this.day = today();
    this.updateInfo();
  }

  /** Until tomorrow the offer is no news any more. */
  private remember(): void {
    const known = app.clientDataRemoteMgr;
    if (hasRecharged() || known.getIntFieldData(ClientData.CLIENTDATA_CLICK_FIRSTCHARGE_TIME) >= today())
      return;
    known.setClickFirstChargeTime(app.now);
  }

  private get packages(): readonly Package[] {
    return TemplateStore.data.tb_shouchong;
  }
  private get chosen(): number {
    return app.player.GetFirstRechargeAwardId();
  }

  private choose(index: number): void {
    // Also stops a second drawing when updateInfo sets the tab to the index already selected.
    if (index < 0 || index === this.selected) return;
    this.selected = index;
    this.showFirst(this.packages[index]);
  }

  private updateInfo(): void {
    const { btn_tab, label_desc, image_go, image_btn } = this.view;
    const isChoosing = !app.activityMgr.haveGetFirst;
    btn_tab.visible = isChoosing;
    label_desc.visible = isChoosing;
    // Also true between two days, when the next present hasn't come yet.
    const isOver = !isChoosing && waitingDays().length === 0;
    image_btn.skin = `${ui}${isOver ? 'btn_ylq' : 'btn_qwcz'}.png`;
    image_go.visible = !isOver;
    // The glow is started only when it isn't playing, so redraws don't restart it.
    if (isOver) this.glow.clear();
    else if (!this.glow.isPlaying) this.glow.play(true);
    // Three cases: the first present is taken; paid but no artist chosen; all else.
    const caption = !isChoosing ? 'tu_lqjl' : hasRecharged() && !this.chosen ? 'tu_qrxz' : 'tu_ljgm';
    image_go.skin = `${ui}${caption}.png`;
    if (isChoosing) btn_tab.selectedIndex = this.selected;
    // Award id 2 is packages[1]. An id of 0 counts as 1 and gives packages[0], the same fallback
    // that go() uses in its request.
    this.showFirst(isChoosing ? this.packages[this.selected] : this.packages[Math.max(this.chosen, 1) - 1]);
  }

  private showFirst(one: Package | undefined): void {
    // An index outside the list gives undefined and leaves the view as it was.
    if (!one) return;
    const { view } = this;
    for (const day of DAYS) {
      // Day 1 maps to image_ylq2 and award2; the cast only satisfies the type checker.
      view[`image_ylq${(day + 1) as 1}`].visible = isDayTaken(day);
      this.rows[day].update(one[`award${(day + 1) as 1}`]);
    }
    view.image_star.skin = `${ui}${one.picture}.png`;
    // The package names an item, and that item's pos is the artist's id.
    const artist = TemplateStore.getArtistTempById(TemplateStore.getItemTempById(one.show_star)?.pos ?? 0);
    // Marks, presents and picture are drawn by now; only the artist's details are left out.
    if (!artist) return;
    const { id, quality, identity, best } = artist;
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_type.skin = getArtistIdentifyImg(identity);
    [view.image_style0, view.image_style1].forEach((tag, i) => {
      tag.visible = i < best.length;
      if (tag.visible) tag.skin = getMusicLabelSkin2(best[i]);
    });
    // Read before the id is added, or each artist would count as known at once.
    const isKnown = this.shownArtists.has(id);
    this.shownArtists.add(id);
    this.star.clear();
    const { STAND, POSE } = ArtistFigure;
    this.star.loadSkeleton(id, 130, 330, false, isKnown ? STAND : POSE, true, '', FIGURE_SCALE);
  }

  private go(): void {
    if (!hasRecharged()) {
      openRecharge();
      return;
    }
    // Day indexes from 0, sent as numbers from 1: [1, 2] goes out as '[2,3]'. The very first
    // request instead carries the selected package and day 1 alone.
    const days = waitingDays();
    // Must come before the test for no waiting days, which also holds when all is taken and would
    // promise more.
    if (isDayTaken(2)) app.showTip('已领完~');
    else if (days.length === 0) app.showTip('未到领取时间~');
    else if (this.chosen || app.activityMgr.haveGetFirst)
      app.network.call_first_charge(this.chosen || 1, JSON.stringify(days.map((day) => day + 1)));
    else app.network.call_first_charge(this.selected + 1, '[1]');
  }
}

/**
 * May stand below the class because it is read only in showFirst, after the module has been
 * evaluated.
 */
const FIGURE_SCALE = 0.6;
