import { app } from '../../core/app';
import { ObjectManager } from '../sync/ObjectManager';
import { GlobalChatObj } from './GlobalChatObj';
import { GlobalConfigObj } from './GlobalConfigObj';
import { GlobalObj } from './GlobalObj';

/** Holds the objects that all players of a server share: there is one of each, whatever the server sends. */
export class GlobalMgr {
  readonly globalObj = new GlobalObj();
  readonly globalConfigObj = new GlobalConfigObj();
  readonly globalChatObj = new GlobalChatObj();

  /** The object manager ends the objects. */
  dispose(): void {}
}

ObjectManager.own('globalobject.global', () => app.globalMgr.globalObj);
ObjectManager.own('globalconfig.global', () => app.globalMgr.globalConfigObj);
ObjectManager.own('globalworldmsg.global', () => app.globalMgr.globalChatObj);
