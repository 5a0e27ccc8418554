/** What the pages are given in the walk through all of them. */
export const samples = {
  GetNewTutorPage: [0],
  TutorOneKeyPage: [{ tutor_list: [], cost: [1, 2] }],
  TutorStarupResultPage: [{ id: 1, lv: 2, attrs: [0, 100], add_attrs: [0, 10] }],
};
