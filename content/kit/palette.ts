/** The colours of the game: every skin, label and page picks from here. */
export interface Tone {
  /** Face from top to bottom. */
  face: readonly [light: string, main: string, deep: string];
  /** The thick lower edge that makes a thing stand out. */
  lip: string;
  /** Thin outline, and the outline of white text on the face. */
  edge: string;
}

export const tones = {
  orange: { face: ['#ffc04d', '#ff9a2e', '#fb7a1e'], lip: '#c9500f', edge: '#8a3408' },
  blue: { face: ['#7cc4ff', '#4b97ff', '#3c78f4'], lip: '#2a52c4', edge: '#1c3585' },
  green: { face: ['#a4ea6c', '#63cf55', '#3fb457'], lip: '#288444', edge: '#175430' },
  pink: { face: ['#ff9ec0', '#ff6d9c', '#f04d86'], lip: '#b92d66', edge: '#7c1844' },
  red: { face: ['#ff9d8f', '#ff6464', '#ee4258'], lip: '#b3273f', edge: '#771428' },
  violet: { face: ['#c9a0ff', '#a06bf7', '#8550e6'], lip: '#5e33b6', edge: '#3d1d80' },
  amber: { face: ['#ffe27a', '#ffc93f', '#ffae2b'], lip: '#cf7f12', edge: '#8a4f06' },
  gray: { face: ['#d8d6e0', '#b9b6c6', '#a19eb1'], lip: '#7c788f', edge: '#565268' },
  sand: { face: ['#fbe7c9', '#f1d6b0', '#e8c798'], lip: '#c9a26d', edge: '#9c7440' },
  cream: { face: ['#fffdf7', '#fff6e6', '#ffeed6'], lip: '#e9c99a', edge: '#f0a64a' },
  night: { face: ['#5d4a96', '#493a80', '#3b2e6b'], lip: '#2a1f52', edge: '#1c143b' },
} satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;

/** Text colours: dark brown on cream and sand, white with a dark outline on everything strong. */
export const ink = {
  dark: '#5b3a1e',
  title: '#7a2c94',
  soft: '#8f6b46',
  faint: '#b89a76',
  white: '#ffffff',
  outline: '#3a2350',
  green: '#3fa02c',
  red: '#e0403a',
  orange: '#f07a12',
  blue: '#2f76e0',
  violet: '#8a4be0',
} as const;

/** Gray, green, blue, violet, amber, red, rose: the ranks of items and people, from 1 to 7. */
export const qualities = {
  1: { rim: ['#d7deeb', '#a9b4cb'], field: ['#eef2f9', '#cfd7e6'], edge: '#7d89a4' },
  2: { rim: ['#a9ec8c', '#5fc05c'], field: ['#e6fadb', '#b5e6a6'], edge: '#36823f' },
  3: { rim: ['#8dccff', '#4597f3'], field: ['#e0f2ff', '#a6d4ff'], edge: '#2560b4' },
  4: { rim: ['#d0a7ff', '#9a63f0'], field: ['#f2e6ff', '#d0b1ff'], edge: '#6432b4' },
  5: { rim: ['#ffdf7c', '#ffa52e'], field: ['#fff4d1', '#ffd48a'], edge: '#b8670c' },
  6: { rim: ['#ffa89a', '#f4525c'], field: ['#ffe6df', '#ffb3a6'], edge: '#a8243a' },
  7: { rim: ['#ffb5ea', '#ea5cc4'], field: ['#ffe8fa', '#ffb4e6'], edge: '#a02482' },
} as const;

export type Quality = keyof typeof qualities;
