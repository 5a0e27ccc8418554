/*
 * Fills the views of the listing's phases from the player's data and the templates. The functions
 * keep no state of their own: the caller passes in the view, the record icons and whether a goal
 * has been stamped, and calls again when something changes. What may be claimed comes from
 * ownCertification and the wording from progressText, so a button and the text beside it rest on
 * the same figures.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { TOP_RECORDS, tasksOf } from './Certification';
import { ownCertification, progressText } from './ownProgress';

type ListingView = ViewOf<'ZhengJiaoHuiUI'>;
export type GoalView = ListingView['view_2']['view_task0'];

const RECORD_WIDTH = 160;
/** From below left to below right, in degrees. */
const GAUGE = { from: 135, length: 270, middle: 98, radius: 88, color: '#ffcf3a' };
/**
 * Keyed by task type; a type without an entry falls back to 'qynl' in showGoal.
 */
const icons: Readonly<Record<number, string>> = { 4: 'qynl', 5: 'cxsy', 6: 'bpyr' };

export const leadPicture = (): string => `${AssetPath.icon}lead_${app.player.GetSex() === 1 ? 1 : 2}.png`;

const record = (place: number): number => app.player.GetMusicTopSaleId(place);

/** The card of a member, and the records that earn it. */
export function showMember(view: ListingView['view_0'], icons: readonly RecordIcon[]): void {
  view.image_ava.skin = leadPicture();
  view.label_name.text = TextHelper.getPlayerName(app.player.GetName());
  showLocks(view, true);
  // The first two tasks may share a type. The set then holds one entry, and the second label is
  // emptied instead of repeating the first.
  const types = [...new Set((TemplateStore.data.tb_shangshi_open ?? []).slice(0, 2).map(({ type }) => type))];
  for (const i of [0, 1])
    HtmlTextHelper.setHtmlText(view[`label_task${i}`], types[i] ? progressText(types[i]) : '');
  // Only filled places count for the centring. With two records in a box 480 wide, left is (480 -
  // 320) / 2 = 80, and the records stand at 80 and 240.
  const sold = TOP_RECORDS.filter((place) => record(place) !== 0);
  const left = (view.box_cp.width - RECORD_WIDTH * sold.length) / 2;
  for (const place of TOP_RECORDS) {
    const box = view[`box_cp${place}`];
    const id = record(place);
    box.visible = id !== 0;
    if (id === 0) continue;
    // The position follows the index among the filled places, so an empty place between two
    // records leaves no gap.
    box.x = left + RECORD_WIDTH * sold.indexOf(place);
    icons[place].setData(id, app.musicRecordMgr.GetMusicStar(id - 1));
    view[`label_sale${place}`].text = TextHelper.sampleNum(app.musicRecordMgr.GetMusicMaxSale(id - 1));
  }
  const isReady = ownCertification.isClaimable(0);
  view.btn_get.visible = isReady;
  view.box_wait.visible = !isReady;
}

/**
 * The locks and the member picture are opposites: one call switches both, so they cannot show
 * together.
 */
export function showLocks(view: ListingView['view_0'], isLocked: boolean): void {
  for (const lock of [view.image_lock0, view.image_lock1, view.image_lock2]) lock.visible = isLocked;
  view.image_member.visible = !isLocked;
}

/** One of the goals of the last phase. `isStamped` keeps the stamps as the player has set them. */
export function showGoal(view: GoalView, task: Row<'tb_shangshi_open'>, isStamped: boolean): void {
  const isDone = app.player.GetListedTaskFlag(task.id);
  const isReady = ownCertification.isTaskClaimable(task);
  // Capped at 1, so a value beyond the target cannot draw past the end of the gauge. A value of 50
  // for a target of 200 gives 0.25, and the pie runs from 135 to 202.5 degrees.
  const part = Math.min(ownCertification.valueOf(task.type) / task.extra[0], 1);
  const { from, length, middle, radius, color } = GAUGE;
  // Drawings add up on a graphics object, so the old pie has to go before a shorter or longer one
  // is drawn.
  view.image_bar.graphics.clear();
  if (part > 0) view.image_bar.graphics.drawPie(middle, middle, radius, from, from + length * part, color);
  view.image_icon.skin = `${AssetPath.ui}zhengjiaohui/tu_tbyr_${icons[task.type] ?? 'qynl'}.png`;
  view.image_get.visible = isReady;
  HtmlTextHelper.setHtmlText(view.label_task, progressText(task.type));
  if (isDone) {
    // A stamp the player has just set may still be moving, so its scale is left alone; otherwise a
    // finished goal gets its full-size stamp at once.
    if (!isStamped) view.image_stamp.scaleBoth(1);
    view.ani1.stop();
    view.ani2.play(0, false);
  } else if (isReady) view.ani1.play(0, true);
  else view.ani1.gotoAndStop(0);
}

/** What the listing brings for ever. */
export function showBenefits(view: ListingView['view_plot']): void {
  // Without a configuration row both benefits are shown as +0.
  const { banknote_add = 0, attr_add = 0 } = TemplateStore.getShangshi_configTempById(1) ?? {};
  const green = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_GREEN);
  // The table's amount is multiplied by 60 for the hourly figure: 5 is shown as +300.
  const income = green(`+${TextHelper.sampleNum(60 * banknote_add)}/小时`);
  HtmlTextHelper.setHtmlText(view.label_add0, `公司效益${income}`);
  const points = green(`+${TextHelper.sampleNum(attr_add)}`);
  HtmlTextHelper.setHtmlText(view.label_add1, `艺人全属性${points}`);
}

/**
 * Pairs the phase's first three tasks with the goal views by position, so the order of the tasks
 * decides which view each one gets.
 */
export const goalsOf = (view: ListingView['view_2']): [GoalView, Row<'tb_shangshi_open'>][] =>
  tasksOf(2)
    .slice(0, 3)
    .map((task, i) => [view[`view_task${i}`], task]);

/**
 * showMember picks an icon by its place, so each place must stand at its own index in this list.
 */
export const makeIcons = (view: ListingView['view_0']): RecordIcon[] =>
  TOP_RECORDS.map((place) => new RecordIcon(view[`view_cp${place}`]));
