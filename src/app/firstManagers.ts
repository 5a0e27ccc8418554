import { SoundMgr } from '../core/assets/SoundMgr';
import { LocalStorageMgr } from '../core/platform/LocalStorageMgr';

/** What the login needs of the managers. All others come while the player logs in. */
export const firstManagers = {
  localStorageMgr: () => new LocalStorageMgr(),
  soundMgr: () => new SoundMgr(),
};
