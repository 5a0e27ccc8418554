/*
 * Checks the ways along a small road graph, and the search below it on a bare matrix. The walks
 * share one `TrunkPath`, which keeps the place where the last walk began, so one test runs two
 * walks in a row.
 */
import { expect, test } from 'vitest';
import { createTrunk } from './createTrunk';
import { Dijkstra } from './Dijkstra';
import { TrunkPath } from './TrunkPath';

/** A square with a dead end to the right, and two nodes that no road joins to it. */
const roads = new TrunkPath(
  createTrunk([
    { x: 100, y: 100, next: [300, 100, 100, 300] },
    { x: 300, y: 100, next: [100, 100, 300, 300, 999, 999] },
    { x: 300, y: 300, next: [300, 100, 100, 300, 500, 300] },
    { x: 100, y: 300, next: ['100', '100', '300', '300'] },
    { x: 500, y: 300, next: [300, 300] },
    { x: 900, y: 900, next: [900, 1000] },
    { x: 900, y: 1000, next: [900, 900] },
  ]),
);

// From (200, 120) the road is 20 away and the nearest node about 102, so the walk begins at (200,
// 100). Towards (290, 310) the node (300, 300) is left out: about 210 straight from (300, 100)
// beats 200 + 14 around it.
test.each([
  ['along the nodes', [100, 100, 500, 300], [100, 100, 300, 100, 300, 300, 500, 300]],
  ['from a node that is near, though a road is nearer', [107, 100, 300, 100], [100, 100, 300, 100]],
  ['from the nearest place of a road', [200, 120, 300, 300], [200, 100, 300, 100, 300, 300]],
  ['from the nearest node when no road runs beside the start', [50, 50, 300, 100], [100, 100, 300, 100]],
  ['to the node where it began', [100, 100, 100, 100], [100, 100]],
  ['to a place beside the node where it began', [100, 100, 120, 90], [100, 100, 120, 90]],
  ['to a place before its last node', [100, 100, 290, 310], [100, 100, 300, 100, 290, 310]],
  ['to where no road leads', [100, 100, 900, 900], []],
])('a walk %s', (_, [x0, y0, x1, y1], points) => {
  expect(roads.find(x0, y0, x1, y1)).toEqual(points);
});

test('the place where the last walk began is no target for the next one', () => {
  roads.find(200, 120, 300, 300);
  // The first walk began at (200, 100), right beside this target, but targets are chosen among the
  // nodes only.
  expect(roads.find(300, 300, 200, 101)).toEqual([300, 300, 300, 100, 200, 101]);
});

test('a graph without nodes has no ways', () => {
  expect(new TrunkPath().find(0, 0, 1, 1)).toEqual([]);
});

test('the ways to all nodes come with their lengths', () => {
  const { NO_PATH: no } = Dijkstra;
  // From 0 to 1 the detour by 2 costs 1 + 2 = 3 and beats the direct 5. Node 3 has no links.
  const matrix = [
    [no, 5, 1, no],
    [5, no, 2, no],
    [1, 2, no, no],
    [no, no, no, no],
  ];
  expect(Dijkstra.getShortedPathList(matrix, 0)).toEqual([
    { dist: 0, path: [0] },
    { dist: 3, path: [0, 2, 1] },
    { dist: 1, path: [0, 2] },
    { dist: no, path: [] },
  ]);
  expect(Dijkstra.getShortedPath(matrix, 1, 0)).toEqual({ dist: 3, path: [1, 2, 0] });
});
