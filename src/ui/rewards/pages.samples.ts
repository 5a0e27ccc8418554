export const samples = {
  AbilityUpPage: [1234, 123456],
  CommonItemPage: [0, [1, 20, 2001, 1, 1015, 1], 4],
  CommonRewardPage: [[1, 20, 2001, 1, 1015, 1], true, null, 0, [19, 5000]],
  DollarSpeedUpPage: [1000, 123456],
};
