/** What the player did in the games of one recording: all that the server hears of it. Arrays count by stage. */
export class RecordHandResult {
  /** Points joined in the line game. */
  lianxian = 0;
  stage_score = [0, 0, 0, 0];
  total_score = 0;
  miss = [0, 0, 0, 0];
  good = [0, 0, 0, 0];
  /** Perfect hits that begin a streak, and those that go on with one. */
  perfect = [0, 0, 0, 0];
  perfect_num = [0, 0, 0, 0];
  /** What the lucky rounds brought. */
  liandian = [0, 0, 0, 0];
}
