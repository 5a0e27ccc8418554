/*
 * Plays one duel as a timed sequence: the heads appear and part, banners and rows of records slide
 * in, and the two records of this stage count up their sales, clash and get their verdicts.
 * setData sorts the fighters into sides, and prepare puts both back to their starting positions
 * before the sequence runs. A side, 0 or 1, is at once an index into the position tables and the
 * suffix of the view names. Effects are collected in bursts, from which judge and close destroy
 * them.
 */
import { app } from '../../../../core/app';
import { EffectTable } from '../../../../core/assets/EffectTable';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent, type Node, tween } from '../../../../engine';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { recordTitle } from '../../../publishing/recordTitle';
import type { SingerFight, SingerPlayer, SingerRecord } from '../contest';
import { SingerRecordIcon } from './SingerRecordIcon';
import { SingerStepPanel } from './SingerStepPanel';

/** The opponent stands above, the player below. */
const [OPPONENT, PLAYER] = [0, 1] as const;
const both = [OPPONENT, PLAYER] as const;
type Side = (typeof both)[number];

/** Where things of the two sides come from, and where they stay. */
const heads = { start: [231, 552], end: [83, 708], middle: 316.5, corner: 67 } as const;
/**
 * Values of y by side; the x of the banners stays.
 */
const banners = { hidden: [-82, 797], shown: [0, 699] } as const;
const sides = { hidden: -119, shown: -10 } as const;
const frames = { from: [143, 163] } as const;
/**
 * Values of y by side. The two come in from outside, rest 318 apart and close to 245 before they
 * clash.
 */
const records = { from: [178, 602], at: [231, 549], close: [270, 515], small: 0.8 } as const;

/** Where the verdicts burst on the record of whom they are about, by whether he wins. */
const verdicts = {
  won: { [PLAYER]: [-81, -63], [OPPONENT]: [-70.5, -84] },
  lost: { [PLAYER]: [-78, -76], [OPPONENT]: [-74, -69.5] },
} as const;

const COLUMNS = 2;
const [CELL_WIDTH, CELL_HEIGHT, EDGE_X, EDGE_Y] = [62, 64, 14, 10];
const NAME_WIDTH = 8;
const COUNT_TIME = 300;

/** The player's own duel of a stage: both show a record, and the one that sells better wins. */
export class SingerDuelPanel extends SingerStepPanel {
  override readonly viewName = 'PingJiang_JJSUI';
  private fighters!: Readonly<Record<Side, SingerPlayer>>;
  private hasWon = false;
  /**
   * Index of the record that both sides put forward. It comes from app.singerMgr.curStage, which
   * the page sets while it lights the marks.
   */
  private stage = 0;
  private icons: RecordIcon[] = [];
  private rows: SingerRecordIcon[][] = [];
  private bursts: EffectSprite[] = [];

  protected override onCreate(): void {
    this.icons = both.map((side) => new RecordIcon(this.view[`box_record${side}`].view_cp));
    this.rows = both.map((side) =>
      Array.from({ length: 5 }, (_, i) => {
        const icon = this.view[`box_cp${side}`].addChild(new SingerRecordIcon());
        const [x, y] = placeOf(i);
        icon.position.set(x, y);
        return icon;
      }),
    );
  }

  setData({ player1, player2, winner }: SingerFight): void {
    const isFirst = player1.isMain();
    this.fighters = isFirst
      ? { [PLAYER]: player1, [OPPONENT]: player2 }
      : { [PLAYER]: player2, [OPPONENT]: player1 };
    // winner is 1 when player1 has won. If the player is player2 and winner is not 1, both sides
    // are false, so he has won.
    this.hasWon = isFirst === (winner === 1);
    this.stage = app.singerMgr.curStage;
    for (const side of both) this.prepare(side);
    // Stays hidden in this panel; clash only reads its position.
    this.view.image_vs.visible = false;
    const hasRecords = both.some((side) => this.recordOf(side).id > 0);
    // With a record on either side, the entrance waits until the rows have slid in, 2000 + 300;
    // without one it starts together with them. judge follows at 4400 or 4100.
    const shown = hasRecords ? 2300 : 2000;
    this.scope.play([
      [0, this.showHeads],
      [200, () => this.burst(EffectTable.EFFECT_SINGER_VS, this.view.box_duel, 89, 246.5)],
      [1200, this.partHeads],
      [1700, this.showBanners],
      [2000, this.showRows],
      [shown, this.showRecords],
      [shown + 1000, this.meet],
      [shown + 1300, this.clash],
      [shown + 2100, this.judge],
    ]);
  }

  override close(): void {
    for (const effect of this.bursts.splice(0)) effect.destroy();
    for (const row of this.rows) for (const icon of row) icon.clear();
    for (const icon of this.icons) icon.clear();
    super.close();
  }

  private recordOf(side: Side): SingerRecord {
    return this.fighters[side].records[this.stage];
  }

