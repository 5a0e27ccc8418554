/*
 * Runs the prize draw of the seven-day event: it shows the prizes, asks the server for a draw and
 * lets a light travel to the prize that was won. Which prizes are gone is read from the player's
 * bits through left, and the masks, the button and the price follow from that. A draw goes from
 * draw to onAnswer, then run plays the light, and its last step shows the reward and refreshes the
 * cells. Until then the reward waits in a field, so that a late answer or closing the panel can
 * still show it.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { companyWeek, weekEnd } from '../../../objects/global/days';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { showRules } from '../../../ui/root/showRules';
import { drawPrice, groupOf, prizesOf, Tab } from './rules';

const RULES = 184;
/** After this time a draw without an answer can be tried again. */
const PATIENCE = 5000;
/** The light goes round the prizes that are left twice, and slows down for the last way. */
const ROUNDS = 2;
/**
 * Pause after each step of the light, first for the quick rounds and then for the slow end.
 */
const [FAST, SLOW] = [64, 128];
const EFFECTS_AFTER = 100;

type Place =
  | 'image_star'
  | 'box_cd'
  | 'box_led'
  | 'box_sound'
  | 'box_light1'
  | 'image_title'
  | 'box_sp'
  | 'btn_buy'
  | 'image_stage';

/** Lights of the stage. Two of a kind stand at both sides and mirror each other. */
const lights: readonly (readonly [
  effect: keyof typeof EffectTable,
  place: Place,
  count: 1 | 2,
  scale: number,
])[] = [
  ['EFFECT_ACT_CZKZ_LIGHT0', 'image_star', 2, 1],
  ['EFFECT_ACT_CZKZ_CD', 'box_cd', 2, 1],
  ['EFFECT_ACT_CZKZ_LED', 'box_led', 2, 1],
  ['EFFECT_ACT_CZKZ_SOUND', 'box_sound', 2, 1],
  ['EFFECT_ACT_CZKZ_LIGHT1', 'box_light1', 2, 1.4],
  ['EFFECT_ACT_CZKZ_TITLE', 'image_title', 1, 1],
  ['EFFECT_ACT_CZKZ_BUBBLE', 'box_sp', 1, 1.425],
  ['EFFECT_ACT_BTN0', 'btn_buy', 1, 1],
  ['EFFECT_ACT_CZKZ_STAR', 'image_star', 1, 1],
  ['EFFECT_ACT_CZKZ_STAGE', 'image_stage', 1, 1],
];

