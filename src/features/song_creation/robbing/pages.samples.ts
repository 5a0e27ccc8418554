/**
 * Arguments of setData by page name; the outer array is the argument list.
 */
export const samples = {
  GequCreateOnerobResultPage: [{ award: [1, 5], result: 1 }],
  GequCreateFiverobResultPage: [[{ award: [1, 5], result: 1, index: 1 }]],
};
