/** What the pages are given in the walk through all of them. */
export const samples = {
  CollectionUpResultPage: [{ attrType: 0, old_attr: 100, new_attr: 120 }],
  GetNewTutorPage: [0],
  TutorOneKeyPage: [{ tutor_list: [], cost: [1, 2] }],
  TutorStarupResultPage: [{ id: 1, lv: 2, attrs: [0, 100], add_attrs: [0, 10] }],
};
