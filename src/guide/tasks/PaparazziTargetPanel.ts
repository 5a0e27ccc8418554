/*
 * Shows the five places for targets, what has been gathered of each item against its limit, and
 * the time left in the week. onOpen wires the controls and draws once; after that a change of
 * targets redraws heads and list together, and the countdown runs by the second. New targets can
 * be picked only while all places are empty, which hasNoTargets reads straight from the player.
 */
import { app } from '../../core/app';
import { WEEK } from '../../core/time';
import { Sync } from '../../net/Sync';
import { TemplateStore } from '../../templates/TemplateStore';
import { showJieQu } from '../../ui/display/composites';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { type Haul, PaparazziTargetRow } from './PaparazziTargetRow';

const TARGETS = [0, 1, 2, 3, 4];
const RULES = 157;
const notes = ['', '(格莱美评奖时获得)', '(商业演出时获得)', '(音乐节排名获得)', '(C位挑战可获得)'];
/** Without VIP the paparazzi bring the plain amount. */
const NO_VIP = { dog_add: 100 };

/**
 * Undefined if the table has no artist for the id; the place then counts as empty.
 */
const targetOf = (i: number) => TemplateStore.getArtistTempById(app.player.GetPaparazziTarget(i));
export const hasNoTargets = (): boolean => !TARGETS.some(targetOf);

/** The artists whom the paparazzi follow this week, and what they bring in. */
export class PaparazziTargetPanel extends TabPanelBase<'RenWu_RCUI'> {
  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_gz.visible = true;
    view.list_gz.itemRender = PaparazziTargetRow;
    scope.watch(app.player, 'PaparazziTarget', this.showTargets);
    scope.tap(view.img_tip, this.turnHelp, [true]);
    scope.tap(view.box_tip_click, this.turnHelp, [false]);
    for (const head of this.heads) scope.tap(head, this.choose);
    this.turnHelp(false);
    this.showTargets();
    view.lab_des.text = TemplateStore.getPhb_goodTempById(RULES)?.word ?? '';
    if (TemplateStore.getQiyeTempById(app.player.GetCompanyScale()))
      showJieQu(view.view_dw, app.player.GetCompanyScale());
    scope.everySecond(this.countWeek);
  }

  protected override onClose(): void {
    this.view.box_gz.visible = false;
  }

  private get heads() {
    const { view_tar0, view_tar1, view_tar2, view_tar3, view_tar4 } = this.view;
    return [view_tar0, view_tar1, view_tar2, view_tar3, view_tar4];
  }

  private showTargets(): void {
    this.heads.forEach(({ img_head, img_suo, box_mask }, i) => {
      const artist = targetOf(i);
      img_head.skin = artist ? `${AssetPath.icon}${artist.icon_1}.png` : '';
      box_mask.visible = !artist;
      if (!artist) img_suo.skin = `${AssetPath.ui}tongyong/tu_jia1.png`;
    });
    this.updateList();
  }

  private updateList(): void {
    const config = TemplateStore.getConfigTempById(1);
    const scale = TemplateStore.getQiye_zongheTempById(app.player.GetCompanyScale());
    const vip = app.player.GetVip() === 0 ? NO_VIP : TemplateStore.getVipTempById(app.player.GetVip());
    // If one of these rows is missing, the list stays as it was.
    if (!config || !scale || !vip) return;
    // The position in dog_show is the kind, which also indexes notes, dog_reward_max and the
    // gathered rewards. Unsuitable entries are dropped through an empty array, so the kinds of the
    // others do not shift.
    this.view.list_gz.array = config.dog_show.flatMap((id: number, kind: number): Haul[] => {
      const item = TemplateStore.getItemTempById(id);
      if (!item || kind >= scale.dog_reward_max.length) return [];
      const note = kind > 0 ? (notes[kind] ?? '') : hasNoTargets() ? '(尚未选择目标)' : '(录制唱片时获得)';
      // dog_add is a percentage: 55 with 150 gives 82.5, cut to 82, and 100 changes nothing.
      const most = Math.floor((scale.dog_reward_max[kind] * vip.dog_add) / 100);
      return [{ item, note, isFromTargets: kind === 0, most, gathered: app.player.GetPaparazziReward(kind) }];
    });
  }

  /** Weeks begin with the day on which the player came. */
  private countWeek(): void {
    const passed = app.now - Sync.getDayZeroTime(app.player.GetRegTime());
    // The double remainder keeps the result between 0 and a week even for a negative span. Ten
    // days passed leave 4 days, minus one day leaves 1, and exactly seven leave a full 7.
    const left = WEEK - (((passed % WEEK) + WEEK) % WEEK);
    this.view.lab_remaintime.text = `${Sync.getTimeShortStr10(left)}后工作结束`;
  }

  private choose(): void {
    // The same answer for each head: one target set is enough to block a new choice.
    if (hasNoTargets())
      app.uiRoot.general.open<number>(PageId.ZYGZ_SELECTSTAR, (page) => page.setData(TARGETS.length));
    else app.showTip('狗仔工作尚未结束~');
  }

  private turnHelp(isShown: boolean): void {
    this.view.img_gz_tip.visible = isShown;
    // Shown along with the help, to catch the click that closes it.
    this.view.box_tip_click.visible = isShown;
  }
}
