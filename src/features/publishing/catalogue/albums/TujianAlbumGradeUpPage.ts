/*
 * Puts the old and new grade of an album side by side, each with its picture and the bonus it
 * brings, and lets off fireworks. `setData` has to come before the page opens, because the texts
 * are filled once on opening.
 */
import { readObject } from '../../../../core/readJson';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { FireworksEffect } from '../../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

/** An album that has risen, with its grade before. */
export interface AlbumRise {
  id: number;
  old: number;
  lv: number;
}

/** Celebrates the new grade of an album. */
export class TujianAlbumGradeUpPage extends PageBase {
  override readonly viewName = 'TuJian_ZJTSUI';
  protected override _asset = ['tujian', 'shengji'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  private rise: Partial<AlbumRise> = {};
  private readonly fireworks = new FireworksEffect();

  /** As the server tells it, read or not. */
  setData(rise: AlbumRise | string): void {
    // Text that cannot be read as an object ends as an empty rise, whose id 0 is then looked up
    // like any other.
    this.rise = (typeof rise === 'string' ? readObject(rise) : rise) ?? {};
  }

  protected override init(): void {
    this.view.addChild(this.fireworks);
  }

  protected override onOpen(): void {
    const { view } = this;
    const { id = 0, old = 0, lv = 0 } = this.rise;
    const row = TemplateStore.getAlbumTempById(id);
    // Without a template row nothing is filled in and no fireworks start.
    if (!row) return;
    const gradeOf = (grade: number) => `${AssetPath.ui}tongyong/tu_di_zjj${grade}.png`;
    // Grade 1 stands at index 0, so a rise from 2 to 3 reads entries 1 and 2. A grade without an
    // entry, such as 0, shows 0%.
    const bonusOf = (grade: number) => `专属录制时艺人属性+${row.zhuanshu_add[grade - 1] ?? 0}%`;
    view.image_old_stage.skin = gradeOf(old);
    view.image_new_stage.skin = gradeOf(lv);
    view.label_old_desc.text = bonusOf(old);
    view.label_new_desc.text = bonusOf(lv);
    this.fireworks.Play();
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }
}
