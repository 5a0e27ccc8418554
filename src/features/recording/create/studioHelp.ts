/*
 * Fills the hints around the studio on the create page: the music box, the department's bonus and
 * the genres that will not appear. Each function reads the player and the tables anew and writes
 * straight to the view. Nothing is kept between calls, so a function has to run again to show a
 * change.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import { RecordQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabel } from '../../../ui/display/texts';
import { UIColor } from '../../../ui/registry/UIColor';

type CreateView = ViewOf<'LuZhi2_CPCZUI'>;

const { COLOR_GRADES, COLOR_QUALITYS } = UIColor;
const { BM_TYPE_LYP } = PlayerData;
const ssr = HtmlUtil.addHtmlColor('SSR', COLOR_QUALITYS[4]);
const sp = HtmlUtil.addHtmlColor('SP', COLOR_QUALITYS[5]);
const ARROW = 389;

// What helps to write good songs.

export function showMusicBox(view: CreateView): void {
  const { label_lv, label_yyhTips, view_up } = view;
  const level = app.player.GetMusicBoxLevelId();
  const { show = 0, up = [] } = TemplateStore.getYyh_lvTempById(level) ?? {};
  const chances: readonly number[] = app.musicMgr.isOpenMusicBox ? up : [];
  const isLast = level === TemplateStore.data.tb_yyh_lv.length;
  // A chance is found one place below its quality. A closed music box leaves the list empty, and a
  // missing entry compares as not above 0. The last level names both qualities whatever its
  // chances say.
  const isBoth = isLast || (chances[RecordQuality.SSR - 1] > 0 && chances[RecordQuality.SP - 1] > 0);
  view_up.visible = show > 0;
  // Back to its own place first, since the branch without a level does not move it.
  view_up.x = ARROW;
  label_lv.text = show > 0 && isLast ? '音乐盒：MAX' : `音乐盒：LV.${show}`;
  if (show <= 0) label_yyhTips.innerHTML = '影响高品质唱片刷出概率';
  else {
    if (isBoth) label_yyhTips.innerHTML = `${ssr}、${sp}唱片刷出概率`;
    else label_yyhTips.innerHTML = chances[RecordQuality.SSR - 1] > 0 ? `${ssr}唱片刷出概率` : '';
    // The width is right only after the text has been set. With the text at 200 and 120 wide, the
    // arrow goes to 324.
    view_up.x = label_yyhTips.x + label_yyhTips.textWidth + 4;
  }
}

export function showDepartment({ image_awardState, label_state }: CreateView): void {
  const player = app.player;
  // One grade decides the text, the colour and the bonus, so the three agree.
  const grade = player.getBumenForceIdx(BM_TYPE_LYP);
  image_awardState.text = player.getBumenForceStr(BM_TYPE_LYP, grade);
  image_awardState.color = COLOR_GRADES[grade];
  label_state.text = `评分+${TextHelper.sampleNum(player.getBumenForceAward(BM_TYPE_LYP, grade))}`;
}

/** Some genres may stay away from a recording. */
export function showMissingGenres({ box_qsTips, label_qsTips }: CreateView): void {
  const player = app.player;
  const names = [0, 1].map((i) => getMusicLabel(player.GetRecordLimitGenre(i)));
  // The first genre decides whether the hint is seen at all. An empty second one is filtered out
  // below, so that no separator is left hanging.
  box_qsTips.visible = names[0] !== '';
  label_qsTips.text = `本次录制创作将不会出现${names.filter(Boolean).join('、')}`;
}
