import { EventDispatcher } from '../../engine/events/EventDispatcher';

/** Fired with the JSON list of who has been chosen. */
export const STAFF_SELECT = 'staff_select';

/** Tells whoever has asked for one of the staff whom the player has chosen. */
export const staffChoice = new EventDispatcher();
