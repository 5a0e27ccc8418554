/*
 * Buys planes and raises them by levels and stars. The hangar has a fixed row of places, and one
 * whose plane id is 0 is empty. Each change checks its conditions first, takes the payment as the
 * last of them, then writes the plane and brings the artists up to date.
 */
import { companyLevelFor, riseOf } from '../../../src/features/planes/growth';
import { hangarOf, type PlaneRecord } from '../../../src/features/planes/PlaneRecord';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { updateArtists } from '../../game/artists';
import { found } from '../../game/found';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const { OPRATE_PANEL, OPRATE_PANEL_ADD } = OprateCode;
/** What a grown company has, by the levels of its planes. */
const grownFleet = { 1: 12, 4: 5, 6: 2 };

/** The plane of a kind, if the player has it. */
export const planeOf = ({ planes }: Player, kind: number): PlaneRecord | undefined =>
  kind > 0 ? hangarOf(planes).find(({ planeId }) => planeId === kind) : undefined;

/** Planes raise every artist. */
function raiseArtists(player: Player): void {
  updateArtists(player);
}

/**
 * Puts a plane into the first empty place, without stars and at home. Returns false and changes
 * nothing if there is none.
 */
function receive(player: Player, kind: number, level = 1): boolean {
  const { planes } = player;
  const place = hangarOf(planes).find(({ planeId }) => planeId === 0);
  if (!place) return false;
  planes.SetPlaneId(place.index, kind);
  planes.SetPlaneLv(place.index, level);
  planes.SetPlaneStar(place.index, 0);
  planes.SetPlaneMapId(place.index, 0);
  return true;
}

found((player, isGrown) => {
  if (!isGrown) return;
  // The keys of an object are texts, so the kind has to become a number again before it is stored.
  for (const [kind, level] of Object.entries(grownFleet)) receive(player, Number(kind), level);
  raiseArtists(player);
});

on('aircraft_buy', (player, { id }) => {
  const row = TemplateStore.getTjp_planTempById(id);
  // Has to be known before paying, because nobody looks at what `receive` returns below.
  const isFull = hangarOf(player.planes).every(({ planeId }) => planeId > 0);
  if (!row || isFull || planeOf(player, id) || !pay(player, row.buy_cost1)) return;
  receive(player, id);
  raiseArtists(player);
  player.tell(OPRATE_PANEL, OPRATE_PANEL_ADD, `${id}`);
});

/** Stars come before levels, as soon as the level allows them. */
function rise(player: Player, id: number, isStar: boolean): void {
  const { planes, data } = player;
  const plane = planeOf(player, id);
  if (!plane) return;
  const { index, lv, grade } = plane;
  const step = riseOf(plane);
  // The next step is either a star or a level, and a request for the other kind is refused. So no
  // level can be bought past a star that is due.
  if (step.isLast || step.isStar !== isStar) return;
  // Only levels depend on the size of the company; a star does not ask for it.
  if (!isStar && companyLevelFor(lv, data.GetCompanyLv())) return;
  if (!pay(player, step.cost)) return;
  if (isStar) planes.SetPlaneStar(index, grade + 1);
  else planes.SetPlaneLv(index, lv + 1);
  raiseArtists(player);
}

on('aircraft_level', (player, { id }) => rise(player, id, false));
on('aircraft_star', (player, { id }) => rise(player, id, true));
