import { MathUtil } from '../../core/math/MathUtil';

const EIGHTH = Math.PI / 4;
/** Eight directions as they are counted from the top. */
const FROM_TOP = [6, 7, 0, 1, 2, 3, 4, 5];

/** Eight directions, counted from the right by way of down. */
export const Direction = {
  RIGHT: 0,
  BOTTOM_RIGHT: 1,
  BOTTOM: 2,
  BOTTOM_LEFT: 3,
  LEFT: 4,
  UPPER_LEFT: 5,
  UP: 6,
  UPPER_RIGHT: 7,
  MAX_DIRECT: 8,

  ANGLE_RADIANS_15: Math.PI / 12,
  ANGLE_RADIANS_30: Math.PI / 6,
  ANGLE_RADIANS_45: EIGHTH,
  ANGLE_RADIANS_90: Math.PI / 2,
  ANGLE_RADIANS_120: (Math.PI * 2) / 3,
  ANGLE_RADIANS_360: Math.PI * 2,

  GetDirect: (angle: number): number => Math.round(angle / EIGHTH) % 8,
  GetDirect2: (fromTop: number): number => FROM_TOP[fromTop] ?? fromTop,
  AbsDirect: (direction: number): number => (direction + 8) % 8,
  GetAngle: (direction: number): number => ((direction + 6) % 8) * EIGHTH,
  /** The direction from the first point to the second. */
  ATan2: (x0: number, y0: number, x1: number, y1: number): number =>
    Direction.GetDirect(Math.round(MathUtil.getAngle(x0, y0, x1, y1) * 100) / 100),
};