/** Ten prizes: each draw wins another of them, and costs more than the one before. */
export class SevendayDrawPanel extends InsertedPanel<'activity.QiRiZhuLi_CZKZUI'> {
  private readonly week = groupOf(companyWeek(), Tab.DRAW);
  private readonly prizes = prizesOf(this.week);
  private readonly drawing = this.scope.asking(this.updateState, PATIENCE);
  private figure!: ArtistFigure;
  private cells: ItemTipGrid[] = [];
  /** What a running draw has won, until the light has found it. */
  private reward: readonly number[] = [];

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const { item_0, item_1, item_2, item_3, item_4, item_5, item_6, item_7, item_8, item_9 } = view;
    const places = [item_0, item_1, item_2, item_3, item_4, item_5, item_6, item_7, item_8, item_9];
    this.cells = places.map((place, i) => {
      // There are ten places, but the group may hold fewer prizes. A place without one gets an
      // undefined item, and the comparison with 0 then hides its cell.
      const [item, count] = this.prizes[i]?.reward ?? [];
      const cell = new ItemTipGrid(place);
      cell.visible = item > 0;
      cell.setData(item, count, true);
      return cell;
    });
    this.figure = view.image_ava.addChild(new ArtistFigure());
    view.image_sel.visible = false;
    const artist = TemplateStore.getItemTempById(this.prizes[0]?.reward[0])?.pos;
    if (artist) this.figure.loadSkeleton(artist, 80, 250);
    scope.result('OPRATE_HUODONG', this.onAnswer);
    scope.tap(view.box_btn, this.draw);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.watch(app.player, 'QrmbJiFen', this.showPrice);
    this.setTime(weekEnd());
    this.updateState();
    timer.once(EFFECTS_AFTER, this, this.shine);
  }

  protected override onClose(): void {
    // Closing during the light cuts the animation short, so the reward that is still waiting is
    // shown here.
    this.showReward();
    for (const cell of this.cells) cell.destroy();
    this.figure.destroy();
    super.onClose();
  }

  /** The places of the prizes that are left. */
  private get left(): number[] {
    const player = app.player;
    // Returns positions in the prize list, which are also cell indices; order serves only to find
    // the bit of the player. An empty array makes flatMap drop a prize that is won.
    return this.prizes.flatMap(({ order }, i) => (player.GetNsdCzkzBit(order) ? [] : i));
  }

  private updateState(): void {
    const { left } = this;
    this.cells.forEach(({ viewUI }, i) => {
      viewUI.img_black.visible = !left.includes(i);
    });
    this.view.btn_buy.disabled = left.length === 0;
    this.showPrice();
  }

  private get price(): readonly number[] {
    // The price depends on how many prizes are gone: with ten prizes and seven left, the step
    // asked for is 3.
    return drawPrice(this.week, this.prizes.length - this.left.length);
  }

  private showPrice(): void {
    const { image_cost, txt_cost_tence } = this.view;
    const [item, count] = this.price;
    image_cost.skin = item ? `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png` : '';
    txt_cost_tence.text = item ? TextHelper.sampleNum(count) : '免 费';
    const isAffordable = !item || app.itemMgr.getMaterialCount(item) >= count;
    txt_cost_tence.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private draw(): void {
    const { price, view } = this;
    // A price without an item means a free draw, which skips the check of the player's stock.
    if (view.btn_buy.disabled || (price[0] && !app.itemMgr.checkItemCount(price))) return;
    view.btn_buy.disabled = true;
    this.drawing.ask(true, () => app.network.call_nsd_czkz());
  }

  private onAnswer(result: OperationResult): void {
    // The wait is ended before the kind of result is looked at. If another result arrives while a
    // draw is awaited, the state is refreshed so that the button does not stay locked.
    const isAwaited = this.drawing.answered();
    if (!result.is('OPRATE_HUODONG_SEVEN_DAY_CZKZ')) {
      if (isAwaited) this.updateState();
      return;
    }
    const { index, award } = result.object;
    // An answer may come late, while the light still looks for the next prize.
    this.showReward();
    this.reward = readPairs(award);
    // The server counts prizes from 1, the cells from 0.
    this.run(index - 1);
  }

  /** The prize has been won already, but only the light tells. */
  private run(won: number): void {
    // Read from the masks and not from left, since the player's bit for the new prize may be set
    // already. The prize would then be missing from the way, and indexOf would give -1.
    const isOpen = this.cells.map(({ viewUI }) => !viewUI.img_black.visible);
    const way = this.prizes.flatMap((_, i) => (isOpen[i] ? i : []));
    // With places 0, 3, 5 and 9 open and 5 won, this is 2 * 4 + 2 = 10. Step 10 lands on way[10 %
    // 4], which is place 5.
    const steps = ROUNDS * way.length + way.indexOf(won);
    const { image_sel } = this.view;
    let time = 0;
    const moves = Array.from({ length: steps + 1 }, (_, step): [number, () => void] => {
      const at = time;
      // The first two steps of the last way are still fast. In the example above steps 0 to 9 add
      // 64 each, step 10 starts at 640, and the reward follows at 768.
      time += step > ROUNDS * way.length + 1 ? SLOW : FAST;
      return [at, () => this.light(way[step % way.length])];
    });
    image_sel.visible = true;
    this.scope.play([
      ...moves,
      [
        time,
        () => {
          this.showReward();
          this.updateState();
        },
      ],
    ]);
  }

  private light(place: number): void {
    const { x, y, width, height, scaleX, scaleY } = this.cells[place].viewUI;
    // Cells may be scaled, so the middle is taken from the size as shown: x 100, width 80 and
    // scale 0.5 give 120.
    this.view.image_sel.position.set(x + (width * scaleX) / 2, y + (height * scaleY) / 2);
  }

  private showReward(): void {
    const { reward } = this;
    // The field is emptied before the reward is shown, so the three callers cannot show the same
    // one twice.
    this.reward = [];
    if (reward.length > 0) app.uiRoot.clearItem(reward);
  }

  private shine(): void {
    for (const [name, place, count, scale] of lights) {
      const node = this.view[place];
      for (let i = 0; i < count; i++) {
        const light = node.addChild(new EffectSprite(EffectTable[name], true));
        // Spreads the lights evenly over the width: one stands in the middle, two at a quarter and
        // three quarters. The second gets a negative x scale, which mirrors it.
        light.position.set((node.width * (2 * i + 1)) / (2 * count), node.height / 2);
        light.scale.set(i ? -scale : scale, scale);
        light.play(true);
        this.scope.add(() => light.destroy());
      }
    }
  }
}
