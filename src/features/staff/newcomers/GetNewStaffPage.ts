/*
 * Presents a member of staff with figure, typed description, fireworks and any rewards that came
 * along. setData may run before opening or again while the page is open; the reward row exists
 * only from onOpen on, and that decides whether new rewards are drawn at once or wait. Whatever
 * the page creates is handed to its scope for cleanup at the moment it is made.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { ArtistQuality } from '../../../objects/qualities';
import { getArtistQualityIcon } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TypewriterPageBase } from '../../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { StaffSpineEffect } from '../widgets/StaffSpineEffect';

const FIGURE = { x: -120, y: -75 };
const LIGHT = { x: 80, y: 320 };

/** Somebody new has come to the company, or is back. */
export class GetNewStaffPage extends TypewriterPageBase {
  override readonly viewName = 'YuanGong_HDYGUI';
  protected override _asset = [`${AssetPath.atlas_ui}yuangong.atlas`];
  protected override _isTweenOpen = false;
  private index = 0;
  private award: readonly number[] = [];
  private rewards: RewardRow | undefined;

  /** His place, and what has come with him. That may change while the page is open. */
  setData(index: number, award: readonly number[] = []): void {
    this.index = index;
    this.award = award;
    // Before onOpen there is no row to fill; onOpen then shows the stored award itself.
    if (this.rewards) this.showAward();
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const staff = app.staffMgr.getStaffByIndex(this.index);
    // Built before showAward, whose update is skipped while there is no row.
    this.rewards = new RewardRow(view, 'view_item{0}', 0, 2, true);
    scope.add(() => this.rewards?.clear());
    // A tap on the text shows all of it at once, without waiting for the typing.
    scope.tap(view.box_text, this.showTextAll);
    this.showAward();
    // The rewards are already on show here, so they appear even if nobody is found at this place.
    if (!staff?.temp) return;
    view.txt_name.text = staff.temp.name;
    view.image_quality.skin = getArtistQualityIcon(staff.quality);
    const figure = new StaffSpineEffect();
    figure.standIn(view.image_figure, FIGURE.x, FIGURE.y, staff.temp.asset);
    scope.add(() => figure.destroy());
    if (staff.quality >= ArtistQuality.SSR) this.shine(staff.quality);
    this.typerTxt(staff.temp.describe);
    const fireworks = view.addChild(new FireworksEffect());
    fireworks.Play();
    // Registered right after the start, so the fireworks don't outlast the page.
    scope.add(() => fireworks.clear());
  }

  private shine(quality: number): void {
    const { box_staff, image_figure } = this.view;
    // A single light here, taken from the second of the two effects that StaffVisitor uses for the
    // same quality.
    const light = new EffectSprite(
      quality === ArtistQuality.SP ? EffectTable.STAFF_SP_1 : EffectTable.STAFF_SSR_1,
    );
    light.position.set(LIGHT.x, LIGHT.y);
    light.blendMode = 'add';
    box_staff.addChild(light);
    light.play(true);
    this.scope.add(() => light.destroy());
    // Adding a child again moves it to the front. For SSR the figure thus stands before the light,
    // while for SP the light stays on top.
    if (quality === ArtistQuality.SSR) box_staff.addChild(image_figure);
  }

  private showAward(): void {
    // An empty award hides the whole box, frame included.
    this.view.box_reward.visible = this.award.length > 0;
    this.rewards?.update(this.award);
  }
}
