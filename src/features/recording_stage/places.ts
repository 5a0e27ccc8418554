/** Where the artists stand, by how many there are. */
export const places: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [],
  [[284, 299]],
  [
    [159, 299],
    [410, 299],
  ],
  [
    [296, 184],
    [97, 436],
    [483, 436],
  ],
  [
    [164, 184],
    [395, 184],
    [48, 465],
    [510, 465],
  ],
  [
    [164, 184],
    [395, 184],
    [48, 465],
    [273, 465],
    [510, 465],
  ],
];
