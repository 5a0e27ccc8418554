import { AssetPath } from '../../../../ui/registry/AssetPath';
import { SingerStepPanel } from './SingerStepPanel';

const FINAL = 4;
/** How many are left before a stage and after it, and its emblem. */
const looks = [
  ['tu_shu5', 'tu_shu4', 'tu_bs1'],
  ['tu_shu4', 'tu_shu3', 'tu_bs1'],
  ['tu_shu3', 'tu_shu2', 'tu_bs1'],
  ['tu_shu2', 'tu_shu1', 'tu_bs2'],
] as const;

const pictureOf = (name: string) => `${AssetPath.ui}pingjiang/${name}.png`;

/** An envelope opens, and announces the next stage. */
export class SingerStageIntroPanel extends SingerStepPanel {
  override readonly viewName = 'PingJiang_PJKSUI';

  setData(stage: number): void {
    const { view } = this;
    view.box_0.visible = stage < FINAL;
    view.box_1.visible = stage === FINAL;
    const look = looks[stage];
    if (look) {
      const [before, after, emblem] = look.map(pictureOf);
      view.img_type_0.skin = before;
      view.img_type_1.skin = after;
      view.image_icon0.skin = view.image_icon1.skin = emblem;
    } else view.image_icon2.skin = view.image_icon3.skin = pictureOf('tu_bs3');
    view.ani1.play(0, false);
  }
}
