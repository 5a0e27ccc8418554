import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { DAY } from '../game/clock';

export const GROWN_COMPANIES = 2;
export const servers = [
  { sid: 1, show_name: '新公司' },
  { sid: GROWN_COMPANIES, show_name: '大公司' },
];

/** The right of an account to play on one of the listed servers. */
export interface Session {
  account: string;
  sid: number;
  expires: number;
}

const secret = randomBytes(32);
const sessions = new Map<string, Session>();

/** A key stays valid for a day, so that a lost line can be taken up again. */
export function openSession(account: string, sid: number): { sessionkey: string; sign: string } {
  const now = Date.now();
  for (const [key, { expires }] of sessions) if (expires < now) sessions.delete(key);
  const sessionkey = randomBytes(16).toString('hex');
  const session = { account, sid, expires: now + 1000 * DAY };
  sessions.set(sessionkey, session);
  return { sessionkey, sign: signature(sessionkey, session).toString('hex') };
}

export function findSession(sessionkey: string, sign: string): Session | undefined {
  const session = sessions.get(sessionkey);
  if (!session || session.expires < Date.now()) return undefined;
  const wanted = signature(sessionkey, session);
  const given = Buffer.from(sign, 'hex');
  return given.length === wanted.length && timingSafeEqual(given, wanted) ? session : undefined;
}

/** As a server does that starts anew. */
export function forgetSession(forgotten: Session): void {
  for (const [key, session] of sessions) if (session === forgotten) sessions.delete(key);
}

function signature(sessionkey: string, { account, sid, expires }: Session): Buffer {
  return createHmac('sha256', secret)
    .update(JSON.stringify([sessionkey, account, sid, expires]))
    .digest();
}
