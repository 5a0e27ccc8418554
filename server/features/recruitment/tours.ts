/*
 * Sends companies on tours at one of two prices, with an offer that changes from day to day. Two
 * counts steer this: the one that all players share limits how many tours there can be, and the
 * player's own decides when a chest comes along. The first player followed on a new day clears the
 * shared count, while everyDay clears the own one.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import type { Row } from '../../../src/templates/rows';
import { today } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';

const { OPRATE_TOUR, OPRATE_TOUR_AWARD_SUCCESS } = OprateCode;
/** Every third tour brings a chest home. */
const CHEST = 3;
/**
 * A player's own count stays at this number once it has got there.
 */
const MOST = 255;

/** The offer of a day, the same for every company. */
const offerOf = (day: number) =>
  TemplateStore.data.tb_tour_show[day % TemplateStore.data.tb_tour_show.length];

/** Whom the best piece of an offer suits. */
const professionOf = ({ daoju_award2: [piece] }: Row<'tb_tour_show'>): number =>
  TemplateStore.getEquipTempById(TemplateStore.getItemTempById(piece)?.pos ?? 0)?.special_need ?? 0;

/**
 * The day for which the shared values were last set. All players share this variable, so only the
 * first of them on a new day resets the world, and the others just get the offer.
 */
let day = 0;

follow(({ data }) => {
  const offer = offerOf(today());
  if (day !== today()) {
    day = today();
    world.global.SetAllPlayerTourCount(0);
    world.global.SetAllPlayerTourType(professionOf(offer));
  }
  if (data.GetTourId() !== offer.id) data.SetTourId(offer.id);
});

everyDay(({ data }) => data.SetTourCount(0));

/** Two different things out of a chest. */
function openChest({ show_award }: Row<'tb_tour_show'>): number[] {
  // Things and numbers take turns in the award, so 8 entries make the places 0 to 3. If 2 and 0
  // are chosen, the slices 4 to 6 and 0 to 2 are taken: a thing keeps its number, and no place
  // comes twice.
  const places = Array.from({ length: show_award.length / 2 }, (_, i) => i);
  const chosen = shuffled(places).slice(0, 2);
  return chosen.flatMap((i) => show_award.slice(2 * i, 2 * i + 2));
}

on('tour_go', (player, { type }) => {
  const { data } = player;
  const offer = TemplateStore.getTour_showTempById(data.GetTourId());
  const gone = world.global.GetAllPlayerTourCount();
  if (
    !offer ||
    (type !== 1 && type !== 2) ||
    gone >= TemplateStore.getMusic_configTempById(1)!.all_tour_count
  )
    return;
  // The type is known to be 1 or 2 by now, so it names one of the two costs. Nothing after the
  // payment can refuse the tour.
  if (!pay(player, offer[`cost${type}`])) return;
  const tours = Math.min(data.GetTourCount() + 1, MOST);
  data.SetTourCount(tours);
  world.global.SetAllPlayerTourCount(gone + 1);
  const base_award = offer[`daoju_award${type}`];
  // The own tours 3, 6 and 9 bring a chest. The client is told of it apart from the usual award,
  // though both are given together.
  const bx_award = tours % CHEST === 0 ? openChest(offer) : [];
  give(player, [...base_award, ...bx_award]);
  count(player, 'travelling');
  player.tell(OPRATE_TOUR, OPRATE_TOUR_AWARD_SUCCESS, JSON.stringify({ base_award, bx_award }));
});

found((player, isGrown) =>
  give(player, [itemIds.tourTicket, isGrown ? 9 : 2, itemIds.worldTicket, isGrown ? 12 : 0]),
);
