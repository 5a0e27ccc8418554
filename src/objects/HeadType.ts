/** Kinds of heads that a player can wear: for everyone, of an artist, of an outfit, and of a company scale. */
export const HeadType = { PLAIN: 0, ARTIST: 1, OUTFIT: 2, SCALE: 3 } as const;
