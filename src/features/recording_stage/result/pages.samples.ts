/**
 * Holds example data by page name. Each array lists the arguments of that page's setData, so
 * MusicTipsPage has one argument that is itself an array of seats.
 */
const company = { name: '1_1,Bob', head: 'npc_2', sex: 1, jq: 3, vip: 2, isRobot: true };

export const samples = {
  MusicRankPage: [
    { ...company, rank: 11, totalSale: 12_840_000 },
    { ...company, rank: 12, totalSale: 9_000_000 },
  ],
  MusicResultPage: [
    {
      type: 0,
      cpID: 19,
      cpTemp: null,
      name: '我们的歌',
      posInfo: [15, 20],
      reward: [5, 100, 19, 300],
      jifen: 100,
      old_jifen: 0,
      gener_exp: 70,
      state: 4,
      total_sale: 5000,
      cpExp: 0,
    },
  ],
  MusicTipsPage: [[{ isOpen: true, star: { starId: 15 } }, { isOpen: true }]],
};
