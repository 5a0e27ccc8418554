import { SoundMgr } from '../base/assets/SoundMgr';
import { LocalStorageMgr } from '../base/platform/LocalStorageMgr';

/** What the login needs of the managers. All others come while the player logs in. */
export const firstManagers = {
  localStorageMgr: () => new LocalStorageMgr(),
  soundMgr: () => new SoundMgr(),
};
