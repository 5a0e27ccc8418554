import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { expectedFans, type Journey, journeyAt, ownCompany } from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';

type ClubView = ViewOf<'HouYuanHui_HYHXQUI'>;

const places = [0, 1, 2];
const STEP = 50;
const POP = 250;
const NONE = -1;

/** The journeys that a club can choose from. */
export class JourneyCards {
  /** The chosen place. It stays when another club or other journeys are shown. */
  selected = NONE;
  private star: StarData | undefined;

  constructor(private readonly view: ClubView) {}

  card(place: number) {
    return this.view[`view_active_${place}`];
  }

  /** The chosen journey, if the club has one there. */
  get journey(): Journey | null {
    return this.star && this.selected !== NONE ? journeyAt(this.star, this.selected) : null;
  }

  /** Whether the first journey on offer is the chosen one. */
  get isFirst(): boolean {
    return places.find((place) => this.card(place).visible) === this.selected;
  }

  /** Returns whether there is any. */
  show(star: StarData, popsIn: boolean): boolean {
    this.star = star;
    const offered = places.filter((place) => journeyAt(star, place));
    if (!offered.includes(this.selected)) this.selected = offered[0] ?? NONE;
    for (const place of places) {
      const card = this.card(place);
      const journey = journeyAt(star, place);
      tween.clearAll(card);
      card.visible = !!journey;
      card.scaleBoth(1);
      if (!journey) continue;
      this.fill(card, journey, star);
      if (!popsIn) continue;
      card.scaleBoth(0);
      tween.to(card, { scaleX: 1, scaleY: 1 }, POP, 'backOut', undefined, STEP * offered.indexOf(place));
    }
    this.mark();
    return offered.length > 0;
  }

  /** Returns whether that is another one. */
  select(place: number): boolean {
    if (place === this.selected) return false;
    this.selected = place;
    this.mark();
    return true;
  }

  private mark(): void {
    for (const place of places) this.card(place).image_sel.visible = place === this.selected;
  }

  private fill(card: ClubView['view_active_0'], journey: Journey, star: StarData): void {
    const fans = expectedFans(star, journey, ownCompany);
    card.txt_title.text = journey.name;
    card.txt_desc.text = journey.describe;
    card.image_icon.skin = `${AssetPath.ui}gongguan/${journey.icon}.png`;
    card.image_quality.skin = getArtistRateImg(journey.quality);
    card.txt_add.text = TextHelper.sampleNum(fans);
    card.image_add_fans.visible = fans > 0;
  }
}
