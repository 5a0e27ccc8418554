/** Distances from node to node: a row for each. */
export type Matrix = readonly (readonly number[])[];

export interface ShortestPath {
  dist: number;
  /** Nodes from the source to the target; none if no way leads there. */
  path: number[];
}

const NO_PATH = 1000000;
const LONGEST_PATH = 3000;

// Kept from search to search. Every search sets what it reads.
const distances: number[] = [];
const previous: number[] = [];
const done: boolean[] = [];

export const Dijkstra = {
  /** The distance that means that two nodes are not linked. */
  NO_PATH,

  getShortedPath(matrix: Matrix, source: number, target: number, noPath = NO_PATH): ShortestPath {
    search(matrix, source, noPath);
    return pathTo(source, target, noPath);
  },

  /** The ways to all nodes. */
  getShortedPathList(matrix: Matrix, source: number, noPath = NO_PATH): ShortestPath[] {
    search(matrix, source, noPath);
    return matrix.map((_, target) => pathTo(source, target, noPath));
  },
};

function search(matrix: Matrix, source: number, noPath: number): void {
  const count = matrix.length;
  for (let i = 0; i < count; i++) {
    distances[i] = matrix[source][i];
    previous[i] = source;
    done[i] = false;
  }
  distances[source] = 0;
  for (let node = source; node >= 0; node = nearest(count, noPath)) {
    done[node] = true;
    const row = matrix[node];
    for (let i = 0; i < count; i++) {
      const distance = distances[node] + row[i];
      if (done[i] || !(distance < distances[i])) continue;
      distances[i] = distance;
      previous[i] = node;
    }
  }
}

function nearest(count: number, noPath: number): number {
  let best = -1;
  let shortest = noPath;
  for (let i = 0; i < count; i++) {
    if (done[i] || distances[i] >= shortest) continue;
    best = i;
    shortest = distances[i];
  }
  return best;
}

function pathTo(source: number, target: number, noPath: number): ShortestPath {
  const dist = distances[target];
  const path: number[] = [];
  if (dist >= noPath) return { dist, path };
  for (let node = target; node !== source; node = previous[node]) {
    if (path.length >= LONGEST_PATH) return { dist, path: [] };
    path.push(node);
  }
  path.push(source);
  return { dist, path: path.reverse() };
}
