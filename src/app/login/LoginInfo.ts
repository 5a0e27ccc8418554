declare module '../../core/app' {
  interface AppServices {
    loginInfo: LoginInfo;
  }
}

/** A game server that the player has chosen. */
export interface ServerInfo {
  id: number | string;
  name: string;
  state: number | string;
  flag: number | string;
  /** Server that it runs on: several may have been merged. */
  main_id?: number | string;
  host?: string;
  port?: number | string;
}

/** Who the player is for the adapter, and where the game server stands. */
export class LoginInfo {
  openid: string | undefined;
  wxOpenid: string | undefined;
  uid: string | undefined;
  pid: number | string | undefined;
  cid: number | string | undefined;
  local_ip: string | undefined;
  server: ServerInfo | undefined;
  /** Opens the session on the game server, with its signature. */
  key: string | undefined;
  sign: string | undefined;
  wss_host: string | undefined;
  wss_port = 0;

  /** Forgets the player; the address of the device stays. */
  clear(): void {
    const { local_ip } = this;
    Object.assign(this, new LoginInfo(), { local_ip });
  }
}
