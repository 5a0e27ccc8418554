import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { tween, type ViewOf } from '../../engine';
import { MusicData } from '../../objects/company/MusicData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { getItemIcon, getRecordQualitySkinByType } from '../../ui/display/pictures';
import { Scope } from '../../ui/page/Scope';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';

const FOLDER = `${AssetPath.ui}ribaozhoubao_ty/`;
const badges: Readonly<Record<number, string>> = {
  1: getRecordQualitySkinByType(MusicData.SALES_TYPE_DAMAI),
  2: `${FOLDER}tu_jb2.png`,
  3: `${FOLDER}tu_jb3.png`,
};
/** The grade of a record is twice as wide as high, a medal is round. */
const BADGE_HEIGHT = 42;
/** The page of the week that lets the player choose a target. */
const CHOICE = 2;

/** What the company wants to reach this week, with what has just been added to it. */
export class WeeklyTargetWidget {
  private readonly scope: Scope<this> = new Scope(this);

  /** `gains` tells what has just been added to a target, by its type. It still counts for one that is chosen now. */
  constructor(
    private readonly view: ViewOf<'kit.WeeklyTargetUI'>,
    private readonly gains: Readonly<Record<number, number>>,
  ) {
    view.visible = false;
    view.alpha = 0;
    view.image_sel.visible = false;
    this.scope.tap(view.btn_choose, () => app.open(PageId.NEWSPAPER_WEEK, CHOICE, true));
    this.scope.watch(app.player, 'WeekTaskType', this.fill);
    this.fill();
  }

  private get target(): Row<'tb_zmb'> | null {
    return TemplateStore.getZmbTempById(app.player.GetWeekTaskType());
  }

  /** Without a target the player may choose one, once there is a paper of the week. */
  private fill(): void {
    const { view, target: row, gains } = this;
    view.box_info.visible = !!row;
    view.btn_choose.visible = !row && app.clientDataRemoteMgr.getCommonBit(ClientData.WEEK_PAPER);
    if (!row) return;
    const count = Math.min(app.player.GetWeekTaskCount() + (gains[row.type] ?? 0), row.target);
    const marked = HtmlUtil.addHtmlColor(row.target, UIColor.COLOR_ORANGE);
    view.image_icon.skin = `${AssetPath.icon}${getItemIcon(row.award[0])}.png`;
    view.txt_count.text = `${row.award[1]}`;
    view.txt_desc.innerHTML = StringUtil.substitute(row.describe, marked);
    view.txt_pro.text = `${count}/${row.target}`;
    view.image_badge.skin = badges[row.type] ?? '';
    view.image_badge.width = row.type === 1 ? 2 * BADGE_HEIGHT : BADGE_HEIGHT;
    view.image_stamp.skin = `${FOLDER}${count >= row.target ? 'tu_dc' : 'tu_wdc'}.png`;
  }

  /** Shows a target that is about this, or the way to one. */
  show(): void {
    const { target, gains } = this;
    if (target && !(target.type in gains)) return;
    this.view.visible = true;
    tween.to(this.view, { alpha: 1 }, 350);
  }

  hide(): void {
    this.view.visible = false;
  }

  clear(): void {
    tween.clearAll(this.view);
    this.scope.end();
  }
}
