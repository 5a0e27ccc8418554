/**
 * Example arguments by page name, in the order in which setData takes them: DollarSpeedUpPage gets
 * 1000 before and 123456 now.
 */
export const samples = {
  AbilityUpPage: [1234, 123456],
  CommonItemPage: [0, [1, 20, 2001, 1, 1015, 1], 4],
  CommonRewardPage: [[1, 20, 2001, 1, 1015, 1], true, null, 0, [19, 5000]],
  DollarSpeedUpPage: [1000, 123456],
  ShangyeyanchuBattleResultPage: [
    {
      type: 1,
      is_qiye: true,
      t_guid: '',
      t_head: 'head_5',
      t_name: '橙子娱乐',
      t_force: 128000,
      my_force: 160000,
      award: [],
    },
  ],
};
