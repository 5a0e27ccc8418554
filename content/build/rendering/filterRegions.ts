import { FILTER_REGION, round } from '../../pictures/svg';

/** What a transform makes of (x, y): ax + cy + e and bx + dy + f. */
type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

/** How far beyond its edges a picture may still be drawn and show inside: a share of its size. */
const BEYOND = 0.05;

/**
 * Filters work on all pixels of their region, which takes the renderer longer than everything else together. So those
 * with the general region get the one that their place in the drawing needs: the picture itself.
 */
export function fitFilterRegions(drawn: string, width: number, height: number): string {
  if (!drawn.includes(FILTER_REGION)) return drawn;
  const around: Matrix[] = [[1, 0, 0, 1, 0, 0]];
  return drawn.replace(/<(\/?)(\w+)([^>]*?)(\/?)>/g, (tag, end, _name, attributes: string, isWhole) => {
    const matrix = around[around.length - 1];
    if (end) around.pop();
    else if (!isWhole) around.push(within(matrix, / transform="([^"]*)"/.exec(attributes)?.[1]));
    return tag.replace(FILTER_REGION, () => regionOf(matrix, width, height));
  });
}

/** The picture's area as its parts see it that are drawn through a matrix. */
function regionOf([a, b, c, d, e, f]: Matrix, width: number, height: number): string {
  const size = a * d - b * c;
  const corners = [-BEYOND, 1 + BEYOND].flatMap((right) =>
    [-BEYOND, 1 + BEYOND].map((down) => [right * width - e, down * height - f]),
  );
  const xs = corners.map(([x, y]) => (d * x - c * y) / size);
  const ys = corners.map(([x, y]) => (a * y - b * x) / size);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return `x="${round(x)}" y="${round(y)}" width="${round(Math.max(...xs) - x)}" height="${round(Math.max(...ys) - y)}"`;
}

const makers: Record<string, (values: number[]) => Matrix> = {
  matrix: ([a, b, c, d, e, f]) => [a, b, c, d, e, f],
  translate: ([x, y = 0]) => [1, 0, 0, 1, x, y],
  scale: ([x, y = x]) => [x, 0, 0, y, 0, 0],
  rotate: ([degrees, x = 0, y = 0]) => {
    const [sin, cos] = [Math.sin, Math.cos].map((of) => of((degrees * Math.PI) / 180));
    return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos];
  },
};

/** A matrix and the transforms that are written inside it. */
function within(outer: Matrix, transform = ''): Matrix {
  let matrix = outer;
  for (const [, name, values] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [a, b, c, d, e, f] = matrix;
    const [g, h, i, j, k, l] = makers[name](
      values
        .trim()
        .split(/[\s,]+/)
        .map(Number),
    );
    matrix = [
      a * g + c * h,
      b * g + d * h,
      a * i + c * j,
      b * i + d * j,
      a * k + c * l + e,
      b * k + d * l + f,
    ];
  }
  return matrix;
}
