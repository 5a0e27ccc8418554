import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import type { JituanMainData } from '../../../objects/guild/JituanMainData';

const FIGHT_STAR_COUNT = 3;

/** An artist whom a member sends into the guild battle. Without an id there is none. */
export class GroupFightStar {
  starID = 0;
  starName = '';
  starSkinID = 0;
  force = 0;
  /** His place in the line-up of the guild, from 1 on; 0 if he waits. */
  index = 0;
  /** The member whose artist he is. */
  playerName = '';
  playerGuid = '';

  /** Reads "id,name,outfit,force,place". */
  read(text: string, playerName: string, playerGuid: string): void {
    const [id, name = '', skin, force, index] = text.split(',');
    this.starID = whole(id);
    this.starName = name;
    this.starSkinID = whole(skin);
    this.force = whole(force);
    this.index = whole(index);
    this.playerName = this.starID ? playerName : '';
    this.playerGuid = this.starID ? playerGuid : '';
  }
}

const whole = (text: string | undefined) => Number.parseInt(text ?? '', 10) || 0;

/** A place for a member of the guild; without a guid it is free. It fires `CHANGE` with itself. */
export class GroupMember extends EventDispatcher {
  static readonly FIGHT_STAR_COUNT = FIGHT_STAR_COUNT;

  guid = '';
  name = '';
  /** As a path or an address: show it by `headPicture`. */
  head = '';
  post = 0;
  joinTime = 0;
  offlineTime = 0;
  isOnline = false;
  /** What he has done for the guild: as he can spend it, and all of it. */
  stock = 0;
  totalStock = 0;
  /** 1 for a man. */
  sex = 0;
  vip = 0;
  force = 0;
  /** What he has bought in the shop of the guild, as a JSON text. */
  buyStop = '';
  /** What his artists have sold in the guild battle, and he in the sales war. */
  sale = 0;
  gxsale = 0;
  /** How many rewards of the sales war he has taken. */
  pveRewardId = 0;
  ishaveCar = false;
  ishaveVipCar = false;
  jiequ = 0;
  /** His company tree as a JSON text, empty if he has none. */
  treeInfo = '';
  isFightAward = false;
  readonly fightStars = Array.from({ length: FIGHT_STAR_COUNT }, () => new GroupFightStar());

  constructor(readonly index: number) {
    super();
  }

  hasFightStar(artist: number): boolean {
    return this.fightStars.some(({ starID }) => starID === artist);
  }

  read(guild: JituanMainData): void {
    const { index } = this;
    this.guid = guild.GetMemberGuid(index);
    this.name = TextHelper.getPlayerName(guild.GetMemberName(index));
    this.head = StringUtil.safeDecode(guild.GetMemberHead(index));
    this.post = guild.GetMemberZhiWei(index);
    this.joinTime = guild.GetMemberJoinTime(index);
    this.offlineTime = guild.GetMemberOfflineTm(index);
    this.isOnline = guild.IsMemberOnLine(index);
    this.stock = guild.GetMemberGuFen(index);
    this.totalStock = guild.GetMemberTotalGuFen(index);
    this.sex = guild.GetMemberSex(index);
    this.vip = guild.GetMemberVip(index);
    this.force = guild.GetMemberAbility(index);
    this.buyStop = guild.GetMemberBuyStop(index);
    this.sale = guild.GetMemberFightSale(index);
    this.gxsale = guild.GetMemberPveSale(index);
    this.pveRewardId = guild.GetMemberPveJinDuReward(index);
    this.ishaveCar = guild.IsMemberParking(index);
    this.ishaveVipCar = guild.IsMemberVipParking(index);
    this.jiequ = guild.GetMemberJieQu(index);
    this.treeInfo = guild.GetMemberTree(index);
    this.isFightAward = guild.IsMemberFightAward(index);
    const stars = guild.GetMemberFightStarInfo(index).split('|');
    for (const [i, star] of this.fightStars.entries()) star.read(stars[i] ?? '', this.name, this.guid);
  }
}
