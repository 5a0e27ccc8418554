/*
 * Shows who has been picked for a reset in the HuiShouUI view, along with what the reset returns
 * and costs. A call to empty has to come before each enter, since it picks the box for the kind
 * and removes whoever stood there. The refund and the fee come in through methods of their own, so
 * they can arrive later than the person. The figure on show is the one thing remembered between
 * calls, and end destroys it and clears the refund row.
 */
import type { ViewOf } from '../../../engine';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { affordable } from '../../../ui/root/affordable';
import type { StarData } from '../../artists/StarData';
import type { StaffMember } from '../../staff/StaffMember';
import { StaffSpineEffect } from '../../staff/widgets/StaffSpineEffect';
import type { Tutor } from '../../tutors/Tutor';
import { type Candidate, Kind, texts } from './resetKinds';

const STAFF_FIGURE = { x: -117, y: -297, scale: 0.9 };

/** The platform for whoever is to begin anew, with what that costs and gives back. */
export class ResetStage {
  private readonly refund: RewardRow;
  /**
   * Set for artists and staff alone; a tutor is a plain picture, so enter leaves this undefined
   * for him.
   */
  private figure: ArtistFigure | StaffSpineEffect | undefined;

  constructor(private readonly view: ViewOf<'HuiShouUI'>) {
    this.refund = new RewardRow(view, 'view_star_trans_cost_{0}', 0, 7, true);
  }

  end(): void {
    this.leave();
    this.refund.clear();
  }

  /** Nobody stands there: the player reads whom he can choose. */
  empty(kind: number): void {
    const { view } = this;
    const { name, hint } = texts[kind];
    const slot = view.view_trans_star_0;
    this.leave();
    slot.box_star.visible = kind !== Kind.TUTOR;
    slot.box_tutor.visible = kind === Kind.TUTOR;
    // Both add images come back whatever the kind, because enter hides just the one that belongs
    // to its kind.
    slot.image_add.visible = slot.image_add_tutor.visible = true;
    slot.image_tutor.skin = `${AssetPath.icon}daoshi_0.png`;
    view.box_trans_star_tip.visible = true;
    view.box_trans_star_cost.visible = false;
    view.label_trans_star_tip0.text = `请先添加${name}`;
    view.label_trans_star_tip1.text = hint;
    view.label_sel_star_tip.text = `选择${name}进行重置`;
  }

  /**
   * Does not call leave itself: a second call without empty in between would overwrite the
   * reference to the first figure, and nothing could destroy it any more.
   */
  enter(kind: number, person: Candidate): void {
    const slot = this.view.view_trans_star_0;
    if (kind === Kind.TUTOR) {
      slot.image_add_tutor.visible = false;
      slot.image_tutor.skin = `${AssetPath.icon}${(person as Tutor).temp?.icon}.png`;
      return;
    }
    slot.image_add.visible = false;
    if (kind === Kind.ARTIST) {
      const artist = slot.image_avacom.addChild(new ArtistFigure());
      artist.loadSkeleton((person as StarData).starId, 0, 0);
      this.figure = artist;
      return;
    }
    const { x, y, scale } = STAFF_FIGURE;
    const worker = new StaffSpineEffect();
    worker.standIn(slot.image_avacom, x, y, (person as StaffMember).temp?.asset ?? '', scale);
    this.figure = worker;
  }

  showRefund(list: readonly number[]): void {
    this.view.box_trans_star_tip.visible = false;
    this.view.box_trans_star_cost.visible = true;
    this.refund.update(list);
  }

  /** As [item, count]; nothing where it is free. */
  showFee(fee: readonly number[]): void {
    const { label_price } = this.view;
    // The count is at index 1, so a fee of [7, 300] reads "300" and an empty list leaves the label
    // blank.
    label_price.text = fee.length > 0 ? `${fee[1]}` : '';
    label_price.color = affordable(fee) ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private leave(): void {
    this.figure?.destroy();
    this.figure = undefined;
  }
}
