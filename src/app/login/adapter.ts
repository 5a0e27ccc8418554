import { app } from '../../core/app';
import { AppConfig } from '../../core/platform/AppConfig';

/** A server as the adapter lists it. */
export interface ServerEntry {
  sid: number | string;
  show_name: string;
  /** 0 none, 1 open, 2 maintenance, 3 stopped. */
  status: number | string;
  /** 0 normal, 1 hot, 2 recommended, 3 new, 4 crowded. */
  flag: number | string;
  server_type: number | string;
  server_ip: string;
  server_port: number | string;
  /** The player who has named the server. */
  username: string;
}

export interface Notice {
  title: string;
  detail: string;
  send_time: number;
}

export interface ServerList {
  success: true;
  notice?: Notice[];
  pid?: number | string;
  cid?: number | string;
  user_ip?: string;
  is_channel?: unknown;
  recommend_sid?: number | string;
  /** Where the player has been, the latest first. */
  login_record?: { sid: number | string; last_login: number }[];
  info?: { server?: ServerEntry[] | Record<string, ServerEntry | null> };
}

export interface SessionAnswer {
  host: string;
  port: number | string;
  wss_port?: number | string;
  main_sid: number | string;
  sessionkey: string;
  sign: string;
}

export type Answer<T> = Partial<T> & { success?: unknown; status?: unknown; msg?: string };

/** Posts a form to the adapter. Rejects with a text when no object comes back. */
export function post<T>(path: string, form: string): Promise<Answer<T>> {
  return new Promise((resolve, reject) => {
    app.wxTool.httpRequest(AppConfig.getAdapterUrl() + path, form, resolve, reject);
  });
}

/** The text of a form, each value escaped. */
export function formOf(fields: Record<string, string | number | undefined>): string {
  return Object.entries(fields)
    .map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
    .join('&');
}

/**
 * The field of the player's id. It came as part of a query, so its own escapes have to stay: only what would
 * break the form is escaped.
 */
export function openIdField(id = ''): string {
  return `open_id=${id.replace(/%(?![\da-f]{2})|[&+#\s]|[^\0-\x7f]+/gi, encodeURIComponent)}`;
}

/**
 * The leading digits of a number or a text. Never as a number: the ids of accounts are longer than those
 * reach.
 */
export function integerText(value: unknown): string {
  return /^\s*(-?\d+)/.exec(`${value ?? ''}`)?.[1] ?? '';
}

/** The text behind a Base64 code; "" for one that is broken. */
export function decodeBase64(code = ''): string {
  try {
    return new TextDecoder().decode(Uint8Array.from(atob(code), (char) => char.charCodeAt(0)));
  } catch {
    return '';
  }
}

/** The object that a text describes; an empty one when it describes none. */
export function parseObject<T extends object>(text: string): Partial<T> {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

const SECRETS = new Set(['auth', 'platdata', 'sessionkey', 'sign', 'user_ip']);

/** An answer as it may stand in a log. */
export function withoutSecrets(answer: object): string {
  return JSON.stringify(answer, (key, value) => (SECRETS.has(key) ? '***' : value));
}
