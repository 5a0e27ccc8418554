import { MathUtil } from '../../../core/math/MathUtil';
import { Image } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

const HEIGHT = 12;

interface Point {
  readonly x: number;
  readonly y: number;
}

/** The line of a chart from one value to the next, in the colour of the step. */
export function chartLine(from: Point, to: Point, isRise: boolean): Image {
  const line = new Image(`${AssetPath.ui}zhengjiaohui_tongyong/tu_zs3_${isRise ? 1 : 2}.png`);
  line.sizeGrid = '0,10,0,10';
  line.setSize(MathUtil.getDistance(from.x, from.y, to.x, to.y), HEIGHT);
  line.anchorY = 0.5;
  line.position.set(from.x, from.y);
  line.angle = MathUtil.getRotation(MathUtil.getAngle(from.x, from.y, to.x, to.y));
  return line;
}
