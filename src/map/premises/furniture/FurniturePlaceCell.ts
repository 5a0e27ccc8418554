/*
 * Shows one piece of furniture in the strip of ZhuangxiuFzPage and reports when the player presses
 * it. The cell does not time the hold itself: it sends itself along with DOWN_FURNITURE, and the
 * page then calls updateJD each frame until the hold is complete or broken off, and clearJD after
 * that.
 */
import { app } from '../../../core/app';
import { EngineEvent, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { GameMgr } from '../../GameMgr';
import { isPlaced, pictureOf, placingEffect } from './furnitureRules';

const GROW_MS = 250;
/** The disc that fills while the player holds the furniture. */
const DISC = { x: 111, y: 111.5, radius: 110 };

/** Furniture that the player lifts by holding it. */
export class FurniturePlaceCell extends ItemViewBase {
  override readonly viewName = 'component.ZhuangXiuT_ZXUI';
  /**
   * Read by the page when the press arrives, to know which furniture is held.
   */
  info: Row<'tb_zhuangxiu'> | undefined;

  protected override onCreate(): void {
    this.view.box_jd.visible = false;
    this.view.listen(EngineEvent.MOUSE_DOWN, this, this.press);
  }

  override set dataSource(furniture: Row<'tb_zhuangxiu'>) {
    this.info = furniture;
    const { view } = this;
    view.image_bg.skin = `${AssetPath.ui}zhuangxiu/tu_zxdk${furniture.quality - 1}.png`;
    view.lab_name.text = furniture.name;
    view.img_photo.skin = pictureOf(furniture);
    view.image_used.visible = isPlaced(furniture);
    HtmlTextHelper.setHtmlText(view.label_eff, placingEffect(furniture));
  }

  /** Grows out of nothing after a while. */
  popIn(delay: number): void {
    const { box_root } = this.view;
    // Choosing tabs quickly calls this again while an earlier growth is still waiting or running;
    // that one has to go before the scale is set to 0.
    tween.clearAll(box_root);
    box_root.scaleBoth(0);
    tween.to(box_root, { scaleX: 1, scaleY: 1 }, GROW_MS, 'sineOut', undefined, delay);
  }

  /** How long it has been held, as a part of the time that it takes. */
  updateJD(part: number): void {
    const { box_jd, box_mask } = this.view;
    box_jd.visible = true;
    box_mask.graphics.clear();
    // Angles are in degrees and start at the top, at -90. Half the time gives an end of 90, so the
    // right half is filled.
    box_mask.graphics.drawPie(DISC.x, DISC.y, DISC.radius, -90, 360 * part - 90, UIColor.COLOR_BLACK);
  }

  clearJD(): void {
    this.view.box_jd.visible = false;
  }

  protected override onDestroy(): void {
    // A delayed growth may still be pending and would go on changing a node that is being
    // destroyed.
    tween.clearAll(this.view.box_root);
    super.onDestroy();
  }

  private press(): void {
    // Furniture that already stands in its place cannot be lifted, so the page never hears of the
    // press.
    if (!this.info || isPlaced(this.info)) return;
    this.view.box_mask.graphics.clear();
    app.gameMgr.event(GameMgr.DOWN_FURNITURE, this);
  }
}
