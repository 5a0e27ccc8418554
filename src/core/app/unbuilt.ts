/**
 * What the game asks of managers that it does not have yet. Each is missing at the application until its maker stands
 * in the table; then only what it still lacks is written here.
 */
// biome-ignore lint/suspicious/noEmptyInterface: just now nothing is missing
export interface Unbuilt {}

/** What somebody has written, for the player to read. */
export interface ChatLine {
  type: number;
  chat_select: number;
  name: string;
  content: string;
}
