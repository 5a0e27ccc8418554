import { app } from '../../core/base/app';
import { readObject } from '../../core/base/readJson';
import { JituanMainData } from '../../objects/guild/JituanMainData';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';

const { JITUANMAIN_STR_JI_TUAN_STAR_RENT_INFO: FIRST_RENT } = JituanMainData;
const OFFERS = 20;

/** An artist whom a member of the guild lends. */
export interface RentOffer {
  /** Where the guild keeps the offer. */
  readonly index: number;
  /** The artist. */
  readonly id: number;
  readonly name: string;
  readonly lv: number;
  readonly stars: number;
  readonly force: number;
  /** The value of attribute type t at 2t + 1. */
  readonly attr: readonly number[];
  readonly player_guid: string;
  /** The owner's head as a percent-encoded address. */
  readonly head: string;
}

/** The player's guild. */
export class GroupMgr extends JituanMainData {
  static readonly GROUP_STAR_RENT_LIST = 'group_star_rent_list';

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  /** The artists whom other members lend. */
  get memberRentInfo(): RentOffer[] {
    const { guid } = app.objectMgr.mainPlayerData;
    return Array.from({ length: OFFERS }, (_, i) => this.getRentStarByIndex(i)).filter(
      (offer): offer is RentOffer => !!offer && !`${offer.player_guid}`.includes(guid),
    );
  }

  getRentStarByIndex(index: number): RentOffer | undefined {
    const offer = readObject(this.GetJiTuanStarRentInfo(index)) as RentOffer | undefined;
    return offer && { ...offer, index };
  }

  /** The genres that count in the guild battle of this season. */
  getGroupBattleStyle(): readonly number[] {
    const season = app.globalMgr.globalObj?.GetJiTuanGenre() || 1;
    return TemplateStore.getGwzb_yirenTempById(season)?.type ?? [];
  }

  private onUpdate(flags: number, _ints: UpdateMask, texts: UpdateMask): void {
    if (flags & SyncEvent.OBJ_OPT_NEW || texts.GetBits(FIRST_RENT, OFFERS))
      this.event(GroupMgr.GROUP_STAR_RENT_LIST);
  }
}

ObjectManager.own('jituanmain', () => app.groupMgr);
