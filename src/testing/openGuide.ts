import { vi } from 'vitest';
import { app } from '../core/app';
import { AssetGroupLoader } from '../core/assets/AssetGroupLoader';
import { GuideMgr } from '../guide/GuideMgr';
import { pages } from '../guide/pages';
import { pages as hudPages } from '../hud/pages';
import type { PlayerData } from '../objects/player/PlayerData';
import { PageBase } from '../ui/page/PageBase';
import { AssetPath } from '../ui/registry/AssetPath';
import { PageClass } from '../ui/registry/PageClass';
import type { PageName } from '../ui/registry/PageId';
import { classNameOf } from '../ui/registry/pageNames';
import { openHud } from './openHud';
import { loaded } from './openUi';

/** A page that the game has, as far as the guide cares. */
class AnyPage extends PageBase {
  override readonly viewName = 'GongGaoUI';
  data: unknown[] = [];
  setData(...data: unknown[]): void {
    this.data = data;
  }
}

const atlases = ['chouka', 'juqing', 'kaichang', 'renwu', 'renwu_hz', 'yindao'];

/**
 * The main screen with a guide that has not begun. `begin` sets the player up; `others` are pages that the guide meets,
 * which show nothing.
 */
export async function openGuide(begin?: (player: PlayerData) => void, ...others: PageName[]) {
  const game = await openHud({ begin });
  const rest = Object.fromEntries(others.map((name) => [classNameOf(name), class extends AnyPage {}]));
  PageClass.init([{ ...hudPages, ...pages, ...rest }]);
  // Pages open at once when their files are there.
  new AssetGroupLoader().load(atlases.map((name) => `${AssetPath.atlas_ui}${name}.atlas`));
  await loaded();
  const guide = new GuideMgr();
  const tapped = vi.fn();
  const sent: unknown[][] = [];
  Object.assign(app, {
    guideMgr: guide,
    isRemoteDataInit: false,
    mainScene: { mouseEnabled: true, visible: true, onMouseUpManual: tapped },
  });
  Object.assign(app.clientDataRemoteMgr, { getIntFieldData: () => 0, setIntFieldData: vi.fn() });
  const { network } = app;
  vi.spyOn(network as any, 'write').mockImplementation((...[opcode, fields]) => {
    sent.push([network.getFuncName(opcode as number), ...(fields as unknown[])]);
  });
  return { ...game, guide, sent, tapped };
}
