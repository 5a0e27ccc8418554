/*
 * Shows who conducted the interview, their ability and the progress that came of it. The ability
 * is handed in through setData before opening; the seats and the progress are read from the
 * player's record, not from the list passed along.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { INTERVIEWERS } from '../recruiting';

const SEAT = 112;

/** What the interviewers have brought the search forward. */
export class StaffEmploySuccessPage extends PageBase {
  override readonly viewName = 'YuanGong_LXCGUI';
  protected override _asset = [`${AssetPath.atlas_ui}yuangong.atlas`];
  private ability = 0;

  setData(_interviewers: readonly number[], ability: number): void {
    this.ability = ability;
  }

  protected override onOpen(): void {
    const { view, ability } = this;
    const player = app.player;
    let count = 0;
    for (let i = 0; i < INTERVIEWERS; i++) {
      const seat = view[`view_ms_${i}`];
      const row = TemplateStore.getStaffTempById(player.GetStaffRecruitShangZhen(i));
      seat.visible = !!row;
      if (!row) continue;
      seat.image_mask.visible = false;
      seat.img_head.skin = `${AssetPath.icon}${row.head}.png`;
      // Filled seats close up to the left, so an empty one in between leaves no gap.
      seat.x = SEAT * count++;
    }
    // Centres the shortened row: each missing interviewer moves the box by 112 / 2 = 56.
    view.box_ms.x += (SEAT * (INTERVIEWERS - count)) / 2;
    view.lab_ability.text = `面试官能力:${TextHelper.sampleNum(ability)}`;
    view.lab_jd.text = `任务进度+${TextHelper.sampleNum(player.GetStaffRecruitJinDu())}%`;
  }
}
