import { AppConfig } from '../../core/platform/AppConfig';
import { TextHelper } from '../../core/text/TextHelper';
import type { ServerEntry, ServerList } from './adapter';

/** A server as the player sees it. */
export interface ServerListEntry {
  host: string;
  port: number | string;
  serverName: string;
  id: number | string;
  flag: number;
  state: number;
  /** The player who has named the server. */
  playerName: string;
  /** The player has been there. */
  isLoad: boolean;
  /** The entry stands in the player's own list. */
  is_my: boolean;
}

export const MAX_COUNT = 10;
const NAME_WIDTH = 12;
/** Channels of their own count their servers from another number. */
const CHANNEL_START = 6;
const PLAYABLE = 1;

// What a server is open for, and what it is known for while it is open.
const SERVER = 1;
const MAINTENANCE = 2;
const STOP = 3;
const flags = { NORMAL: 0, HOT: 1, TUIJIAN: 2, NEW: 3, HOT_BAO: 4 };

const dots: Readonly<Record<number, number>> = {
  [flags.NORMAL]: 2,
  [flags.HOT]: 4,
  [flags.HOT_BAO]: 4,
  [flags.TUIJIAN]: 3,
  [flags.NEW]: 4,
};

/** Everything that can be played, and where the player has been, the latest first. */
export function readServers({ info, login_record }: ServerList): {
  all: ServerListEntry[];
  own: ServerListEntry[];
} {
  const entries: (ServerEntry | null)[] = Object.values(info?.server ?? {});
  const all = entries
    .filter((server) => server !== null && Number.parseInt(`${server.server_type}`, 10) === PLAYABLE)
    .map((server) => entryOf(server!));
  const own = (login_record ?? []).flatMap(({ sid }) => {
    const entry = all.find(({ id }) => `${id}` === `${sid}`);
    if (!entry) return [];
    entry.isLoad = true;
    return [{ ...entry, is_my: true }];
  });
  return { all, own };
}

/** "s12 - 名字" */
export function serverName(sid: number | string, name: string): string {
  return `s${sid}${name ? ` - ${TextHelper.getLimitStr(name, NAME_WIDTH)}` : ''}`;
}

/** Servers come in tens. The last ten, which are the newest, are the first tab. */
export function serverTabs(count: number): [from: number, to: number][] {
  return Array.from({ length: Math.ceil(count / MAX_COUNT) }, (_, i): [number, number] => [
    i * MAX_COUNT + 1,
    Math.min((i + 1) * MAX_COUNT, count),
  ]).reverse();
}

export const byNewest = (a: ServerListEntry, b: ServerListEntry): number => Number(b.id) - Number(a.id);

/** How a server does: a coloured dot, "" for one without colour, undefined for none. */
export function stateDot(status: number | string, flag: number | string): string | undefined {
  const state = Number.parseInt(`${status}`, 10);
  if (state === MAINTENANCE || state === STOP) return 'ui/denglu/tu_dian1.png';
  if (state !== SERVER) return undefined;
  const dot = dots[Number.parseInt(`${flag}`, 10)];
  return dot ? `ui/denglu/tu_dian${dot}.png` : '';
}

export const isNew = ({ state, flag }: ServerListEntry): boolean => state === SERVER && flag === flags.NEW;

function entryOf(server: ServerEntry): ServerListEntry {
  const { sid, show_name, server_ip, server_port, status, flag, username } = server;
  return {
    host: server_ip,
    port: server_port,
    serverName: serverName(AppConfig.is_channel ? Number(sid) - CHANNEL_START : sid, show_name),
    id: sid,
    flag: Number.parseInt(`${flag}`, 10),
    state: Number.parseInt(`${status}`, 10),
    playerName: username,
    isLoad: false,
    is_my: false,
  };
}
