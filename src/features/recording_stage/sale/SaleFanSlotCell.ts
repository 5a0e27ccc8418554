/*
 * Shows one seat as one of four kinds, each with its own picture. Assigning `dataSource` looks the
 * kind up in `looks`, swaps the picture and, for the two kinds that have an effect, plays it.
 * Effects are built on first use and kept by kind, so a seat that changes back replays the one it
 * has.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const FOLDER = `${AssetPath.ui}luzhi_xs/`;

/** A seat in the house, and who sits there. */
export class SaleFanSlotCell extends ItemViewBase {
  static readonly TYPE_LOCK = 0;
  static readonly TYPE_NONE = 1;
  static readonly TYPE_HEXIN = 2;
  static readonly TYPE_PUTONG = 3;

  override readonly viewName = 'component.LuZhi2T_XS6UI';
  private kind: number | undefined;
  private readonly lights = new Map<number, EffectSprite>();

  override get dataSource(): number | undefined {
    return this.kind;
  }
  override set dataSource(kind: number | undefined) {
    const look = kind === undefined ? undefined : looks[kind];
    // An unknown or undefined kind leaves the seat as it is, and a repeated one does not replay
    // the effect.
    if (!look || kind === this.kind) return;
    this.kind = kind;
    this.view.image_bg.skin = `${FOLDER}${look.skin}.png`;
    if (look.effect) this.effectOf(kind!, look.effect).play();
  }

  private effectOf(kind: number, data: Look['effect'] & object): EffectSprite {
    let effect = this.lights.get(kind);
    if (!effect) {
      effect = this.view.addChild(new EffectSprite(data));
      effect.position.set(-37.5, -38);
      this.lights.set(kind, effect);
    }
    return effect;
  }
}

interface Look {
  skin: string;
  /** Plays when somebody sits down. */
  effect?: ConstructorParameters<typeof EffectSprite>[0];
}

/**
 * It stands below the class because its keys read the static constants.
 */
const looks: Readonly<Record<number, Look>> = {
  [SaleFanSlotCell.TYPE_LOCK]: { skin: 'tu_qdbx6_3' },
  [SaleFanSlotCell.TYPE_NONE]: { skin: 'tu_qdbx6_2' },
  [SaleFanSlotCell.TYPE_HEXIN]: { skin: 'tu_qdbx6', effect: EffectTable.EFFECT_ZW2 },
  [SaleFanSlotCell.TYPE_PUTONG]: { skin: 'tu_qdbx6_1', effect: EffectTable.EFFECT_ZW1 },
};
