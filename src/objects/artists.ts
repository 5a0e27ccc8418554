/** The identity of artists who suit every seat. */
export const ALL_ROUNDER = 4;

/** The first artist is the player himself: he takes the seats that stay empty, and is nobody's own artist. */
export const GRASSROOTS = 1;
