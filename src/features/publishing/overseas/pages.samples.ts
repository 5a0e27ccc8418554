/**
 * Arguments for opening pages with example data, keyed by page name, in the order each page takes
 * them.
 */
const sellers = [5, 4, 3, 2, 1].map((val) => ({ guid: `robot${val}`, name: '星光', head: 'head_3', val }));

export const samples = {
  MusicRecordList2Page: [1, [], -1],
  OverseaEnterPage: [1, 24, '霓虹心跳', [1, 2]],
  OverseaMarketFxPage: [sellers, 2, 1, 0],
  OverseaRankTipsPage: [[2, 12, 0, 0]],
  OverseaZzPage: [{ icon: 'cp_24' }, '霓虹心跳', { temp: null }],
};
