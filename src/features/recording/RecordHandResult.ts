import type { MusicRecordData } from './data/MusicRecordData';

const LUCKY_HITS = 15;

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

  /** As if every ring had been hit and every point joined. */
  playPerfectly({ cpTemp, lineCount, luckAddScore }: MusicRecordData): void {
    cpTemp?.drum_time.forEach((rings, stage) => {
      if (rings <= 0) return;
      this.perfect[stage] = 1;
      this.perfect_num[stage] = rings - 1;
    });
    this.lianxian = lineCount;
    this.liandian[0] = LUCKY_HITS * luckAddScore;
  }
}
