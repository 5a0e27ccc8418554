/*
 * Lets the player fill the places of his store team and, when a boss was given, go on to the
 * fight. The boss has to be set before the page opens, as the opening chooses the buttons by it.
 * The team is not kept here but read from PveStarTeam each time. A change is only sent to the
 * server; the list and the ability are drawn anew when the player's data changes.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { ownHead } from '../../../ui/display/headPicture';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { SkillNotice } from '../../competitions/lineup/SkillNotice';
import { pickArtist } from '../../competitions/selector/pickArtist';
import { isConquering } from '../conquest';
import { bossHead, type PveBossChallenge } from '../ladder/PveBossChallenge';
import { LineupSlotCell } from './LineupSlotCell';
import { districtFor, PLACES } from './places';

const POLICY = 11;
const SKILLS = 9;
const SOURCE = 0;
const SOON = 300;
/** The artists who fight for the stores, and the way to the boss of the city. */
export class PveEditTeamPage extends PageBase {
  override readonly viewName = 'ZhenRongUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  private boss: PveBossChallenge | null = null;
  private readonly skills = new SkillNotice(SKILLS, (artist) => app.pveMgr.getStarPveSkillAdd(artist));

  /** Without a boss the line-up can only be changed. */
  setData(boss: PveBossChallenge | null): void {
    this.boss = boss;
  }

  private get team(): number[] {
    // An entry without an artist becomes 0 and is not dropped, since the index of an entry is its
    // place.
    return readList<number>(app.player.GetPveStarTeam()).map((id) => id || 0);
  }

  protected override onOpen(): void {
    const { view, scope, boss } = this;
    const badge = new PolicyBadge(view.view_zc);
    badge.init(POLICY);
    scope.add(() => badge.clear());
    scope.tap(view.btn_challenge, this.challenge);
    scope.tap(view.btn_onekey, this.lineUp);
    scope.tap(view.btn_auto, this.lineUp);
    scope.watch(app.player, 'PveStarTeam', this.onTeam);
    // Both line-up buttons do the same, but only one is visible: btn_onekey beside a boss,
    // btn_auto without one.
    view.box_enemy.visible = view.btn_challenge.visible = view.btn_onekey.visible = !!boss;
    view.btn_auto.visible = !boss;
    if (boss) this.showBoss(boss);
    view.list.itemRender = LineupSlotCell;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onPlace);
    this.skills.keep(this.team);
    this.showTeam();
    const canAdd = app.starMgr.checkAddLineup() || app.starMgr.checkAddTutorLineup();
    // The hint goes to whichever of the two buttons is visible, and stays away while the guide
    // itself is at work.
    if (canAdd && !isGuided(GuideId.QUEST_PVE_BOSS))
      scope.play([[SOON, () => this.addGuideEffect(boss ? 'btn_onekey' : 'btn_auto')]]);
  }

  protected override onClose(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private showBoss({ boss_artist: [artist, ability] }: PveBossChallenge): void {
    const { view } = this;
    view.image_enemy.skin = bossHead(artist, 'icon_1');
    view.txt_enemy.text = TextHelper.sampleNum(ability);
    view.image_my.skin = ownHead();
  }

  private onTeam(): void {
    this.showTeam();
    this.skills.update(this.team);
  }

  private showTeam(): void {
    const { view, team } = this;
    // The list gets all nine places, however short the team is: [5] becomes 5 and eight zeros.
    view.list.array = Array.from({ length: PLACES }, (_, idx) => ({ idx, id: team[idx] ?? 0 }));
    // Empty places are left out, as 0 is no artist whose ability could be added.
    const force = TextHelper.sampleNum(app.pveMgr.getPveForce(team.filter((id) => id > 0)));
    view.txt_ability.text = `明星能力：${force}`;
    view.txt_my.text = force;
    if (team.length > 0 && isConquering())
      this.scope.play([[SOON, () => this.addGuideEffect('btn_challenge')]]);
  }

  private onPlace({ type }: PointerInput, place: number): void {
    // The handler hears of other pointer events as well; only a click may open the choice.
    if (type !== EngineEvent.CLICK) return;
    const district = districtFor(place);
    if (district === undefined) app.showTip('暂未开放');
    else if (app.player.GetJieQu() < district) app.showTip('尚未解锁');
    else
      pickArtist(
        (picker) => picker.setData(SOURCE, 1),
        (artist) => this.put(artist, place),
      );
  }

  private put(artist: number, place: number): void {
    const { team } = this;
    // An empty team is sent with all nine places. Otherwise the list grows only as far as needed:
    // with three entries, place 5 makes it six long, and the places 3 and 4 are filled with 0. A
    // choice within the three keeps the length.
    const length = team.length > 0 ? Math.max(team.length, place + 1) : PLACES;
    const next = Array.from({ length }, (_, i) => (i === place ? artist : (team[i] ?? 0)));
    // The whole team is sent, not just the changed place. Nothing is drawn here; onTeam does that
    // once PveStarTeam changes.
    app.network.call_pve_select_team(0, JSON.stringify(next));
  }

  private lineUp(): void {
    this.clearGuideEffect();
    app.pveMgr.oneKeyPlay();
  }

  private challenge(): void {
    const { boss, team } = this;
    // Looks for a real artist and not at the length, because a team may consist of zeros alone.
    if (!team.some((id) => id > 0)) {
      app.showTip('当前还没上阵！');
      return;
    }
    if (!boss) return;
    const { general } = app.uiRoot;
    // The windows that may have led here are closed, so that they do not remain under the fight.
    general.close(PageId.PVE_MENDIAN_REWARD);
    general.close(PageId.PVE_MENDIAN_BOSS);
    app.open(PageId.PVE_BOSS_VS, team, boss);
    this.close();
  }
}
