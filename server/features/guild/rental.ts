/*
 * Lends a player's artist to his guild and pays what the artist has earned once the loan ends. A
 * loan is kept twice: the player holds who was lent and since when, and a place of the guild holds
 * a description for the others. star_rent writes both. over_star_rent and takeHome end the loan
 * through settle, which clears the player's record and leaves the guild's place to callBack. In
 * between, followGuild rewrites the description when the artist or his owner has changed.
 */
import { itemIds } from '../../../content/tables/ids';
import { readObject } from '../../../src/core/readJson';
import { earned, hourlyIncome, type Rent } from '../../../src/features/guild/rental/income';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { StarRosterData } from '../../../src/objects/company/StarRosterData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { hasArtist } from '../../game/artists';
import { now } from '../../game/clock';
import { followGuild, type Guild } from '../../game/Guild';
import { give, showReward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { TemplateStore } from '../../game/tables';
import { callBack, OFFERS, ownerAt, plainName } from './members';

const PLACES = Array.from({ length: OFFERS }, (_, i) => i);
const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;
const { OPRATE_STAR_RENT, OPRATE_STAR_RENT_RENT_SUCCESS, OPRATE_STAR_RENT_OVER_RENT_SUCCESS } = OprateCode;

const rentOf = ({ data }: Player) => readObject(data.GetStarRentInfo()) as Rent | undefined;

/** The artist as others in the guild see him. */
function describe({ id: owner, data, stars }: Player, id: number) {
  // Ids begin at 1 and places at 0, so artist 1 is read at place 0. The attributes become one flat
  // list of type and value in turn: 0, its value, 1, its value and so on up to 4.
  const place = id - 1;
  return {
    id,
    name: plainName(stars.GetStarName(place)),
    lv: stars.GetStarLv(place),
    stars: stars.GetStarStars(place),
    force: Math.floor(stars.GetStarForce(place)),
    attr: [0, 1, 2, 3, 4].flatMap((type) => [
      type,
      Math.floor(stars.GetFloat(place * MAX_STAR_INI + STAR_INT_STAR_ATTR + type)),
    ]),
    player_guid: `${owner}`,
    owner: data.GetName(),
    head: data.GetHead(),
  };
}

on('star_rent', (player, { star_id }) => {
  const { guild, data } = player;
  // Takes the first free place. That may be 0, so the check below compares with undefined; a plain
  // test for falsy values would refuse the first place.
  const place = guild && PLACES.find((one) => !guild.data.GetJiTuanStarRentInfo(one));
  if (!guild || place === undefined || !hasArtist(player, star_id) || rentOf(player)) return;
  guild.data.SetJiTuanStarRentInfo(place, JSON.stringify(describe(player, star_id)));
  data.SetStarRentInfo(JSON.stringify({ id: star_id, time: now(), count: 0 }));
  player.tell(OPRATE_STAR_RENT, OPRATE_STAR_RENT_RENT_SUCCESS);
});

/** Calls the artist back. Returns what he has earned. */
function settle(player: Player, guild: Guild, rent: Rent): number[] {
  const row = TemplateStore.getArtistTempById(rent.id);
  const level = guild.data.GetJiTuanBuildLv(JituanMainData.JT_BUILD_TYPE_MAIN);
  // An artist without a row in the table earns 0 but is still called back.
  const income = row ? Math.floor(earned(rent, hourlyIncome(row, level), now())) : 0;
  player.data.SetStarRentInfo('');
  callBack(guild, `${player.id}`);
  return income > 0 ? [itemIds.contribution, income] : [];
}

on('over_star_rent', (player, { star_id }) => {
  const { guild } = player;
  const rent = rentOf(player);
  if (!guild || rent?.id !== star_id) return;
  // The loan is ended before the goods are given. One that has earned nothing still gets the
  // success message, just no reward window.
  const rewards = settle(player, guild, rent);
  give(player, rewards);
  player.tell(OPRATE_STAR_RENT, OPRATE_STAR_RENT_OVER_RENT_SUCCESS);
  if (rewards.length > 0) showReward(player, rewards);
});

/** Whoever leaves takes his artist along. He may be away. */
export function takeHome(player: Player, guild: Guild): void {
  const rent = rentOf(player);
  const rewards = rent ? settle(player, guild, rent) : [];
  if (rewards.length > 0)
    post(player, '艺人租借收益', '您离开了商会，租借已经结束，请收下艺人带回的收益！', rewards);
}

/** The others see a lent artist as he is now. */
followGuild((guild) => {
  for (const player of guild.players) {
    const rent = rentOf(player);
    const place = rent ? PLACES.find((one) => ownerAt(guild, one) === `${player.id}`) : undefined;
    if (!rent || place === undefined) continue;
    const offer = JSON.stringify(describe(player, rent.id));
    // The same artist gives the same text, so the comparison spares the guild a write when nothing
    // has changed.
    if (guild.data.GetJiTuanStarRentInfo(place) !== offer) guild.data.SetJiTuanStarRentInfo(place, offer);
  }
});
