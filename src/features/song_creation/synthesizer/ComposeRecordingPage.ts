/*
 * Fills the time between a started mix and the page that follows it. On opening it shows the
 * title, covers and singers from the player's compose info, then redraws a ring on each frame,
 * timed by the length of ani2. When that animation has played once, the next page opens and this
 * one closes. Without usable info or a template for its id, it closes at once and starts nothing.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { clock, timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { coverOf } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { recordTitle } from '../../publishing/recordTitle';
import { type ComposeInfo, readCompose } from './synthesis';

const NAME_WIDTH = 24;
const places = [0, 1, 2, 3, 4] as const;
/** The part of the ring that is filled. */
const Ring = { MIDDLE: 209, RADIUS: 210, TOP: -90, COLOR: '#129eec' } as const;

/** The new record is being recorded: its disc turns until a ring has closed around it. */
export class ComposeRecordingPage extends PageBase {
  override readonly viewName = 'HeChengQi_LZBXUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];
  protected override _isTweenOpen = false;
  private begun = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    const info = readCompose(app.player.GetCphcInfo());
    if (!info || !TemplateStore.getChangpianTempById(info.id)) {
      this.close();
      return;
    }
    this.showRecord(info);
    const lights = view.image_bg.addChild(new EffectSprite(EffectTable.EFFECT_COMPOSE_RECORDING));
    lights.position.set(0, 150);
    lights.play(true);
    scope.add(() => lights.destroy());
    // Set before the first drawRing, which measures the elapsed time from here.
    this.begun = clock.now;
    timer.frameLoop(1, this, this.drawRing);
    this.drawRing();
    scope.playOnce(view.ani2, this.goOn);
  }

  private showRecord({ name, compound_info, star_list = [] }: ComposeInfo): void {
    const { view } = this;
    view.txt_name.innerHTML = recordTitle(name, NAME_WIDTH);
    compound_info.forEach((id, i) => {
      const song = TemplateStore.getChangpianTempById(id);
      if (song) view[`image_head_${i}`].skin = coverOf(song);
    });
    for (const i of places) {
      // A seat past the end of star_list is looked up as 0; a seat for which no template is found
      // is hidden.
      const singer = TemplateStore.getArtistTempById(star_list[i] ?? 0);
      view[`view_head_${i}`].visible = !!singer;
      if (singer) view[`view_head_${i}`].image_head.skin = `${AssetPath.icon}${singer.icon_1}.png`;
    }
  }

  private drawRing(): void {
    const { mask_sp, ani2 } = this.view;
    const { MIDDLE, RADIUS, TOP, COLOR } = Ring;
    // The end of the pie stays near the top while its start runs backwards: -90 at first, -270 at
    // half time, -450 for the full turn. The limit of 1 holds it there if a frame comes after the
    // duration is over.
    const start = TOP - 360 * Math.min((clock.now - this.begun) / ani2.duration, 1);
    mask_sp.graphics.clear();
    mask_sp.graphics.drawPie(MIDDLE, MIDDLE, RADIUS, start, TOP + 1, COLOR);
  }

  private goOn(): void {
    app.uiRoot.general.open(PageId.COMPOSE_HY_PAGE);
    this.close();
  }
}
