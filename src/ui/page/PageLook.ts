import { app } from '../../core/app';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import { Image, type Node, Sprite, timer, tween, type View } from '../../engine';
import { UIColor } from '../registry/UIColor';

/** How far below the screen a bottom begins that slides in. */
const BELOW = 130;
/** Pictures at least as tall are painted to fill the screen behind a page. */
const BACKDROP = 1500;

/** What pages may have: parts that stand at the edges of the screen, and what closes them. */
export type PageView = View & {
  box_top?: Node;
  box_body?: Node;
  box_bottom?: Node;
  txt_close?: Node;
  btn_close?: Node;
};

/** How a page stands on the screen: darkness behind it, the view in the middle, its top and bottom at the edges. */
export class PageLook {
  /** Lies behind the view and takes the taps beside it. */
  readonly black = new Sprite();
  private readonly designed = new Map<Node, number>();

  constructor(private readonly page: Node) {
    this.black.mouseEnabled = true;
    page.addChildAt(this.black, 0);
  }

  /** 0 covers nothing. */
  darken(alpha: number): void {
    this.black.visible = alpha > 0;
    this.black.alpha = alpha;
  }

  layout(view: PageView | undefined): void {
    const { black, page } = this;
    black.setSize(page.width, page.height);
    black.graphics.clear();
    black.graphics.drawRect(0, 0, page.width, page.height, UIColor.COLOR_BLACK);
    if (!view) return;

    const { box_top: top, box_body: body, box_bottom: bottom, txt_close: hint, btn_close: close } = view;
    // The place that follows from a new size counts, not where a motion was going.
    for (const node of [view, top, bottom]) if (node) tween.clearAll(node);
    view.scaleBoth(Math.min(page.width / view.width, page.height / Math.min(view.height, DESIGN_HEIGHT)));
    view.position.set(page.width / 2, page.height / 2);
    this.fillScreen(view);
    if (top) top.y = this.inDesign(top, 'y') - app.top_offsetY;
    if (body) {
      body.y = this.inDesign(body, 'y') - app.top_offsetY;
      body.height = DESIGN_HEIGHT + app.top_offsetY + app.bottom_offsetY;
    }
    if (bottom) bottom.y = this.inDesign(bottom, 'y') + app.bottom_offsetY;
    if (hint) hint.y = this.inDesign(hint, 'y') + app.bottom_offsetY;
    // A button that covers the whole page, to be closed by a tap anywhere.
    if (close && this.inDesign(close, 'height') === DESIGN_HEIGHT) {
      close.y = -app.top_offsetY;
      close.height = DESIGN_HEIGHT + app.top_offsetY + app.bottom_offsetY;
    }
  }

  /** On a screen longer than its backdrop that grows from the middle. */
  private fillScreen(view: PageView): void {
    const middle = view.height / 2;
    for (const picture of view.children) {
      if (!(picture instanceof Image)) continue;
      if (picture.width < DESIGN_WIDTH || picture.height < BACKDROP) continue;
      const growth = Math.max(this.page.height / view.scaleY / picture.height, 1);
      if (growth === 1 && !this.designed.has(picture)) continue;
      picture.scaleBoth(growth);
      picture.x = (DESIGN_WIDTH - picture.width * growth) / 2;
      picture.y = middle + (this.inDesign(picture, 'y') - middle) * growth;
    }
  }

  /** A popup grows from its middle. */
  popIn(view: View): void {
    const { scaleX, scaleY } = view;
    view.scaleBoth(0.1);
    tween.to(view, { scaleX, scaleY }, 200, 'sineOut');
  }

  /** The top and the bottom of a page that fills the screen come in from outside. */
  slideIn({ box_top: top, box_bottom: bottom }: PageView): void {
    if (top) slide(top, top.y - top.height - app.top_offsetY);
    if (bottom) slide(bottom, bottom.y + app.bottom_offsetY + BELOW);
  }

  /**
   * A button over the whole page comes later: the tap that opened the page must not close it. Whether it is visible
   * is up to the page all the while.
   */
  delay(button: Node): void {
    button.renderable = false;
    timer.once(200, this, this.fadeIn, [button]);
  }

  end(): void {
    timer.clearAll(this);
  }

  private fadeIn(button: Node): void {
    button.renderable = true;
    button.alpha = 0;
    tween.to(button, { alpha: 1 }, 400, 'sineOut');
  }

  /** What the scene says, however often it was changed since. */
  private inDesign(node: Node, property: 'y' | 'height'): number {
    if (!this.designed.has(node)) this.designed.set(node, node[property]);
    return this.designed.get(node)!;
  }
}

function slide(node: Node, from: number): void {
  const { y } = node;
  node.y = from;
  tween.to(node, { y }, 400, 'sineOut');
}
