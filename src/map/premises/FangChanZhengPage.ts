/*
 * Fills a deed from the company's current scale and shows it folded until the player taps
 * btn_open. The scale picks a row of the template table, and the scene level of that row picks the
 * picture and the list of departments. Unfolding swaps the two halves of the view, then starts the
 * fireworks and the animation. The fireworks node is added once in init and kept from one opening
 * to the next, so closing only clears it.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { ownHead } from '../../ui/display/headPicture';
import { FireworksEffect } from '../../ui/effects/FireworksEffect';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** What the second and the third premises have room for, and the picture of them. */
const moves: Readonly<Record<number, readonly [picture: number, departments: string]>> = {
  2: [1, '公关部、商务部、其他部门'],
  3: [2, '车位、停机坪、其他部门'],
};
/**
 * Used for a scene level that has no entry above, and also when the scale has no row.
 */
const otherMove = [2, '无'] as const;

/** The deed of new premises. The player opens it himself, and only then can put it away. */
export class FangChanZhengPage extends PageBase {
  override readonly viewName = 'FangChanZhengUI';
  protected override _asset = [`${AssetPath.atlas_ui}fangchanzheng.atlas`];
  private readonly fireworks = new FireworksEffect();

  protected override init(): void {
    this.view.addChild(this.fireworks);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    const scale = player.GetCompanyScale();
    const row = TemplateStore.getQiyeTempById(scale);
    // Scene level 2 gives picture 1, so tu_1.jpg. Level 1 is not in the table and falls back to
    // tu_2.jpg with the text for none.
    const [picture, departments] = moves[row?.scene_lv ?? 0] ?? otherMove;
    const name = TextHelper.getPlayerName(player.GetName());
    // Folds the deed again on each opening, since unfold leaves the nodes switched the other way.
    this.turnTo(false);
    view.txt_house.text = row?.scene ?? '';
    view.txt_gm.text = row?.name ?? '';
    view.txt_name.text = name;
    view.txt_name1.text = name;
    view.txt_desc.text = departments;
    view.view_head.img_head.skin = ownHead();
    view.view_head.label_name.text = '';
    view.image_back.skin = `${AssetPath.ui}fangchanzheng/tu_${picture}.jpg`;
    scope.tap(view.btn_open, this.unfold);
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }

  private unfold(): void {
    this.turnTo(true);
    this.fireworks.Play();
    this.view.ani1.play(0, false);
  }

  private turnTo(isUnfolded: boolean): void {
    const { box0, box1, btn_close, img_zhang } = this.view;
    box0.visible = !isUnfolded;
    // These are always the opposite of box0, so the close button appears together with the
    // unfolded deed.
    for (const node of [box1, btn_close, img_zhang]) node.visible = isUnfolded;
  }
}
