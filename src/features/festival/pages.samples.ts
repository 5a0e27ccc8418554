/**
 * Sample setData arguments for four festival pages, keyed by page class name; each made-up company
 * sells 100,000 times its place number.
 */
const company = (guid: string, place: number) => ({
  guid,
  name: '橙子娱乐',
  head: `head_${place}`,
  sale: 100_000 * place,
  jiequ: 3,
  force: 12_000,
  vip: 2,
});
const rivals = [company('robot1', 5), company('robot2', 3)];

export const samples = {
  MusicFestivalCoverxqPage: [{ id: 7, name: '红衣赋', sale: 12_000, star_lv: 3, star_list: [21, 1, 1] }],
  MusicFestivalRankChangePage: [...rivals, true, 2],
  MusicFestivalRivalPage: [rivals],
  MusicFestivalTopPage: [0],
};
