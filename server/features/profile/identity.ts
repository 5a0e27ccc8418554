/*
 * Keeps how a company presents itself: its name, sex, portrait and title, and what others may see
 * of it. Requests check the player's data and the tables before they write; a bad or taken name is
 * answered with a reason, most other refusals with silence. Portraits are stored twice, as an id
 * and as an encoded picture path, and both are written together when one is put on. Questions
 * about another player go through a table of answers by type, and robots, who are not in the
 * world, can only show their card.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { HeadType } from '../../../src/objects/HeadType';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { SocialData } from '../../../src/objects/player/SocialData';
import type { Row } from '../../../src/templates/rows';
import { hasArtist, updateArtists } from '../../game/artists';
import { DAY, now } from '../../game/clock';
import { found } from '../../game/found';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { cardOf, robotCard } from '../social/cards';
import { hasEnded } from './titles';

const { BIT_CHANGE_NAME, BIT_CHANGE_SEX, SEX_MAN, SEX_WOMAN } = PlayerData;
const DIAMOND = 1;
const TAKE_OFF = 1;

const headOf = ({ picture }: { picture: string }) => encodeURIComponent(`ui/q_head/${picture}.jpg`);

// Everybody begins with VIP 1, in the first district. A grown company has come far and has titles to show.
found(({ data }, isGrown) => {
  // The company level has to be set before this runs, since district and points are taken from its
  // row.
  const level = TemplateStore.getLvTempById(data.GetCompanyLv());
  data.SetVip(isGrown ? 8 : 1);
  data.SetJieQu(level?.jiequ ?? 1);
  data.SetBanknoteBenefit(isGrown ? 2_000 : 10);
  data.SetRahmen(TemplateStore.getFrameTempById(isGrown ? 4 : 1)?.picture ?? '');
  if (!isGrown) return;
  data.SetSex(SEX_MAN);
  data.SetHead(headOf(TemplateStore.data.tb_head[0]));
  // Seven tenths of what the level asks for: 1000 would give 700.
  data.SetJieQuJiFen(Math.floor((level?.integral ?? 0) * 0.7));
  data.SetTotalSale(90_000_000);
  data.SetAppraisalFirstCount(12);
  [40, 30, 22, 14, 6, 2].forEach((count, quality) => {
    data.SetRecordQualityCount(quality, count);
  });
  for (const { id, time_type } of TemplateStore.data.tb_role_chenghao) {
    // Title 5 stays out, so a grown company has one title to be refused.
    data.SetTitlesBit(id - 1, id !== 5);
    // One of them has ended already.
    if (time_type === 1) data.SetTitlesTime(id - 1, now() - DAY);
  }
  data.SetTitlesId(2);
  // This shows 1, 5, 9, 13 and 17, as far as the table has them.
  for (const { id } of TemplateStore.data.tb_guanghui) data.SetShowTimeBit(id - 1, id % 4 === 1 && id < 20);
});

on('change_name', (player, { name }) => {
  const refuse = (reason: number) => player.tell(OprateCode.OPRATE_PLAYER, reason);
  const price = TemplateStore.getConfigTempById(1)?.rename_cost ?? 0;
  // One to eight letters, digits or Chinese characters. A space is refused, so "a b" fails.
  if (!/^[a-zA-Z一-龥0-9]{1,8}$/.test(name)) refuse(OprateCode.OPRATE_PLAYER_NAME_FUCK_PINGBI);
  else if (world.hasName(player.sid, name)) refuse(OprateCode.OPRATE_PLAYER_NAME_SAME_NAME);
  else if (!player.data.GetPlayerBit(BIT_CHANGE_NAME) || pay(player, [DIAMOND, price])) {
    player.rename(name);
    player.data.SetPlayerBit(BIT_CHANGE_NAME, true);
  }
});

const wear = ({ data }: Player, row: Row<'tb_head'>) => {
  data.SetHeadId(row.id);
  data.SetHead(headOf(row));
};

/** The boss stays recognisable: whoever wears a portrait of his own gets the same one of the other sex. */
on('change_sex', (player, { sex }) => {
  const { data } = player;
  // An invalid sex is turned away before the bit is set, so it does not use up the one choice.
  if (data.GetPlayerBit(BIT_CHANGE_SEX) || (sex !== SEX_MAN && sex !== SEX_WOMAN)) return;
  data.SetSex(sex);
  data.SetPlayerBit(BIT_CHANGE_SEX, true);
  // A picture from the web has no counterpart in the table, so only the sex changes.
  if (data.GetHead().startsWith('http')) return;
  const { tb_head } = TemplateStore.data;
  // A company that has never chosen a portrait has no row for its id and counts as wearing the
  // first one.
  const worn = TemplateStore.getHeadTempById(data.GetHeadId()) ?? tb_head[0];
  const gender = sex === SEX_MAN ? 0 : 1;
  // The counterpart shares type and target and differs in gender: a man's lead_3 becomes lead_4.
  const own = tb_head.find(
    (row) => row.type === worn.type && row.target === worn.target && row.gender === gender,
  );
  // Portraits of artists and outfits stay, whatever the sex of the boss.
  if (own && (worn.type === HeadType.PLAIN || worn.type === HeadType.SCALE)) wear(player, own);
});

