import type { ByteArray } from '../../src/core/ByteArray';
import { layouts, type MessageName, type MessageRecord, readPacket } from '../../src/net/protocol/codec';
import { beginDay } from './everyDay';
import type { Line } from './Line';
import type { Player } from './Player';
import { world } from './world';

const handlers = new Map<MessageName, (line: Line, message: any) => void>();

/** The messages that are answered. */
export const answered = (): MessageName[] => [...handlers.keys()];

/** Answers a message of a player. What the answer changed in shared objects is sent when it returns. */
export function on<K extends MessageName>(
  name: K,
  answer: (player: Player, message: MessageRecord<K>) => void,
): void {
  onLine(name, (line, message) => {
    if (!line.player) return;
    // Players wait for midnight: their first request belongs to the new day.
    beginDay(line.player);
    answer(line.player, message);
  });
}

/** Answers a message that may come before the player has entered. */
export function onLine<K extends MessageName>(
  name: K,
  answer: (line: Line, message: MessageRecord<K>) => void,
): void {
  if (handlers.has(name)) throw new Error(`two answers to the message "${name}"`);
  handlers.set(name, answer);
}

/** One faulty message or answer must not end the server, nor keep the player from the next. */
export function handle(line: Line, packet: ByteArray): void {
  let name: MessageName | undefined;
  try {
    const opcode = packet.readUint16();
    name = layouts[opcode]?.name;
    const answer = handlers.get(name);
    if (answer) answer(line, readPacket(opcode, packet) ?? packet);
    else console.error(`No feature answers the message "${name}".`);
  } catch (error) {
    console.error(`The message "${name}" failed:`, error);
  }
  try {
    world.update();
  } catch (error) {
    console.error(`What the message "${name}" has changed could not be sent:`, error);
  }
}
