/** Colours of texts. */
export const UIColor = {
  /** A cost that the player cannot pay. */
  COLOR_COST_RED: '#e32121',
  COLOR_DEFAULT: '#393939',
  /** A condition that is met. */
  COLOR_GREEN: '#98ff6f',
  /** A condition that is not met. */
  COLOR_RED: '#ff6866',
  COLOR_GRAY: '#777777',
  COLOR_ORANGE: '#ff8501',
  COLOR_BLACK: '#000000',
  COLOR_WHITE: '#ffffff',
  COLOR_CHENG: '#ffa04c',
  /** What is left, on light panels. */
  COLOR_DARK_GREEN: '#50C722',
  /** White, green, blue, purple, orange, red, pink: the better, the later. */
  COLOR_QUALITYS: ['#ffffff', '#98ff6f', '#0078ff', '#cc00ff', '#ffa04c', '#ff6866', '#fb91ff'],

  /** The grades of a department, from the lowest: qualities light enough for a dark ground. */
  COLOR_GRADES: ['#98ff6f', '#7fc8ff', '#f3a6ff', '#ffc06b', '#ff9d9b'],

  getQualityColor: (quality: number): string | undefined => UIColor.COLOR_QUALITYS[quality],
} as const;
