/*
 * Shows an attribute before and after growth, with fireworks. The sums come finished through
 * `setData`, which must run before the page opens, and nothing is computed here.
 */
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { FireworksEffect } from '../../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../../ui/page/PageBase';

/** What collections add to an attribute, before and after they have grown. */
export interface UpResult {
  /**
   * It is -1 if there was no collection to take it from.
   */
  readonly attrType: number;
  readonly old_attr: number;
  readonly new_attr: number;
}

/** Celebrates collections that have grown. */
export class CollectionUpResultPage extends PageBase {
  override readonly viewName = 'DaoShi_TSCGUI';
  private result!: UpResult;

  setData(result: UpResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { attrType, old_attr, new_attr } = this.result;
    const fireworks = view.addChild(new FireworksEffect());
    // The fireworks are cleared together with the scope of the page, so they do not outlive it.
    scope.add(() => fireworks.clear());
    fireworks.Play();
    view.ani1.play(0, false);
    view.image_old.skin = getSkinByAttrType(attrType);
    view.image_new.skin = view.image_old.skin;
    view.txt_old.text = `属性+${old_attr}`;
    view.txt_new.text = `属性+${new_attr}`;
    // One attribute is all that a result holds, so these boxes stay hidden.
    for (const box of [view.box_attr1, view.box_attr2, view.box_attr3]) box.visible = false;
  }
}
