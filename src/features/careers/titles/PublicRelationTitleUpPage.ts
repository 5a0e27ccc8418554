/*
 * Shows the effect of an artist's new title together with that of the one before it, and plays
 * fireworks. `setData` has to store the title id before `onOpen` reads it.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { effectOf, titlePicture } from './titles';

/** An artist has a new title. */
export class PublicRelationTitleUpPage extends PageBase {
  override readonly viewName = 'YiRenDongTai_CHSJUI';
  protected override _asset = ['chengjiu', 'shengji', 'yirendongtai'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private title = 0;

  setData(title: number): void {
    this.title = title;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // The title before has the id one lower: for 5 these are rows 4 and 5.
    const [before, now] = [this.title - 1, this.title].map((id) => TemplateStore.getStar_titleTempById(id));
    // Without a row for the new title the page closes; a missing earlier row only leaves its label
    // unset.
    if (!now) {
      this.close();
      return;
    }
    if (before) view.label_old_attr0.text = effectOf(before);
    view.label_new_attr0.text = effectOf(now);
    view.image_title.skin = titlePicture(now);
    const fireworks = view.addChild(new FireworksEffect());
    fireworks.Play();
    scope.add(() => fireworks.clear());
  }
}
