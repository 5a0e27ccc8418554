/**
 * Maps page names to arrays of sample values, one array for each.
 */
export const samples = {
  TujianAlbumGradeUpPage: [{ id: 2, old: 2, lv: 3 }],
  TujianAlbumJlylPage: [2],
  TujianAlbumXqPage: [2],
  TujianGetRecordPage: [[7]],
  TujianRecordXqPage: [7],
  TujianTutorXqPage: [5],
  TujianYirenXqPage: [14],
};
