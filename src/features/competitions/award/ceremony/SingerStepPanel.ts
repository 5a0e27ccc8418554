import { app } from '../../../../core/app';
import { type Box, type Image, tween, type View } from '../../../../engine';
import type { EaseName } from '../../../../engine/time/ease';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const [SLIDE_FROM, SLIDE_TIME, SLIDE_STEP, SLIDE_AFTER] = [-596, 200, 80, 300];
/** The names of the stages count from 2. */
const FIRST_TITLE = 2;

/** What a scene may have: a window that pops in, parts that slide in, and the title of the stage. */
type StepView = View & { box_root?: Box; panel_player_0?: Box; img_area?: Image };

/** A scene of the ceremony. It stays as long as the page, which shows one after the other. */
export class SingerStepPanel extends ItemViewBase {
  private onClosed: (() => void) | undefined;

  constructor(protected readonly slot = 0) {
    super();
    this.visible = false;
    // The whole screen takes the tap that goes on.
    this.mouseThrough = true;
  }

  open(onClosed?: () => void): void {
    const view = this.view as StepView;
    view.mouseThrough = true;
    this.onClosed = onClosed;
    this.visible = true;
    const { box_root, panel_player_0, img_area } = view;
    if (box_root) {
      box_root.scaleBoth(0);
      this.move(box_root, { scaleX: 1, scaleY: 1 }, SLIDE_TIME);
    }
    panel_player_0?.children.forEach((child, i) => {
      child.x = SLIDE_FROM;
      this.move(child, { x: 0 }, SLIDE_TIME, 'sineOut', SLIDE_AFTER + SLIDE_STEP * i);
    });
    if (img_area)
      img_area.skin = `${AssetPath.ui}pingjiang/bt_jjs_${app.singerMgr.curStage + FIRST_TITLE}.png`;
  }

  /** Hides it. Whatever it still had to show ends with that. */
  close(): void {
    this.scope.end();
    this.visible = false;
    const { onClosed } = this;
    this.onClosed = undefined;
    onClosed?.();
  }

  /** A motion that ends with the scene. */
  protected move<T extends object>(
    target: T,
    to: { [K in keyof T]?: number },
    ms: number,
    ease: EaseName = 'linear',
    delay = 0,
  ): void {
    tween.to(target, to, ms, ease, undefined, delay);
    this.scope.add(() => tween.clearAll(target));
  }
}
