/** How a person is drawn. Those from `SIT` on are poses that he takes at a place made for them. */
export const AvatarAction = {
  WALK: 0,
  STAND: 1,
  SIT: 2,
  WORKING: 3,
  WORKING1: 4,
  WORKING2: 5,
  WORKING3: 6,
  WORKING4: 7,
  HIDDEN: 8,
} as const;
