/** What the pages are given in the walk through all of them. */
export const samples = {
  BeibaoSelectrewardPage: [123, 3],
  CommonBuyTipPage: ['？', [1, 100], [104, 3]],
  CommonRewardshowPage: [1],
  ItemGetTujingPage: [5, null, null, 10],
  ItemTipsSyPage: [100, 2],
  PropGetWayPage: [5532],
  SkillAddEffPage: [[2, 3, 4], 1],
  TipsOpenLimitPage: [5, 4],
  TongyongBuyTimesPage: [2],
};
