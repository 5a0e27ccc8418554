/*
 * Packs a recording into the plain data of the result page, as type 0.
 */
import { app } from '../../../core/app';
import type { RecordResultData } from './choices';
import type { MusicRecordData } from './MusicRecordData';

/** What the page of the result shows of a recording. */
export function resultOf(recording: MusicRecordData): RecordResultData {
  const { id, cpTemp, name, posInfo, reward, jifen, gener_exp, state, total_sale, cpExp } = recording;
  // Read at the moment of the call, so it must run before the won points are added.
  const old_jifen = app.player.GetJieQuJiFen();
  return {
    type: 0,
    cpID: id,
    cpTemp,
    name,
    posInfo,
    reward,
    jifen,
    old_jifen,
    gener_exp,
    state,
    total_sale,
    cpExp,
  };
}
