import { tween, type ViewOf } from '../../../engine';

interface Place {
  x: number;
  scale: number;
  alpha: number;
}

const SIDE = 0.7;
/** Where the markers rest: the lesson that comes next is the large one in the middle. */
const places: readonly Place[] = [
  { x: 4, scale: SIDE, alpha: 0.5 },
  { x: 83, scale: SIDE, alpha: 1 },
  { x: 191, scale: 1, alpha: 1 },
  { x: 298, scale: SIDE, alpha: 1 },
  { x: 376, scale: SIDE, alpha: 0.5 },
];
const MIDDLE = 2;
const LAST = places.length - 1;
const SLIDE = 300;

/** The row with the numbers of the lessons around the next one. */
export class ChapterMarkers {
  static readonly SLIDE = SLIDE;

  constructor(private readonly markers: readonly ViewOf<'YiRen_XX#view_charpt_0UI'>[]) {}

  /** Shows a number in each marker; the place of a lesson that does not exist stays empty. */
  fill(numbers: readonly (number | undefined)[]): void {
    this.rest();
    this.markers.forEach((marker, i) => {
      marker.visible = numbers[i] !== undefined;
      marker.txt_num.text = numbers[i] ?? '';
      marker.box_center.visible = i === MIDDLE;
      marker.image_other.visible = i !== MIDDLE;
    });
  }

  /** All markers go one place on; the first one comes in again behind the last. */
  slide(): void {
    this.rest();
    const [first, ...others] = this.markers;
    others.forEach((marker, i) => {
      const { x, scale } = places[i];
      tween.to(marker, { x, scaleX: scale, scaleY: scale, alpha: 1 }, SLIDE, 'sineOut');
    });
    first.x = places[LAST].x + 25;
    first.alpha = 0;
    tween.to(first, { x: places[LAST].x, alpha: places[LAST].alpha }, SLIDE / 2, 'sineOut');
  }

  rest(): void {
    this.markers.forEach((marker, i) => {
      const { x, scale, alpha } = places[i];
      tween.clearAll(marker);
      marker.x = x;
      marker.scaleBoth(scale);
      marker.alpha = alpha;
    });
  }
}