on('change_head', (player, { id }) => {
  const row = TemplateStore.getHeadTempById(id);
  if (!row || !ownsHead(player, row.type, row.target)) return;
  wear(player, row);
});

/**
 * What target means depends on the type: an artist's id, an item whose shop_id names the outfit's
 * bit, or the lowest scale of the company. Plain portraits belong to everybody, and an unknown
 * type to nobody.
 */
function ownsHead(player: Player, type: number, target: number): boolean {
  const { data } = player;
  if (type === HeadType.ARTIST) return hasArtist(player, target);
  if (type === HeadType.OUTFIT)
    return data.GetStarClotheBit(TemplateStore.getItemTempById(target)?.shop_id ?? 0);
  return type === HeadType.PLAIN || (type === HeadType.SCALE && data.GetCompanyScale() >= target);
}

on('titles_opt', (player, { type, id }) => {
  const { data } = player;
  const row = TemplateStore.getRole_chenghaoTempById(id);
  if (type === TAKE_OFF) {
    // Only the title that is worn can be taken off; a request for another changes nothing.
    if (data.GetTitlesId() === id) data.SetTitlesId(0);
  } else if (row && data.GetTitlesBit(id - 1) && !hasEnded(player, id)) data.SetTitlesId(id);
  updateArtists(player);
});

/** What others learn of a player, by what they ask for. */
const answers: Record<number, (player: Player, id: number) => object | undefined> = {
  0: cardOf,
  // Artist id sits in slot id - 1, and the slot holds that id only if the company has the artist.
  // Otherwise there is no answer.
  1: ({ stars }, id) =>
    stars.GetStarId(id - 1) === id
      ? {
          id,
          lv: stars.GetStarLv(id - 1),
          star_lv: stars.GetStarStars(id - 1),
          name: stars.GetStarName(id - 1),
          jieji: stars.GetStarStage(id - 1),
          force: stars.GetStarForce(id - 1),
          energy: stars.GetStarEnergy(id - 1),
          clothe_id: stars.GetStarClotheId(id - 1),
          skill: [0, 1, 2, 3].map((place) => stars.GetStarSkillLv(id - 1, place)),
          hash_attr: [0, 1, 2, 3, 4].map((type) => Math.floor(stars.GetStarAttr(id - 1, type))),
        }
      : undefined,
  3: ({ staff }, id) =>
    staff.GetStaffId(id - 1) === id
      ? {
          id,
          lv: staff.GetStaffLevel(id - 1),
          energy: staff.GetStaffConcentration(id - 1),
          state: staff.GetStaffState(id - 1),
          jobs: staff.GetStaffJobs(id - 1),
          star: staff.GetStaffStar(id - 1),
        }
      : undefined,
};

on('query_player_info', (player, { guid, type, id }) => {
  const other = world.get(Number(guid));
  // A guid outside the world may belong to a robot. An unknown type ends as undefined or false,
  // and both stop below.
  const answer = other ? answers[type]?.(other, id) : type === 0 && robotCard(guid);
  if (!answer) return;
  const friends = Array.from({ length: SocialData.MAX_FRIEND }, (_, i) => player.social.GetFriendGuid(i));
  // The flag tells whether the asking player has the other as a friend, not the reverse. Guids are
  // compared as text, so the guid is used as it came.
  const card = type === 0 ? { ...answer, is_friend: Number(friends.includes(guid)) } : answer;
  player.send('query_player_info_result', type, JSON.stringify(card));
});
