import { app } from '../../core/app';
import { HOUR } from '../../core/time';
import type { Image } from '../../engine';
import { WXTool } from '../../net/WXTool';
import { PlayerData } from '../../objects/player/PlayerData';
import type { AnyRow, Column, Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';

/** Absences that earn nothing, in seconds, and the hours that earn at most. */
const SHORT_ABSENCE = 600;
const LONGEST_ABSENCE = 12;
/** The end of a privilege that has none. */
const FOREVER = 1;

/** Who the player is, what his company earns, and how far it has come. */
export class PlayerStanding extends PlayerData {
  /** The company level that `checkQiYeLv` last told of. */
  protected seenCompanyLv = 0;

  /** The id that other players and requests know him by. */
  getGuid(): string {
    return this.guid.replace(/^playerdata\./, '');
  }

  /** Shows a head by its id, 0 for the player's own. */
  showPlayerImage(head: number, image: Image): void {
    const row = TemplateStore.getHeadTempById(head || this.GetHeadId());
    const name = row ? pictureOf(row) : `lead_${this.GetSex() === PlayerData.SEX_MAN ? 1 : 2}`;
    image.skin = name ? `${AssetPath.icon}${name}.png` : '';
  }

  /** The picture of the frame around the player's head. */
  override GetRahmen(): string {
    return `${AssetPath.ui}touxiangxiugai/${this.GetStr(PlayerData.PLAYERDATA_STR_RAHMEN)}.png`;
  }

  override GetDollarSpeed(): number {
    return Math.floor(this.GetDouble(PlayerData.PLAYERDATA_INT_DOLLAR_SPEED));
  }

  /** Banknotes in an hour; the server keeps those of a minute. */
  override GetBanknoteBenefit(): number {
    return Math.floor(60 * this.GetDouble(PlayerData.PLAYERDATA_INT_BANKNOTE_BENEFIT));
  }

  /** For how many seconds the player was away before he came: what he has played since does not count. */
  getAwayTime(): number {
    return Math.max((this.GetOnLineTime() || app.now) - this.GetOffLineTime(), 0);
  }

  /** Whether the company has earned something while the player was away. */
  checkShowOffline(): boolean {
    const away = this.getAwayTime();
    const hours = Math.min(away / HOUR, LONGEST_ABSENCE);
    return (
      this.GetOffLineTime() !== 0 && away > SHORT_ABSENCE && Math.floor(hours * this.GetBanknoteBenefit()) > 0
    );
  }

  /** The district that the company has reached. */
  override GetJieQu(): number {
    return this.GetByte(PlayerData.PLAYERDATA_INT_PLAYER_BYTE1, 2);
  }

  override GetCompanyScale(): number {
    return this.GetUInt32(PlayerData.PLAYERDATA_INT_COMPANY_SCALE);
  }

  /** Whether the company level is the first of a district. */
  checkJieQu(): boolean {
    const level = this.GetCompanyLv();
    const [row, former] = [TemplateStore.getLvTempById(level), TemplateStore.getLvTempById(level - 1)];
    const isFirst = !!row && !!former && row.jiequ !== former.jiequ;
    if (isFirst) app.wxTool.TADataInfo(WXTool.level_updata);
    return isFirst;
  }

  /** Whether the company level has changed since this was last asked. */
  checkQiYeLv(): boolean {
    const level = this.GetCompanyLv();
    const hasChanged = level !== this.seenCompanyLv;
    this.seenCompanyLv = level;
    return hasChanged;
  }

  getCurFansTemp(): AnyRow | null {
    return TemplateStore.getFskhTempById(1);
  }

  // VIP levels. What they allow stands in the columns of `tb_vip`.

  /** The next level that allows more of something than `level` does, -1 if none does. */
  getNextVip(level: number, column: Column<'tb_vip', number>): number {
    const row = TemplateStore.getVipTempById(level);
    if (!row) return -1;
    return TemplateStore.data.tb_vip.slice(level).find((next) => next[column] > row[column])?.id ?? -1;
  }

  /** How often the player has published abroad today, and how often he may. */
  getOverseaRemainCount(): [done: number, allowed: number] | undefined {
    const row = TemplateStore.getVipTempById(this.GetVip());
    return row ? [this.GetFHaiWaiFxCount(), row.hwfx_time] : undefined;
  }

  /** The level from which on a recording offers so many records. */
  getMusicRecordVip(records: number): number {
    return TemplateStore.data.tb_vip?.find((row) => row.record_random_num === records)?.id ?? 0;
  }

  isActivePrivilege(privilege: number): boolean {
    const end = this.GetPrivilegeGiftTime(privilege);
    return end === FOREVER || end > app.now;
  }
}

/** What shows a head by its type: a picture of its own, an artist or an outfit. */
function pictureOf({ type, target, picture_3 }: Row<'tb_head'>): string | undefined {
  if (type === 0 || type === 3) return picture_3;
  if (type === 1) return TemplateStore.getArtistTempById(target)?.icon;
  const outfit = TemplateStore.getItemTempById(target)?.shop_id;
  return outfit ? TemplateStore.getClotheTempById(outfit)?.icon : undefined;
}
