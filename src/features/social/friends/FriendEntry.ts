import { EventDispatcher } from '../../../engine/events/EventDispatcher';

/** The built-in friend, whom nobody plays. */
const NPC = 'npc';

/** A friend, somebody who wants to be one, or somebody whom the player has found. */
export class FriendEntry {
  guid = '';
  /** The place among the friends. */
  index = -1;
  /** The stored name, as the server keeps it. */
  name = '';
  head = '';
  /** 1 for a man. */
  sex = 0;
  vip = 0;
  force = 0;
  /** 0 for none. */
  titleID = 0;
  jiequ = 0;
  /** Today's gift has gone to this friend. */
  isGift = false;
  /** A gift from this friend waits. */
  isRecieve = false;
  /** Messages from this friend wait. */
  isNewChat = false;
  ishaveCar = false;
  ishaveVipCar = false;
  /** Of somebody found: whether the player has applied to him, or has him as a friend. */
  isApply = false;
  isFriend = false;
  /** Fires `CHANGE` when something about this friend is new. */
  readonly event = new EventDispatcher();

  get isNpc(): boolean {
    return this.guid === NPC;
  }
}
