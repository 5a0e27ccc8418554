import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getArtistRateImg, getMusicLabelSkin, getSkinByAttrType } from '../../../../ui/display/pictures';
import { showArtistStars } from '../../../../ui/display/stars';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { Tutor } from '../../../tutors/Tutor';
import { SkillListView } from './SkillListView';

const ATTRIBUTES = [0, 1, 2, 3, 4] as const;
const { ui, icon } = AssetPath;

/** A tutor of the catalogue: what he can do, and whom he guides. */
export class TujianTutorXqPage extends PageBase {
  override readonly viewName = 'XiangQing_DSUI';
  protected override _asset = [`${AssetPath.atlas_ui}xiangqing.atlas`];
  protected override _isTweenOpen = false;

  private tutor: Tutor | undefined;
  /** Somebody else's tutor, who can only be looked at. */
  private isOther = false;
  private skills!: SkillListView;

  /** A tutor by his place in the roster, or one of another player. */
  setData(tutor: number | Tutor): void {
    this.isOther = typeof tutor !== 'number';
    this.tutor = typeof tutor === 'number' ? app.tutorMgr.getTutorByIndex(tutor) : tutor;
  }

  protected override init(): void {
    this.skills = new SkillListView(this.view.view_skill, this.view.view_skill_info);
    this.scope.add(() => this.skills.clear());
  }

  protected override onOpen(): void {
    const { scope, view, tutor } = this;
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.refresh);
    scope.tap(view.box_star, this.chooseArtist);
    this.refresh();
    const { clientDataRemoteMgr } = app;
    if (tutor && tutor.id > 0 && !clientDataRemoteMgr.getNewTutorState(tutor.index))
      clientDataRemoteMgr.setNewTutorState(tutor.index);
  }

  private refresh(): void {
    const { view, tutor, isOther } = this;
    const row = tutor?.row;
    if (!tutor || !row) return;
    const isKnown = tutor.id > 0;
    const isOwn = isKnown && !isOther;
    const attributeOf = (i: number): number =>
      isKnown ? tutor.getAttrByType(i) : (row.attr[2 * i + 1] ?? 0);

    view.image_ava.skin = `${icon}${row.icon}.png`;
    view.txt_name.text = TextHelper.getPlayerName(tutor.name || row.name);
    view.image_quality.skin = getArtistRateImg(row.stars);
    const force = tutor.force || row.attr.reduce((sum, value, i) => (i % 2 ? sum + value : sum), 0);
    view.clip_ability.value = TextHelper.sampleNum(force);
    for (const i of [0, 1] as const) {
      view[`image_style${i}`].visible = i < row.qufeng.length;
      view[`image_style${i}`].skin = getMusicLabelSkin(row.qufeng[i]);
    }
    for (const i of ATTRIBUTES) {
      view[`image_attr${i}`].skin = getSkinByAttrType(i);
      view[`txt_attr${i}`].text = TextHelper.sampleNum(attributeOf(i));
    }
    view.txt_star_desc.text = row.tips;
    view.label_maxStars.text = `(最高星级：${highestStar(row.stars)})`;
    showArtistStars(view.view_star, isKnown ? tutor.stars : 1, false, true);
    view.image_already.visible = isOwn;
    view.image_wqy.visible = !isKnown && !isOther;
    view.box_star.visible = isOwn;
    if (isOwn) this.showGuidedArtist(tutor);
    if (isKnown) this.skills.setData(tutor.skills, tutor.skills_lv);
    else this.skills.setData(row.skill, []);
  }

  private showGuidedArtist({ id, guideStarId }: Tutor): void {
    const { view_starHead, label_star_title, label_effect, image_starState } = this.view;
    const artist = guideStarId ? app.starMgr.getStarById(guideStarId)?.starTemp : undefined;
    image_starState.visible = !!artist;
    label_star_title.text = artist ? '指导艺人' : '暂无指导艺人';
    if (!artist) {
      view_starHead.img_head.skin = `${ui}tongyong/tu_jia1.png`;
      label_effect.innerHTML = HtmlUtil.addHtmlColor('点击加号添加艺人', UIColor.COLOR_GREEN);
      return;
    }
    const bonus = app.tutorMgr.getStyleAdd(id, guideStarId);
    view_starHead.img_head.skin = `${icon}${artist.icon_1}.png`;
    label_effect.innerHTML = `效果：艺人属性${HtmlUtil.addHtmlColor(`+${bonus}%`, UIColor.COLOR_GREEN)}`;
    image_starState.skin = `${ui}xiangqing/${bonus > 0 ? 'tu_gou1' : 'tu_cw'}.png`;
  }

  private chooseArtist(): void {
    const { id } = this.tutor!;
    // Also in front of a box in which the tutor was tapped.
    this.openOtherPage(PageId.TUTOR_GUIDE_STAR_PAGE, undefined, (page) => page.setData(id));
  }
}

/** The last star that tutors of a quality can reach. */
function highestStar(quality: number): number {
  let star = 0;
  while (TemplateStore.getDaoshi_starSort(star + 1, quality)) star++;
  return star;
}
