/**
 * Gives sample arguments for opening two of the venue pages, one venue serving both: as an object
 * and as JSON text.
 */
const venue = {
  id: 7,
  own_guid: '99',
  own_name: '橙子娱乐',
  own_head: 'ui/q_head/head_5.jpg',
  own_sex: 2,
  jituan_guid: '',
  jituan_name: '',
  hp: 12_800,
  star_list: [{ id: 15, stars: 3 }],
  own_award: [28, 860],
};

export const samples = {
  ShangyeyanchuZdPage: [venue, 0],
  ShangyeyanchuXqPage: [{ info: JSON.stringify(venue), info_flag: 1, is_limit: 0, index: 0, type: 1 }, 1],
};
