/**
 * Sample data for two pages, keyed by the page's name.
 */
export const samples = {
  ComposeSelRecordPage: [{ quality: 1, type: 2, val: 1 }, 5],
  ComposeTipsPage: [[{ star: 4 }, { star: 0 }]],
};
