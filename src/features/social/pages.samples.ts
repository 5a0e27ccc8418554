/*
 * Holds sample data for two of the social pages, keyed by page name.
 */
import { EventDispatcher } from '../../engine/events/EventDispatcher';

export const samples = {
  SocialChatPage: [{ guid: '9', event: new EventDispatcher(), isNewChat: false }],
  MailPage: [0],
};
