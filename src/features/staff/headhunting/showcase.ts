/*
 * Chooses the people shown as possible recruits and ranks the staff who can interview. A choice is
 * stored in the client data with its time and reused while it still holds; otherwise a new one is
 * drawn from the best quality within reach.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { readList } from '../../../core/readJson';
import { Sync } from '../../../net/Sync';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { INTERVIEWERS, reachableQuality } from '../recruiting';
import { pveStaffList } from '../staffRows';

const { CLIENTDATA_LT_LOOK_TIME: TIME, CLIENTDATA_LT_SHOW_STAFF: SHOWN } = ClientData;
const DRAWS = 3;

/** Those who can interview, the ablest first. */
export const ablest = () => pveStaffList(0, 0, [], false).flatMap((row) => ('staff' in row ? [row] : []));

/** Only those come whom the company has never had. */
const isStranger = (id: number): boolean =>
  !!TemplateStore.getStaffTempById(id) && !app.staffMgr.getStaffById(id);

/** Some of the best people whom the company could win; every day others. */
export function staffTop(config: Row<'tb_staff_config'>, seats: number): number[] {
  const data = app.clientDataRemoteMgr;
  const now = app.now;
  const seen = data.getIntFieldData(TIME);
  const stored = readList<number>(data.getStringFieldData(SHOWN));
  // One person hired since then spoils the stored list, and a new one is drawn.
  const isKnown = stored.length > 0 && stored.every(isStranger);
  if (seen > 0 && isKnown && Sync.getTimeStr1(1000 * seen) === Sync.getTimeStr1(1000 * now)) return stored;
  const drawn = drawStaff(config, seats);
  // An empty draw is not stored, so the next call tries again.
  if (drawn.length === 0) return [];
  data.setStrFieldData(SHOWN, JSON.stringify(drawn));
  data.setIntFieldData(TIME, now);
  return drawn;
}

function drawStaff(config: Row<'tb_staff_config'>, seats: number): number[] {
  const ability = ablest()
    .slice(0, Math.min(INTERVIEWERS, seats))
    .reduce((sum, { force }) => sum + force, 0);
  const most = reachableQuality(ability, config);
  const level = app.player.GetCompanyLv();
  const strangers = TemplateStore.data.tb_staff.filter(({ id }) => isStranger(id));
  const reachable = strangers.filter(({ limit, quality }) => limit <= level && quality <= most);
  // If level and ability rule everybody out, all strangers are considered, so the showcase isn't
  // empty while any are left.
  const able = reachable.length > 0 ? reachable : strangers;
  // With no strangers at all this is -Infinity, no id matches, and the result is an empty list.
  const best = Math.max(...able.map(({ quality }) => quality));
  const ids = able.filter(({ quality }) => quality === best).map(({ id }) => id);
  const draws = Array.from(
    { length: Math.min(DRAWS, ids.length) },
    () => ids[Math.floor(Math.random() * ids.length)],
  );
  // The same id can be drawn twice, so fewer than three may remain: 7, 7, 4 becomes 7, 4.
  return [...new Set(draws)];
}
