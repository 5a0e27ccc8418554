/*
 * Shows the old and the new stars of a tutor side by side, with his attributes, their gains and
 * his skills, while fireworks play. Stars and attributes come from the result handed to setData,
 * which must be called before the page opens, and the skills come from the live tutor. Since his
 * data may arrive after the result, each change of the tutors draws everything again.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { SkillListView } from '../../publishing/catalogue/people/SkillListView';

/** What the server tells about a new star. The lists hold the type of each attribute and then its value. */
interface StarResult {
  id: number;
  lv: number;
  attrs?: readonly number[];
  add_attrs?: readonly number[];
}

/** Celebrates a new star of a tutor. */
export class TutorStarupResultPage extends PageBase {
  override readonly viewName = 'DaoShi_SJCGUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private result!: StarResult;
  private skills!: SkillListView;

  setData(result: StarResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const fireworks = view.addChild(new FireworksEffect());
    this.skills = new SkillListView(view.view_skill, view.view_skill_info);
    // The fireworks and the skills are cleared along with the scope of the page, so neither
    // outlives it.
    scope.add(() => {
      fireworks.clear();
      this.skills.clear();
    });
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.refresh);
    fireworks.Play();
    view.ani1.play(0, false);
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    // Either list may be absent from the answer, and an empty one then leaves its labels alone.
    const { id, lv, attrs = [], add_attrs = [] } = this.result;
    const tutor = app.tutorMgr.getTutorById(id);
    this.skills.setData(tutor?.skills ?? [], tutor?.skills_lv ?? []);
    // The level in the result is the new number of stars, so 2 shows one star on the old side and
    // two on the new.
    showArtistStars(view.view_old, lv - 1, false, true);
    showArtistStars(view.view_new, lv, false, true);
    for (let type = 0; type < 5; type++) {
      // The value is taken by position and the type beside it is not read, so the pairs must come
      // in the order of types 0 to 4. In [0, 12, 1, 0] type 0 gains 12 and type 1 gains 0.
      const [value, gain] = [attrs[2 * type + 1], add_attrs[2 * type + 1]];
      view[`image_attr${type}`].skin = getSkinByAttrType(type);
      // A value of 0 counts like a missing one, and the label keeps the text it had.
      if (value) view[`txt_attr${type}`].text = TextHelper.sampleNum(value);
      if (gain) view[`txt_add${type}`].text = `+${TextHelper.sampleNum(gain)}`;
    }
  }
}
