/**
 * Sample values for two competition pages, keyed by page name; both sides of the fight share one
 * object.
 */
const fighter = { id: 15, name: '甲', stars: 2, hp: 10, sub_hp: 5, win: 1, kezhi_type: 1 };
/**
 * `hp` follows the spread, so 15 replaces the fighter's 10.
 */
const side = { hp: 15, max_hp: 15, star_list: [{ ...fighter, hp: 15 }], staff_list: [3], staff_add: 0.2 };

export const samples = {
  ShangyeyanchuBattlePage: [
    {
      result: 1,
      award: [1, 5],
      fightData: {
        total_round: 1,
        my_info: side,
        target_info: side,
        fight: [{ self_member: fighter, rival_member: fighter }],
      },
    },
    2,
  ],
  PveEditSelStarPage: [5, 1, [15], 0],
};
