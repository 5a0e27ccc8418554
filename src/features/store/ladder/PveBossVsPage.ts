/*
 * Shows the player and the boss face to face for 1500 ms and then hands both on to the battle
 * page. setData() has to bring the boss before the page opens; without one it closes at once and
 * no fight follows.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { bossHead, type PveBossChallenge } from './PveBossChallenge';

const TIME = 1500;

/** The player and the boss of a city, for a moment before they fight. */
export class PveBossVsPage extends PageBase {
  override readonly viewName = 'MingRenTiaoZhan_VSUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingrentiaozhan.atlas`];
  protected override _isTweenOpen = false;

  private artists: readonly number[] = [];
  private boss: PveBossChallenge | undefined;

  setData(artists: readonly number[], boss: PveBossChallenge): void {
    this.artists = artists;
    this.boss = boss;
  }

  protected override onOpen(): void {
    const { view, boss, scope } = this;
    if (!boss) {
      this.close();
      return;
    }
    const player = app.player;
    player.showPlayerImage(0, view.image_my);
    view.txt_my.text = TextHelper.getPlayerName(player.GetName());
    view.image_boss.skin = bossHead(boss.boss_artist[0]);
    view.txt_boss.text = boss.boss_name;
    view.ani1.play(0, false);
    app.soundMgr.playSound(SoundMgr.SOUND_67);
    // The wait belongs to the page's scope, like the other timed steps of these pages, and begin()
    // is its single step.
    scope.play([[TIME, this.begin]]);
  }

  private begin(): void {
    const { artists, boss } = this;
    // No abilities or mode are passed, so the battle page falls back to its defaults: an empty
    // list and CITY_BOSS.
    app.open(PageId.PVE_BOSS_BATTLE_PAGE, artists, boss!);
    this.close();
  }
}