  /** Everything waits outside, as after the last duel. */
  private prepare(side: Side): void {
    const fighter = this.fighters[side];
    const { view } = this;
    const head = view[`box_head${side}`];
    const banner = view[`box_banner${side}`];
    const record = view[`box_record${side}`];
    head.img_head.skin = fighter.head;
    // The head first carries the total sales; partHeads puts the name there, while label_total
    // keeps the figure.
    head.label_name.text = `总销量：${TextHelper.sampleNum(fighter.totalSale)}`;
    head.position.set(heads.middle, heads.start[side]);
    head.scaleBoth(0);
    view[`label_total${side}`].text = head.label_name.text;
    banner.y = banners.hidden[side];
    view[`box_side${side}`].x = sides.hidden;
    // They come from behind the edge of the hall.
    banner.alpha = view[`box_side${side}`].alpha = 0;
    view[`image_sel${side}`].visible = false;
    record.visible = false;
    // judge leaves the loser gray and the state pictures visible, so both are reset before the
    // next duel.
    record.gray = false;
    record.scaleBoth(1);
    record.image_state.visible = false;
    // True for the player when he has won and for the opponent when the player has not, as false
    // === false counts too.
    const isWinner = this.hasWon === (side === PLAYER);
    record.image_state.skin = `${AssetPath.ui}pingjiang_tongyong/tu_${isWinner ? 'jj' : 'tt'}.png`;
    this.fillRow(side);
    const { id, name, compound_info } = this.recordOf(side);
    // An id of 0 means no record: its picture is hidden and the icon is left alone.
    record.view_cp.visible = id > 0;
    if (id) this.icons[side].setData(id, 0, false, false, compound_info);
    HtmlTextHelper.setHtmlText(record.label_cp, recordTitle(name, NAME_WIDTH));
    record.label_sale.text = '0';
  }

  /** The records of earlier stages have had their turn. */
  private fillRow(side: Side): void {
    this.rows[side].forEach((icon, i) => {
      const { id, compound_info } = this.fighters[side].records[i];
      icon.setData(id, compound_info);
      // At stage 2 the icons 0 and 1 are gray, and get their mark only where there was a record.
      icon.gray = i < this.stage;
      this.view[`image_ytz${side}_${i}`].visible = i < this.stage && id > 0;
    });
  }

  private showHeads(): void {
    for (const side of both)
      this.move(this.view[`box_head${side}`], { scaleX: 1, scaleY: 1 }, 300, 'backOut');
  }

  private partHeads(): void {
    for (const side of both) {
      const head = this.view[`box_head${side}`];
      head.label_name.text = TextHelper.getPlayerName(this.fighters[side].name);
      this.move(head, { x: heads.corner, y: heads.end[side] }, 500, 'sineOut');
    }
  }

  private showBanners(): void {
    for (const side of both)
      this.move(this.view[`box_banner${side}`], { y: banners.shown[side], alpha: 1 }, 300, 'sineOut');
  }

  private showRows(): void {
    for (const side of both) {
      this.move(this.view[`box_side${side}`], { x: sides.shown, alpha: 1 }, 300, 'backOut');
      const frame = this.view[`image_sel${side}`];
      const [x, y] = placeOf(this.stage);
      frame.visible = this.recordOf(side).id > 0;
      // The frame starts level with its cell and only slides along x, to end 5 pixels left of and
      // above the icon.
      frame.position.set(frames.from[side], y - 5);
      this.move(frame, { x: x - 5 }, 300, 'sineOut');
    }
  }

  private showRecords(): void {
    for (const side of both) {
      const record = this.view[`box_record${side}`];
      record.visible = true;
      record.alpha = 0;
      record.y = records.from[side];
      this.move(record, { y: records.at[side], alpha: 1 }, 200);
      const counter = { sale: 0 };
      const { sale } = this.recordOf(side);
      const show = () => {
        record.label_sale.text = TextHelper.sampleNum(counter.sale);
      };
      // Waits out the 200 ms in which the record fades in. show is passed for the end as well, so
      // the exact figure is what stays.
      tween.to(counter, { sale }, COUNT_TIME, 'linear', show, 200, show);
      // counter is a plain object and no node of the view, so it needs its own clearing.
      this.scope.add(() => tween.clearAll(counter));
    }
  }

  private meet(): void {
    for (const side of both)
      this.move(
        this.view[`box_record${side}`],
        { y: records.close[side], scaleX: records.small, scaleY: records.small },
        300,
      );
  }

  private clash(): void {
    for (const side of both) {
      const record = this.view[`box_record${side}`];
      // Put back in place while hidden, so that judge can show the records at full size where they
      // stood before meet.
      record.visible = false;
      record.y = records.at[side];
      record.scaleBoth(1);
    }
    const { x, y } = this.view.image_vs;
    this.burst(EffectTable.EFFECT_SINGER_ZD, this.view.box_duel, x, y, true);
  }

  private judge(): void {
    // The clash effect loops, and would go on behind the verdicts without this.
    for (const effect of this.bursts.splice(0)) effect.destroy();
    const offsets = this.hasWon ? verdicts.won : verdicts.lost;
    for (const side of both) {
      const record = this.view[`box_record${side}`];
      const isWinner = this.hasWon === (side === PLAYER);
      const [x, y] = offsets[side];
      record.visible = true;
      record.gray = !isWinner;
      const effect = this.burst(
        isWinner ? EffectTable.EFFECT_SINGER_JJ : EffectTable.EFFECT_SINGER_TT,
        record,
        x,
        y,
      );
      // The still picture takes over when the effect has played through; prepare has already
      // chosen it.
      effect.listenOnce(EngineEvent.COMPLETE, this, () => {
        record.image_state.visible = true;
      });
    }
  }

  private burst(
    effect: ConstructorParameters<typeof EffectSprite>[0],
    parent: Node,
    x: number,
    y: number,
    loops = false,
  ): EffectSprite {
    const sprite = parent.addChild(new EffectSprite(effect));
    sprite.setScale(2);
    sprite.position.set(x, y);
    sprite.play(loops);
    this.bursts.push(sprite);
    return sprite;
  }
}

/**
 * Rows of two: i = 3 gives column 1 and row 1, so x = 14 + 62 = 76 and y = 10 + 64 = 74.
 */
const placeOf = (i: number): [x: number, y: number] => [
  EDGE_X + CELL_WIDTH * (i % COLUMNS),
  EDGE_Y + CELL_HEIGHT * Math.floor(i / COLUMNS),
];
