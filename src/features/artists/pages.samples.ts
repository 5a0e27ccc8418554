import { EventDispatcher } from '../../engine/events/EventDispatcher';

/** An artist as far as these pages look at him. */
const star = Object.assign(new EventDispatcher(), {
  index: 14,
  starId: 15,
  starAllName: '洛依依',
  starLv: 20,
  maxStarsXing: 5,
  starTemp: { quality: 5, attr_type: [0, 3, 1, 2], random_name: '小依|依依' },
});

export const samples = {
  StarChangeNamePage: [star],
  StarFriendAwardPage: [15],
  StarInfoPage: [0, 14],
  StarJinxiuPage: [star, 1],
  StarKezhiPage: [2],
  StarXingUpRewardPage: [star],
  StarXingUpUnlockPage: [{ name: '洛依依', id: 1, num: 100, type: 1, star: 5 }],
  TutorBcqrPage: [false, 15],
};
