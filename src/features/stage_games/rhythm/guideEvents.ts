/** What notes tell the page while the player learns: where the game waits for him, and where it goes on. */
export const GuideEvent = {
  GUIDE_CLICK_STOP: 0,
  GUIDE_CLICK_CONTINUE: 1,
  GUIDE_DOUBLE_STOP: 2,
  GUIDE_DOUBLE_CONTINUE: 3,
  GUIDE_HOLD_STOP: 4,
  GUIDE_HOLD_CONTINUE: 5,
  GUIDE_HOLD_FAIL: 6,
  GUIDE_SUPER_HOLD_STOP: 7,
  GUIDE_SUPER_HOLD_CONTINUE: 8,
  GUIDE_SUPER_HOLD_FAIL: 9,
} as const;
