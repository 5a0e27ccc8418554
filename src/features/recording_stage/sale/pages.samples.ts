/**
 * Example opening arguments for two of the pages, by page name.
 */
export const samples = {
  MusicFansPage: [0, { add_fans: [100, 20], fans_id: 1, posInfo: [15], fans_lv: 2 }],
  MusicFansTjPage: [1, 1234],
};
