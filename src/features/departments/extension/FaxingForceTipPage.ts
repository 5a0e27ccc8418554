/*
 * Explains what the ability of a department is good for, as a bar with five grades along it. The
 * texts at the top depend on the type alone; the grades need thresholds from the player, and for
 * the business department a brand as well. Where these are lacking, the page stays with the blanks
 * that init has put in.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { PlayerData } from '../../../objects/player/PlayerData';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const { BM_TYPE_LYP, BM_TYPE_FXB, BM_TYPE_TGB } = PlayerData;
const grades = [0, 1, 2, 3, 4];
const OUT_OF_REACH = '#b9a9d6';
const OUTLINE = 2;

/** What the ability of a department brings. */
const awards: Readonly<Record<number, readonly [about: string, caption: string, icon: string]>> = {
  [BM_TYPE_FXB]: ['部门能力越高，发行唱片获得钞票越多', '奖励', `${AssetPath.icon}item_19.png`],
  [BM_TYPE_TGB]: ['部门能力越高，获得的音乐币越多', '奖励', `${AssetPath.icon}item_2.png`],
  [BM_TYPE_LYP]: ['部门能力越高，评分越高', '评分', ''],
};

/** The five grades of a department's ability, and which of them it has reached. */
export class FaxingForceTipPage extends PageBase {
  override readonly viewName = 'BuMen_TipsUI';
  protected override _asset = [`${AssetPath.atlas_ui}bumen_tips.atlas`];
  private type: number = BM_TYPE_LYP;

  setData(type: number): void {
    this.type = type;
  }

  protected override init(): void {
    const { view } = this;
    view.pro.value = 0;
    view.txt_desc.text = '';
    for (const i of grades)
      for (const name of ['need', 'award', 'title'] as const) view[`txt_${name}${i}`].text = '';
  }

  protected override onOpen(): void {
    const { view, type } = this;
    const player = app.player;
    // The player's list of abilities counts from 0, the types from 1.
    const ability = player.GetBuMenFight(type - 1);
    // A type without an entry gets empty texts and no icons.
    const [about = '', caption = '', icon = ''] = awards[type] ?? [];
    view.txt_ability.text = TextHelper.sampleNum(ability);
    view.txt_desc.text = about;
    view.txt_caption.text = caption;
    for (const i of grades) {
      view[`image_icon${i}`].visible = icon !== '';
      view[`image_icon${i}`].skin = icon;
    }
    const thresholds = type !== BM_TYPE_TGB || hasBrand() ? player.getBumenForceArr() : [];
    // All five thresholds are needed, as the last one is the scale of the whole bar.
    if (thresholds.length < grades.length) return;
    // An ability beyond the last threshold leaves the bar full.
    view.pro.value = Math.min(ability / thresholds[4], 1);
    for (const i of grades) this.showGrade(i, thresholds);
  }

  private showGrade(grade: number, thresholds: readonly number[]): void {
    const { view, type } = this;
    const player = app.player;
    const isReached = grade <= player.getBumenForceIdx(type);
    const skin = `${AssetPath.ui}bumen_tips/tu_dian${isReached ? 2 : 1}.png`;
    const dot = view[`image_dot${grade}`];
    const title = view[`txt_title${grade}`];
    dot.skin = skin;
    // The dot is centred on its threshold, on the same scale as the bar: with a width of 400 and
    // thresholds of 50 and 200, it stands 400 * 50 / 200 = 100 from the left end.
    dot.x = view.pro.x + (view.pro.width * thresholds[grade]) / thresholds[4] - dot.width / 2;
    view[`image_star${grade}`].skin = skin;
    // The lowest grade has no need of its own, so it is told by what it stays under, the threshold
    // of the second.
    view[`txt_need${grade}`].text = grade === 0 ? `<${thresholds[1]}` : `≥${thresholds[grade]}`;
    view[`txt_award${grade}`].text = `+${TextHelper.sampleNum(player.getBumenForceAward(type, grade))}`;
    title.text = player.getBumenForceStr(type, grade);
    title.stroke = isReached ? OUTLINE : 0;
    title.color = isReached ? UIColor.COLOR_GRADES[grade] : OUT_OF_REACH;
  }
}

const hasBrand = (): boolean => !!app.businessMgr.brand?.jiequ;
