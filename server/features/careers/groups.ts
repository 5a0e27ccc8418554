/*
 * Founds the groups of a company, seats artists in them, and raises, renames and rewards them on
 * request. Groups live in slots of flat lists in the player's data, so a handler turns a group id
 * into its slot with slotOf, and −1 refuses the request. Membership is stored twice, as the artist
 * in a place and as the team id of the artist; seat writes both and keeps them in step. Handlers
 * check first, then pay, then change the data.
 */
import { itemIds } from '../../../content/tables/ids';
import {
  abilityOf,
  bondOf,
  candidatesOf,
  canLeave,
  isCollected,
  levelOf,
  type Performer,
  PLACES,
  rewardBetween,
  SLOTS,
  targetOf,
  traineesOf,
} from '../../../src/features/careers/groups/rules';
import type { ArtistGroup } from '../../../src/features/recording/rules/Company';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { artistsOf, hasArtist, updateArtist } from '../../game/artists';
import { give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const slots = Array.from({ length: SLOTS }, (_, i) => i);
const places = Array.from({ length: PLACES }, (_, i) => i);
const settings = () => TemplateStore.getTt_configTempById(1)!;
const { OPRATE_TEAM_STAR, OPRATE_TEAM_STAR_NAME, OPRATE_TEAM_STAR_LV } = OprateCode;

/** Where a group stands, −1 if the company does not have it. */
const slotOf = ({ data }: Player, group: number) =>
  group > 0 ? slots.findIndex((slot) => data.GetTeamId(slot) === group) : -1;
/**
 * With eight places to a group, place 2 of slot 1 is entry 10. An empty place holds 0.
 */
const memberAt = ({ data }: Player, slot: number, place: number) => data.GetTeamStarId(PLACES * slot + place);

function performerOf({ stars }: Player, id: number): Performer {
  return {
    starId: id,
    starForce: stars.GetStarForce(id - 1),
    teamId: stars.GetStarTeamId(id - 1),
  };
}

function abilityAt(player: Player, slot: number): number {
  // Whoever is seated but no longer belongs to the company adds nothing.
  const members = places.map((place) => memberAt(player, slot, place)).filter((id) => hasArtist(player, id));
  const artists = artistsOf(player).map(({ id }) => id);
  const known = (ids: number[]) => ids.map((id) => performerOf(player, id));
  // Trainees are picked from all artists of the company, by the rules for this group and district,
  // and not from its places.
  const trainees = traineesOf(player.data.GetTeamId(slot), known(artists), player.data.GetJieQu());
  return abilityOf(known(members), trainees);
}

/** What the rules of a recording ask about the groups of a company. */
export const groupsOf = ({ data }: Player): ArtistGroup[] =>
  slots
    .filter((slot) => data.GetTeamId(slot) > 0)
    .map((slot) => {
      const id = data.GetTeamId(slot);
      // These members are everybody who may belong to the group, seated or not.
      return { id, members: candidatesOf(id), bond: bondOf(levelOf(id, data.GetTeamLv(slot))) };
    })
    .sort((one, other) => one.id - other.id);

/** How many groups there are, and the level of the best. */
export const groupProgress = {
  groups: ({ data }: Player): number => slots.filter((slot) => data.GetTeamId(slot) > 0).length,
  // Looks at all slots, with or without a group, so Math.max has numbers to compare even before
  // the first group.
  level: ({ data }: Player): number => Math.max(...slots.map((slot) => data.GetTeamLv(slot))),
};

/** An artist gets a place in a group. Whoever had it is free, and so is the place that he had before. */
function seat(player: Player, artist: number, slot: number, place: number): void {
  const { data, stars } = player;
  // Has to be read before the place is overwritten, or nobody would know whom to set free.
  const before = memberAt(player, slot, place);
  // Goes through the places of all groups, since the artist may come from another one; this keeps
  // him from standing in two at once.
  for (let i = 0; i < SLOTS * PLACES; i++) if (data.GetTeamStarId(i) === artist) data.SetTeamStarId(i, 0);
  data.SetTeamStarId(PLACES * slot + place, artist);
  // Freed before the artist is assigned, so that his team id would stand even if both were the
  // same person.
  if (before) stars.SetStarTeamId(before - 1, 0);
  stars.SetStarTeamId(artist - 1, data.GetTeamId(slot));
  // Both are updated only after the places and team ids are final. A place that was empty gives 0
  // and is skipped.
  for (const id of [before, artist]) if (id) updateArtist(player, id);
}

/** The name, if others can read it. */
function checked(player: Player, name: string): string | undefined {
  // One to six letters, digits or Chinese characters. Spaces, punctuation and an empty name fail,
  // and the player is told, so callers put this check after the silent ones.
  if (/^[a-zA-Z一-龥0-9]{1,6}$/.test(name)) return name;
  player.tell(OPRATE_TEAM_STAR, OPRATE_TEAM_STAR_NAME);
  return undefined;
}

on('temp_star_creation', (player, { star_id, id, team_pos, name }) => {
  const { data, stars } = player;
  const slot = team_pos - 1;
  const { combination_open, cost, fans, open } = settings();
  // A position outside the list gives undefined, which makes the slot count as not free.
  const district = combination_open[slot];
  const isFree = !!district && data.GetJieQu() >= district && data.GetTeamId(slot) === 0;
  // Slots are filled in order: the second needs a group in the first.
  const isNext = slot === 0 || data.GetTeamId(slot - 1) > 0;
  const canLead =
    hasArtist(player, star_id) &&
    candidatesOf(id).includes(star_id) &&
    stars.GetStarTeamId(star_id - 1) === 0 &&
    stars.GetStarTotalFans(star_id - 1) >= fans;
  if (!isFree || !isNext || !canLead || slotOf(player, id) >= 0 || !checked(player, name)) return;
  // Slot 0 pays entries 0 and 1 of the cost, slot 1 pays entries 2 and 3.
  if (!pay(player, cost.slice(2 * slot, 2 * slot + 2))) return;
  // The id must be set before seat runs, because seat copies it to the artist.
  data.SetTeamId(slot, id);
  data.SetTeamLv(slot, 1);
  data.SetTeamName(slot, name);
  // The place of the leader is open from the start, and so are those whose price is 0; the others
  // are locked explicitly.
  for (const place of places) data.SetTeamPosUnlock(PLACES * slot + place, place === 0 || open[place] === 0);
  seat(player, star_id, slot, 0);
});

on('temp_star_join', (player, { star_id, id, pos }) => {
  const slot = slotOf(player, id);
  const place = pos - 1;
  // Without the limits a place of 8 in the first slot would be the first place of the second
  // group.
  if (slot < 0 || place < 0 || place >= PLACES || !player.data.GetTeamPosUnlock(PLACES * slot + place))
    return;
  const isFit = hasArtist(player, star_id) && candidatesOf(id).includes(star_id);
  // Asking for the place that the artist already has changes nothing.
  if (isFit && memberAt(player, slot, place) !== star_id) seat(player, star_id, slot, place);
});

on('temp_star_unlock', (player, { id, pos }) => {
  const { data } = player;
  const slot = slotOf(player, id);
  // A position outside the price list gives undefined and is refused below.
  const price = settings().open[pos - 1];
  const bit = PLACES * slot + pos - 1;
  if (slot < 0 || price === undefined || data.GetTeamPosUnlock(bit)) return;
  if (pay(player, [itemIds.diamond, price])) data.SetTeamPosUnlock(bit, true);
});

on('temp_star_lv', (player, { id }) => {
  const { data } = player;
  const slot = slotOf(player, id);
  const level = slot < 0 ? undefined : levelOf(id, data.GetTeamLv(slot));
  if (!level) return;
  const [ability, district] = [abilityAt(player, slot), data.GetJieQu()];
  // The group must first be able to leave its present level; only then is the furthest level it
  // can reach looked up.
  const target = canLeave(level, ability, district) ? targetOf(level, ability, district) : undefined;
  if (!target) return;
  // The stored level counts within the group, while the rows have ids of the whole table. Their
  // distance is the number of levels gained: from row 21 to row 24 adds 3.
  data.SetTeamLv(slot, data.GetTeamLv(slot) + target.id - level.id);
  give(player, rewardBetween(level, target));
  player.tell(OPRATE_TEAM_STAR, OPRATE_TEAM_STAR_LV);
});

on('temp_star_name', (player, { id, name }) => {
  const { data } = player;
  const slot = slotOf(player, id);
  // An unchanged name ends here, before it could cost anything or use up the free change.
  if (slot < 0 || name === data.GetTeamName(slot) || !checked(player, name)) return;
  // One bit for each slot. While it is not set the change is free; the first successful one sets
  // it.
  const isPaid = PlayerData.BIT_TEAM_NAME0 + slot;
  if (data.GetPlayerBit(isPaid) && !pay(player, settings().rename)) return;
  data.SetTeamName(slot, name);
  data.SetPlayerBit(isPaid, true);
});

on('temp_star_collect', (player, { id }) => {
  const { data } = player;
  const row = TemplateStore.getTt_interpersonalTempById(id);
  const slot = row ? slotOf(player, row.type) : -1;
  if (!row || slot < 0 || data.GetTeamArchiveCollect(id - 1)) return;
  // All artists that the archive names must be in the company, though they need not be seated in
  // the group.
  if (!row.star_id.every((artist) => hasArtist(player, artist))) return;
  // Set before the members are updated, so that their new values can take it into account.
  data.SetTeamArchiveCollect(id - 1, true);
  for (const place of places) {
    const member = memberAt(player, slot, place);
    if (member) updateArtist(player, member);
  }
});

on('temp_star_collect_jindu', (player, { id, team_id }) => {
  const { data } = player;
  const slot = slotOf(player, team_id);
  const row = TemplateStore.getTt_collectTempById(id);
  // Each group has its own run of bits, so the same chest can be opened once for each group.
  const bit = PLACES * slot + id - 1;
  if (slot < 0 || !row || data.GetTeamStarNumCollect(bit)) return;
  const all = candidatesOf(team_id);
  // Progress compares the candidates in the company with all candidates of the group, whether
  // seated or not.
  if (!isCollected(all.filter((artist) => hasArtist(player, artist)).length, all.length, row.progress))
    return;
  data.SetTeamStarNumCollect(bit, true);
  reward(player, row.reward);
});
