/** What cells show in the pictures of the workshop. */
const rewards = [
  [1, 5, '50'],
  [2, 4, '200'],
  [19, 3, '8万'],
  [4, 4, '3'],
  [5, 2, '60'],
  [6, 6, '1'],
] as const;

/** Another reward for each cell of a row, by the number that its name ends with. */
export function rewardSample(cell = ''): object {
  const [item, quality, count] = rewards[Number(/\d?$/.exec(cell)?.[0]) % rewards.length];
  return {
    img_quality: `ui/tongyong/pzk_${quality}.png`,
    image_item: `ui/icon/item_${item}.png`,
    label_count: count,
  };
}
