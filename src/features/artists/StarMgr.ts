import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import type { MessageRecord } from '../../net/protocol/codec';
import { OperationResult } from '../../net/protocol/OperationResult';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { StarChances } from './roster/StarChances';

/** Where artists come from that cannot be recruited, by rows of `tb_tujing_1`. */
const sources: Readonly<Record<number, number>> = {
  1: PageId.ACTIVITY_YK_PAGE,
  2: PageId.VIP_PAGE,
  3: PageId.FIRST_RECHARGE_PAGE,
};

/** The player's artists. Fires `CHANGE`, after an update with the places of those who changed. */
export class StarMgr extends StarChances {
  /** Artists have been chosen. Value: their ids as JSON. */
  static readonly EVENT_SEL_STAR_PAGE_CONFIRM = 'event_sel_star_page_confirm';
  /** How many universal parts the player wants to use. */
  static readonly EVENT_STAR_WNSP = 'event_star_wnsp';
  /** Equipment has been chosen that another piece is to consume. Value: JSON. */
  static readonly EVENT_STAR_EQUIP_COST_SEL = 'event_star_equip_cost_sel';

  /** Set by the recruitment while it shows draw points. */
  chouka_jifen_flag = false;

  /** How often an artist may sing at the national karaoke. */
  getKgeCountById(artist: number): number {
    const quality = this.getStarById(artist)?.starTemp?.quality;
    return quality ? (TemplateStore.getConfigTempById(1)?.flok_song_artist_limit[quality - 2] ?? 0) : 0;
  }

  /** What a skill does at the level that an artist has in it. */
  getStarSkillDesc(artist: number, skill: number): string {
    const star = this.getStarById(artist);
    const place = star?.starTemp?.skill.indexOf(skill) ?? -1;
    return place < 0 ? '' : this.getSkillDesc(skill, star!.starSpellLv[place] || 1);
  }

  getSkillDesc(skill: number, level: number): string {
    const row = TemplateStore.getArtist_skillTempById(skill);
    return row ? StringUtil.substitute(row.describe, skillValues(row, level)) : '';
  }

  /** The picture of an artist, in the outfit that the player's own wears. */
  getStarIcon(artist: number): string {
    return this.pictureOf(artist, 'icon');
  }
  getStarIcon_1(artist: number): string {
    return this.pictureOf(artist, 'icon_1');
  }

  private pictureOf(artist: number, column: 'icon' | 'icon_1'): string {
    const row = TemplateStore.getArtistTempById(artist);
    if (!row) return '';
    const star = this.getStarByIndex(artist - 1);
    const outfit = star?.starId && row.clothe.length > 0 ? star.starClothesId : 0;
    return `${AssetPath.icon}${TemplateStore.getClotheTempById(outfit)?.[column] ?? row[column]}.png`;
  }

  /** Names consist of Latin letters, digits and ideographs. */
  checkNickName(name: string): boolean {
    return /^[a-zA-Z一-龥0-9]+$/.test(name);
  }

  /** Leads the player to where he gets an artist. */
  goGetStarPage(artist: number): void {
    const source = TemplateStore.data.tb_tujing_1?.find(({ actor_id }) => actor_id?.includes(artist));
    const page = source ? sources[source.id] : PageId.SELECT_CARD;
    if (page) app.uiRoot.general.open(page);
  }

  /** Shows an artist who has just been made from parts. */
  onOptHandler(_opcode: number, record: MessageRecord<'operation_failed'>): void {
    const result = new OperationResult(record);
    if (!result.is('OPRATE_RECYCLE_STAR_COMPOUND_SUCCESS')) return;
    const [item, isNew] = result.list;
    const artist = TemplateStore.getItemTempById(item)?.pos;
    if (artist) app.open(PageId.SELECT_RESULT_STAR, artist, isNew === 1);
  }
}

/** The values of a skill's text at a level. Some skills have two. */
function skillValues(
  { skill_type, skill_add, add_type, extra }: Row<'tb_artist_skill'>,
  level: number,
): unknown[] {
  const value = `${skill_add[level - 1]}${add_type === 1 ? '%' : ''}`;
  switch (skill_type) {
    case 4:
    case 5:
      return [extra, value];
    case 14:
      return [value, extra[level - 1]];
    case 15:
      return [value, Math.floor(60 * extra[level - 1])];
    default:
      return [value];
  }
}

ObjectManager.own(SharedDefs.TYPE_STAR, () => app.starMgr);
