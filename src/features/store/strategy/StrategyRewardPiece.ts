/*
 * Builds the pictures that lie under the papers. pieceView picks the small or the big class from
 * the piece, the base class sizes and places the view on the board, and onCreate of the subclass
 * chooses the image. The piece itself stays unchanged and answers later questions about cells,
 * index and reward.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { CHEST, COLUMNS, type Piece } from './board';

/** The side of a paper. */
export const CELL = 115;

/** A present below the papers. */
export abstract class StrategyRewardPiece extends ItemViewBase {
  constructor(
    protected readonly piece: Piece,
    size: number,
  ) {
    // The piece field is set only after super() returns, so onCreate, which reads it, must not run
    // inside the base constructor.
    super();
    this.setSize(size, size);
    this.anchorX = this.anchorY = 0.5;
    const { anchor } = piece;
    // The view is anchored at its centre, hence the added half size. A big piece whose first cell
    // is 8 lies in column 2, row 1, with its centre at x = 230 + 115 = 345 and y = 115 + 115 =
    // 230.
    this.position.set(CELL * (anchor % COLUMNS) + size / 2, CELL * Math.floor(anchor / COLUMNS) + size / 2);
  }

  getUesedGrid(): readonly number[] {
    return this.piece.cells;
  }
  getRewardIdx(): number {
    return this.piece.index;
  }
  getReward(): { id: number; count: number } {
    return { id: this.piece.item, count: this.piece.count };
  }
  clear(): void {}
}

/** Under one paper. */
export class StarStrateSmallPiece extends StrategyRewardPiece {
  override readonly viewName = 'component.MingXingGongLueT_WP2UI';

  constructor(piece: Piece) {
    super(piece, CELL);
  }
  protected override onCreate(): void {
    this.view.image_icon.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(this.piece.item)?.icon}.png`;
  }
}

/** Under four papers: a chest, or something of an artist. */
export class StarStrateBigPiece extends StrategyRewardPiece {
  override readonly viewName = 'component.MingXingGongLueT_WPUI';

  constructor(piece: Piece) {
    super(piece, 2 * CELL);
  }
  protected override onCreate(): void {
    // For anything but a chest, pos is taken as the id of the artist whose icon is shown.
    const { type = 0, quality = 1, pos = 0 } = TemplateStore.getItemTempById(this.piece.item) ?? {};
    const artist = TemplateStore.getArtistTempById(pos);
    this.view.image_icon.skin =
      type === CHEST
        ? `${AssetPath.ui}baoxiang/tu_bx${quality}.png`
        : `${AssetPath.icon}${artist?.icon ?? ''}.png`;
  }
}

export const pieceView = (piece: Piece): StrategyRewardPiece =>
  piece.isSmall ? new StarStrateSmallPiece(piece) : new StarStrateBigPiece(piece);
