import { Dijkstra } from './Dijkstra';
import { MapPoint, type TrunkLine, type TrunkPoint } from './MapPoint';

interface RoadPlace {
  line: TrunkLine;
  point: MapPoint;
  distance: number;
}

/** A walk begins at a node that is closer than this, however near a road passes. */
const AT_NODE = 10;
const ON_NODE = 2;

/** The roads of a map, and the shortest ways along them. */
export class TrunkPath {
  private nodes: readonly TrunkPoint[] = [];
  private lines: readonly TrunkLine[] = [];
  /** Distances from node to node. The last row belongs to the place between two nodes where a walk begins. */
  private matrix: number[][] = [];
  private readonly here = new MapPoint();

  constructor(nodes?: readonly TrunkPoint[]) {
    this.trunkPoints = nodes;
  }

  /** The id of a node is its place in the list. Neighbours lie exactly on their node. */
  set trunkPoints(nodes: readonly TrunkPoint[] | undefined) {
    this.nodes = nodes ?? [];
    const unlinked = () => Array<number>(this.nodes.length + 1).fill(Dijkstra.NO_PATH);
    this.matrix = [...this.nodes.map(unlinked), unlinked()];
    const lines = new Map<number, TrunkLine>();
    for (const a of this.nodes) {
      for (const { x, y } of a.nextPoints) {
        const b = this.nodes.find((node) => node.x === x && node.y === y);
        if (!b || b === a) continue;
        this.matrix[a.id][b.id] = distance(a, x, y);
        if (!lines.has(lineKey(a, b))) lines.set(lineKey(a, b), { a, b });
      }
    }
    this.lines = [...lines].sort(([one], [other]) => one - other).map(([, line]) => line);
  }

  /**
   * The points to walk through, x, y, x, y …, from a place by the roads to a target, which may lie off them. Empty if
   * no road leads there.
   */
  find(x0: number, y0: number, x1: number, y1: number): number[] {
    const target = this.findNearyPoint(x1, y1);
    if (!target) return [];
    const { path } = Dijkstra.getShortedPath(this.matrix, this.enter(x0, y0), target.id);
    const points = path.flatMap((id) => {
      const { x, y } = this.nodes[id] ?? this.here;
      return [x, y];
    });
    if (points.length > 0) endAt(points, x1, y1);
    return points;
  }

  findNearyPoint(x: number, y: number): TrunkPoint | undefined {
    let best = this.nodes[0];
    let shortest = best && distance(best, x, y);
    for (const node of this.nodes) {
      const length = distance(node, x, y);
      if (length >= shortest) continue;
      best = node;
      shortest = length;
      if (length < ON_NODE) break;
    }
    return best;
  }

  /** The nearest place of a road that lies right beside the point. */
  findNearyProjectionPoint(x: number, y: number): RoadPlace | undefined {
    const from = new MapPoint(x, y);
    let best: RoadPlace | undefined;
    for (const line of this.lines) {
      const point = from.projectionPoint(line.a, line.b, spare);
      if (!point) continue;
      const length = distance(point, x, y);
      if (best && length >= best.distance) continue;
      best = { line, point: new MapPoint(point.x, point.y), distance: length };
    }
    return best;
  }

  /** The node where a walk begins. */
  private enter(x: number, y: number): number {
    const node = this.findNearyPoint(x, y)!;
    const length = distance(node, x, y);
    const place = length < AT_NODE ? undefined : this.findNearyProjectionPoint(x, y);
    if (!place || place.distance >= length) return node.id;
    const { line, point } = place;
    this.here.moveTo(point);
    const row = this.matrix[this.nodes.length].fill(Dijkstra.NO_PATH);
    for (const { id, x, y } of [line.a, line.b]) row[id] = distance(point, x, y);
    return this.nodes.length;
  }
}

const spare = new MapPoint();
const distance = (point: MapPoint, x: number, y: number) => Math.hypot(point.x - x, point.y - y);

/** The same for both directions of a road. */
const lineKey = (a: TrunkPoint, b: TrunkPoint) => Math.max(a.id, b.id) * 0x10000 + Math.min(a.id, b.id);

/** Leads a path on to a target off the roads, without going up to the last node and back. */
function endAt(points: number[], x: number, y: number): void {
  const last = points.length - 2;
  const [lastX, lastY] = points.slice(last);
  if (lastX === x && lastY === y) return;
  if (last > 0) {
    const [beforeX, beforeY] = points.slice(last - 2);
    const around = Math.hypot(lastX - x, lastY - y) + Math.hypot(lastX - beforeX, lastY - beforeY);
    if (Math.hypot(beforeX - x, beforeY - y) < around) points.length = last;
  }
  points.push(x, y);
}
