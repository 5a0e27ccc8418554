/*
 * Builds the sales breakdown from a recording, the template row for the company's scale and the
 * player's present artists, tutors and department. Nothing is stored here: MusicMgr keeps the
 * returned list. Without a scale row or song template the list is empty.
 */
import { app } from '../../core/app';
import { MusicData } from '../../objects/company/MusicData';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import type { RecordAnalyzeItem } from './data/choices';
import type { MusicRecordData } from './data/MusicRecordData';

const { SALES_TYPE_DAMAI } = MusicData;

/** What has brought the sales of a record, beside the most that each of it can bring at this scale. */
export function analyze(recording: MusicRecordData): RecordAnalyzeItem[] {
  const player = app.player;
  const row = TemplateStore.getLz2_guochangTempById(player.GetCompanyScale());
  const { cpTemp, state, posInfo, tutorIDArr, totalFans, goldState } = recording;
  if (!row || !cpTemp) return [];
  // Index into each ability list: a state two above SALES_TYPE_DAMAI reads index 2, and states
  // below it read index 0.
  const grade = Math.max(state - SALES_TYPE_DAMAI, 0);

  // Empty places stay as null so that indexes still match: place 2 is measured by attr[4] and
  // attr[5].
  const stars = posInfo.map((id) => (id ? app.starMgr.getStarById(id) : null));
  const artists = stars.reduce(
    (sum, star, i) =>
      sum +
      (star?.getAttrByType(cpTemp.attr[2 * i]) ?? 0) +
      (star?.getAttrByType(cpTemp.attr[2 * i + 1]) ?? 0),
    0,
  );
  const items = [
    item('yr', '艺人贡献比:', artists, row.star_ability[grade], PageId.STAR_MAIN_PAGE),
    item(
      'bm',
      '部门贡献比:',
      player.GetBuMenFight(0),
      row.department_ability[grade],
      PageId.BUMEN_MAIN_PAGE,
      1,
    ),
    item('fs', '粉丝贡献比:', totalFans, row.fance_ability[grade], PageId.BUMEN_MAIN_PAGE, 2),
  ];
  if (tutorIDArr.length && row.teacher_ability) {
    const tutors = tutorIDArr.reduce((sum, id) => sum + (app.tutorMgr.getTutorById(id)?.force ?? 0), 0);
    // Index 1 puts the tutors between artists and department.
    items.splice(1, 0, item('ds', '导师贡献比:', tutors, row.teacher_ability[grade], PageId.TUTOR_LIST_PAGE));
  }
  if (goldState === 1) {
    const fitting = stars.filter((star, i) => star?.hasLabel(cpTemp.position_style[i])).length;
    // The spread comes first because item sets isBQ to false.
    items.push({ ...item('bq', '艺人曲风契合个数:', fitting, posInfo.length), isBQ: true });
  }
  return items;
}

/**
 * A grade past the end of a list arrives as undefined and becomes a maximum of 0.
 */
const item = (
  picture: string,
  name: string,
  curValue: number,
  maxValue = 0,
  pageID = -1,
  tabID = -1,
): RecordAnalyzeItem => ({
  icon: `${AssetPath.ui}luzhi3/tu_lzfx_${picture}.png`,
  name,
  curValue,
  maxValue,
  pageID,
  tabID,
  isBQ: false,
});
