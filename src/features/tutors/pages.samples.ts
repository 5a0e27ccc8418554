/** What the pages are given in the walk through all of them. */
export const samples = {
  GetNewTutorPage: [0],
  TutorOneKeyPage: [{ tutor_list: [{ id: 1, lv: 1, new_lv: 2, new_shenzao: 1 }], cost: [1, 2] }],
  TutorStarupResultPage: [{ id: 1, lv: 2, attrs: [0, 100], add_attrs: [0, 10] }],
};
