import { layouts, type MessageName } from './protocol/codec';
import { Protocol } from './protocol/Protocol';

/** Requests that only want to know something. Each has an answer of the same name, but for `get_rank_info`. */
const questions: readonly MessageName[] = [
  'get_rank_info',
  'get_single_rank',
  'pingjiang',
  'pingjiang_ranks',
  'pingjiang_timing',
  'get_pingjiang_chat',
  'chief_list',
  'yunying_huodong_query',
  'commend_friend',
  'find_friend',
  'business_query',
  'draft_query',
  'world_draft_select',
  'world_draft_rank',
  'world_draft_query_player',
  'quanming_k_ge_data',
  'mark_hold_query',
  'gqcz_query_target',
  'listed_rank',
  'listed_task_rank',
  'stock_query',
  'stock_ranks',
  'jituan_get_list',
  'jituan_search',
  'jituan_get_apply_list',
  'jituan_fight_rank',
  'jituan_fight_info',
  'jituan_pve_log',
  'jituan_pve_ranks',
  'jituan_pve_record_list',
  'jituan_atc_hdl_log',
];

/** What the player wants to know and has not heard yet. A lost line takes questions and answers along. */
export class OpenQuestions {
  private readonly packets = new Map<string, { opcode: number; packet: Uint8Array }>();

  add(opcode: number, packet: Uint8Array): void {
    if (questions.includes(layouts[opcode]?.name))
      this.packets.set(`${packet}`, { opcode, packet: packet.slice() });
  }

  /** The server answers in the order of the questions. */
  answer(opcode: number): void {
    const question = opcode === Protocol.SMSG_GET_RANK_INFO_RESULT ? Protocol.CMSG_GET_RANK_INFO : opcode;
    const [key] = [...this.packets].find(([, asked]) => asked.opcode === question) ?? [];
    if (key) this.packets.delete(key);
  }

  /** Gives back all of them and forgets them. */
  take(): { opcode: number; packet: Uint8Array }[] {
    const open = [...this.packets.values()];
    this.packets.clear();
    return open;
  }
}
