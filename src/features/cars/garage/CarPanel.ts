import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import {
  type Box,
  type Button,
  EngineEvent,
  type Label,
  type Node,
  tween,
  type ViewOf,
} from '../../../engine';
import type { Row } from '../../../templates/rows';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import type { Car } from '../Car';
import { showCar } from '../showCar';
import type { CarUpPage } from './CarUpPage';
import { driverName, levelText } from './rules';

const [LATER, SLIDE] = [80, 300];
const LIGHT = 0.3;

/** One of the ways to improve a car. The player can step through his cars, unless he has come for one of them. */
export abstract class CarPanel extends InsertedPanel<'QiangCheWei_ZJQHUI'> {
  /** The place of the car whose numbers are shown, 0 for none. */
  private drawn = 0;
  private readonly lights = new Map<Label, EffectSprite>();

  constructor(
    view: ViewOf<'QiangCheWei_ZJQHUI'>,
    place: Box,
    part: Node,
    protected readonly page: CarUpPage,
  ) {
    super(view, place, part);
  }

  /** The cars to step through. */
  protected abstract get order(): readonly Car[];
  protected abstract get steps(): readonly [back: Button, on: Button];
  protected abstract get boxes(): readonly Node[];
  protected abstract draw(car: Car, row: Row<'tb_car'>): void;

  protected get car(): Car | null {
    return this.page.car;
  }

  protected override onOpen(): void {
    super.onOpen();
    const { scope } = this;
    const [back, on] = this.steps;
    scope.tap(back, this.step, [-1]);
    scope.tap(on, this.step, [1]);
    scope.listen(app.carMgr, EngineEvent.CHANGE, this.update);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    this.drawn = 0;
    this.update();
    this.slideIn(-1);
    this.updateSteps();
  }

  protected update(): void {
    const { car } = this;
    if (!car?.temp) return;
    this.draw(car, car.temp);
    this.drawn = car.index;
  }

  /** Writes a number of the car, which lights up when it has changed. */
  protected write(label: Label, text: string): void {
    const hasChanged = label.text !== text && this.drawn === this.car?.index;
    label.text = text;
    if (!hasChanged) return;
    const light = this.lights.get(label) ?? this.addLight(label);
    light.position.set(label.x + label.textWidth / 2, label.y + label.height / 2);
    light.play();
  }

  /** All light up together: one sound is enough. */
  private addLight(label: Label): EffectSprite {
    const { EFFECT_REFRESH, EFFECT_REFRESH_DS: SILENT } = EffectTable;
    const light = new EffectSprite(this.lights.size === 0 ? EFFECT_REFRESH : SILENT, true);
    light.blendMode = 'add';
    light.scale.set(LIGHT);
    label.parent!.addChild(light);
    this.lights.set(label, light);
    return light;
  }

  protected showCard(card: ViewOf<'component.QiangCheWeiT_ZJUI'>, car: Car): void {
    showCar(card, car.id, true);
    card.label_lv.text = levelText(car);
    card.label_driver.text = `驾驶者：${driverName(car)}`;
    card.label_force.text = TextHelper.sampleNum(car.force);
  }

  /** The order may have changed since: it is asked for the car that is shown. */
  private step(way: number): void {
    const { order, car } = this;
    const next =
      order[(order.findIndex(({ index }) => index === car?.index) + way + order.length) % order.length];
    if (!next) return;
    this.page.setCarIndex(next.index);
    this.onStep();
    this.update();
    this.slideIn(way);
  }
  protected onStep(): void {}

  private updateSteps(): void {
    for (const button of this.steps) {
      button.visible = !this.page.getStarId();
      button.disabled = this.order.length <= 1;
    }
  }

  private slideIn(way: number): void {
    this.boxes.forEach((box, i) => {
      tween.clearAll(box);
      const home = homes.get(box) ?? box.x;
      homes.set(box, home);
      box.x = home + way * 720;
      tween.to(box, { x: home }, SLIDE, 'sineOut', undefined, LATER * i);
    });
  }

  protected override onClose(): void {
    for (const box of this.boxes) tween.clearAll(box);
    for (const light of this.lights.values()) light.destroy();
    this.lights.clear();
    super.onClose();
  }
}

/** Where each box stands when nothing moves. */
const homes = new WeakMap<Node, number>();
