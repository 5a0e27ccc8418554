import { readObject } from '../../../src/core/readJson';
import { MINUTE, now } from '../../game/clock';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** A record that has been released, as the company keeps it. */
export interface Release {
  name: string;
  id: number;
  faxing_id: number;
  state: number;
  sale: number;
  gold_state: number;
  /** Those who sing it. */
  star_list?: number[];
  /** Ideas of the staff that nobody has taken yet. */
  events: { id: number }[];
  /** When it ends; 0 while it waits for its turn. */
  sign_time: number;
  /** Its turn. */
  mark: number;
  reward: number[];
}

const places = () =>
  Array.from({ length: TemplateStore.getFaxing_configTempById(1)?.scb_bag ?? 0 }, (_, place) => place);

export const releaseAt = ({ data }: Player, place: number): Release | undefined =>
  places().includes(place) ? (readObject(data.GetFaXingRecordList(place)) as Release | undefined) : undefined;
export const keep = ({ data }: Player, place: number, release: Release | undefined): void =>
  data.SetFaXingRecordList(place, release ? JSON.stringify(release) : '');
export const freePlace = ({ data }: Player): number =>
  places().find((place) => !data.GetFaXingRecordList(place)) ?? -1;

/** All releases by their turn, each with its place. */
export const releasesOf = (player: Player): [place: number, release: Release][] =>
  places()
    .flatMap((place) => {
      const release = releaseAt(player, place);
      return release ? [[place, release] as [number, Release]] : [];
    })
    .sort(([, a], [, b]) => a.mark - b.mark);

/**
 * One release runs after the other, also while nobody plays: each that waits begins when the one before it has ended, or
 * at the given time.
 */
export function runQueue(player: Player, from = 0): void {
  const releases = releasesOf(player);
  let free = Math.max(from, ...releases.map(([, { sign_time }]) => sign_time));
  for (const [place, release] of releases) {
    if (release.sign_time > 0) continue;
    if (free > now()) return;
    const minutes = TemplateStore.getFaxingTempById(release.faxing_id)?.time ?? 0;
    free = (free || now()) + MINUTE * minutes;
    keep(player, place, { ...release, sign_time: free });
  }
}
