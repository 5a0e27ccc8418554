/** A song that is offered. */
const offer = {
  index: 0,
  id: 11,
  name: '早安便利店',
  baseScore: 1200,
  starLv: 2,
  guide_id: 0,
  isGold: false,
};

/**
 * Keys are page names and the outer array holds what a page is given, so GetRecordPage gets one
 * argument, the array [19, 21].
 */
export const samples = {
  GetRecordPage: [[19, 21]],
  GetRepeatRecordPage: [[19, 24]],
  MusicDetails1Page: [{ ...offer, id: 1 }],
  MusicDetails2Page: [offer],
  MusicJbPage: [new Map([[1, [15, 16]]])],
  MusicSelectModePage: ['霓虹心跳', 4],
  MusicStarRentPage: [[2, 1], 0],
  MusicStarTypePage: [1, 2, 3, 5],
  MusicSzTipsPage: [15, 1, 1, 3],
  MusicTargetPage: [null, 0],
  MusicTsPage: [0],
};
