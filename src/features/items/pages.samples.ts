/** What the pages are given in the walk through all of them. */
export const samples = {
  BeibaoSelectEquipPage: [126],
  EquipBoxSelectTypePage: [126, 1, -1, () => {}],
  GiftBoxDetailPage: [120],
};
