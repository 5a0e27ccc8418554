/*
 * Fills one box of the page's shared view with the best-selling record, counts of records by
 * quality, and the leading artists and tutors. All of it is read once on opening, since nothing is
 * watched here. The artists are laid out before the tutors are placed, because the second box
 * stands below the height of the first.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { RecordIcon } from '../../ui/page/cells/RecordIcon';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { fillRows } from './fillRows';
import { PlayerTopStarItem } from './PlayerTopStarItem';
import { PlayerTopTutorItem } from './PlayerTopTutorItem';

const STARS = 6;
const TUTORS = 3;
/** Below the heading of their box. */
const TOP = 52;
const FIRST_BOX = 335;
const GAP = 20;

/** What the company is known for: its best record, its artists and its tutors. */
export class PlayerCompanyTab extends TabPanelBase<'GeRenXinXiUI'> {
  protected override onOpen(): void {
    this.view.box_company.visible = true;
    this.updateUI();
    this.updateList();
  }

  protected override onClose(): void {
    // The view belongs to the page, so the tab hides its own box and destroys nothing.
    this.view.box_company.visible = false;
  }

  private updateUI(): void {
    const { view_cp, lab_record, lab_number, lab_pf1, lab_pf2, lab_pf3, lab_pf4 } = this.view;
    const player = app.player;
    const { musicRecordMgr } = app;
    const id = player.GetMaxMusicSaleId();
    const record = TemplateStore.getChangpianTempById(id);
    new RecordIcon(view_cp).setData(id, musicRecordMgr.getRecordById(id)?.starLv);
    lab_record.text = record?.name ?? '';
    // An id of 0 stands for no record and leaves the number blank. Otherwise the sales are read at
    // id - 1, so record 5 uses index 4.
    lab_number.text = id ? TextHelper.sampleNum(musicRecordMgr.GetMusicMaxSale(id - 1) ?? 0) : '';
    // From the third tier on.
    [lab_pf1, lab_pf2, lab_pf3, lab_pf4].forEach((label, i) => {
      // The four labels read the qualities 2 to 5.
      label.text = TextHelper.sampleNum(player.GetRecordQualityCount(i + 2));
    });
  }

  private updateList(): void {
    const { panel_info, box_toupai, box_daoshi } = this.view;
    // The first six in the order that the manager keeps; with fewer artists the list is simply
    // shorter.
    const stars = app.starMgr.starListRank
      .slice(0, STARS)
      .map(
        ({ starId: id, starName: name, starXing: star_lv }) =>
          new PlayerTopStarItem({ id, name, star_lv, picture: app.starMgr.getStarIcon(id) }),
      );
    // A tutor without a template is shown under the name in his own data.
    const tutors = app.tutorMgr.sortTutorCompany
      .slice(0, TUTORS)
      .map((tutor) => new PlayerTopTutorItem({ id: tutor.id, name: tutor.temp?.name ?? tutor.name }));
    fillRows(this.scope, box_toupai, stars, { starts: [245, 145, 45], stepX: 200, stepY: 240, top: TOP });
    fillRows(this.scope, box_daoshi, tutors, { starts: [220, 150, 60], stepX: 160, stepY: 180, top: TOP });
    box_toupai.y = FIRST_BOX;
    // Without artists the tutors move up to 335. With an artists' box 300 high they start at 335 +
    // 300 + 20 = 655.
    box_daoshi.y = FIRST_BOX + (stars.length > 0 ? box_toupai.height + GAP : 0);
    panel_info.scrollTo(0);
  }
}
