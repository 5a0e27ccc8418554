/*
 * Asks the server about a player and opens the page that fits the type of an answer. Artists,
 * tutors and staff are first turned into records of the game's own classes, while the other two
 * pages get the text as it came. Answers arrive only between init and dispose, which must name the
 * same message, owner and method for the handler to be found again.
 */
import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { MessageRecord } from '../../net/protocol/codec';
import { Protocol } from '../../net/protocol/Protocol';
import { PageId } from '../../ui/registry/PageId';
import { artistOf, staffOf, tutorOf } from './foreignRecords';

/** What can be asked about other players: who they are, and what they have put into a chat. */
export const Lookup = { PLAYER: 0, ARTIST: 1, TUTOR: 2, STAFF: 3, RECORD: 5 } as const;

const VIEW_ONLY = 1;

/** Asks the server about other players, and shows the answers. */
export class QueryInfoMgr extends EventDispatcher {
  init(): void {
    app.network.addHanlder(Protocol.SMSG_QUERY_PLAYER_INFO_RESULT, this, this.onQueryInfo);
  }

  dispose(): void {
    app.network.removeHanlder(Protocol.SMSG_QUERY_PLAYER_INFO_RESULT, this, this.onQueryInfo);
    this.offAll();
  }

  queryPlayInfo(guid: string): void {
    // An empty guid sends no question at all.
    if (guid) app.network.call_query_player_info(guid, Lookup.PLAYER, 0, 0, 0);
  }

  onQueryInfo(_opcode: number, { type, info }: MessageRecord<'query_player_info_result'>): void {
    const { general } = app.uiRoot;
    const data = readObject(info);
    // Text that does not hold an object ends here, before any page opens. The parsed data is used
    // by three of the cases; for the other two this is only a check.
    if (!data) return;
    switch (type) {
      case Lookup.PLAYER:
        general.open(PageId.LOOK_INFORMATION, (page) => page.setInfo(info));
        break;
      case Lookup.RECORD:
        // The record page parses the text itself in its setData.
        app.open(PageId.TARGET_CP_SALE, info);
        break;
      case Lookup.TUTOR:
        app.open(PageId.TUJIAN_TUTOR_XQ_PAGE, tutorOf(data));
        break;
      case Lookup.ARTIST:
        app.open(PageId.TUJIAN_YIREN_XQ_PAGE, artistOf(data));
        break;
      case Lookup.STAFF: {
        const staff = staffOf(data);
        // Staff without a template row has no record to show, so no page opens.
        if (staff) app.open(PageId.STAFF_INFO_PAGE, staff, VIEW_ONLY, false);
      }
    }
  }
}
