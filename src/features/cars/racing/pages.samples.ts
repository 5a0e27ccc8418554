/**
 * Sample arguments by page name, here a race that was won.
 */
export const samples = {
  CarRacingResultPage: [{ rank: 1, jifen: 180, mount: { id: 1, user_id: 4 } }],
};
