import { post } from '../../adapter/post';
import { forgetSession } from '../../adapter/sessions';
import type { Line } from '../../game/Line';
import { world } from '../../game/world';

type Order = (line: Line, form: Partial<Record<string, string>>) => void;

/** Troubles that a player can meet. */
const orders: Record<string, Order> = {
  /** Any result; with type 2 it is the reason why the line ends. */
  tell: (line, { type = 0, reason = 0, data = '' }) => line.send('operation_failed', type, reason, data),
  close: (line) => line.close(),
  drop: (line) => line.drop(),
  /** The key of the line opens no other one. */
  forget: ({ session }) => forgetSession(session!),
  delay: (line, { ms }) => {
    line.delay = Number(ms);
  },
  cut: (line) => {
    line.cutsNext = true;
  },
};

// For whoever tests a client: makes trouble on the lines of an account.
post('order', ({ open_id, order = '', ...form }, { isOwn }) => {
  if (!isOwn) return { success: false };
  const lines = [...world.lines].filter((line) => line.session?.account === open_id);
  if (Object.hasOwn(orders, order)) for (const line of lines) orders[order](line, form);
  return { success: Object.hasOwn(orders, order) && lines.length > 0 };
});
