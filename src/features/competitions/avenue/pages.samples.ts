/**
 * Sample values for some of the pages, listed by class name.
 */
export const samples = {
  AvenueBenifitPage: [7200, 260],
  AvenueCarryResultPage: [{ pop: 7000, award: [1, 5] }],
  AvenueCarryRewardPage: [[1, 5]],
  AvenueLineupPage: [0, 1],
};
