/** What the pages are given in the walk through all of them. */
export const samples = { GiftBoxDetailPage: [120] };
