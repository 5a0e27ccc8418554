/*
 * Shows up to five seats of a line-up and, on btn_sure, turns them into a list of artist ids.
 * setData must come before onOpen, which reads the seats once. Closed seats stay hidden, yet
 * confirm still gives an id to each seat passed in.
 */
import { GRASSROOTS } from '../../../objects/artists';
import { ArtistHeadSlot } from '../../../ui/page/cells/ArtistHeadSlot';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const places = [1, 2, 3, 4, 5] as const;

interface Seat {
  readonly isOpen: boolean;
  readonly star?: { readonly starId: number } | null;
}

/** Asks whether the line-up may go on stage as it is. */
export class MusicTipsPage extends PageBase {
  override readonly viewName = 'LuZhi2_tipsUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];

  /** For each seat who stands there, once the player has agreed. */
  starIds: number[] = [];
  private seats: readonly Seat[] = [];

  setData(seats: readonly Seat[]): void {
    this.seats = seats;
  }

  protected override onOpen(): void {
    const { view, scope, seats } = this;
    for (const i of places) {
      const slot = new ArtistHeadSlot(view[`view_${i}`]);
      const seat = seats[i - 1];
      slot.visible = !!seat?.isOpen;
      if (seat?.isOpen) slot.setData(singerOf(seat));
      scope.add(() => slot.clear());
    }
    scope.tap(view.btn_sure, this.confirm);
  }

  private confirm(): void {
    this.starIds = this.seats.map(singerOf);
    this.close();
  }
}

/**
 * With || a starId of 0 falls back to GRASSROOTS too, just like a null or missing star.
 */
const singerOf = ({ star }: Seat): number => star?.starId || GRASSROOTS;
