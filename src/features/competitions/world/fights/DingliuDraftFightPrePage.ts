import { app } from '../../../../core/base/app';
import { readList, readObject } from '../../../../core/base/readJson';
import { HtmlUtil } from '../../../../core/base/text/HtmlUtil';
import { StringUtil } from '../../../../core/base/text/StringUtil';
import { type AnyView, timer } from '../../../../engine';
import { Protocol } from '../../../../net/protocol/Protocol';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { headOf, ownHead } from '../../../../ui/display/headPicture';
import { getProfessionByPos } from '../../../../ui/display/texts';
import { PageBase } from '../../../../ui/page/PageBase';
import { PolicyBadge } from '../../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { openPage } from '../../../../ui/root/openPage';
import { SkillNotice } from '../../lineup/SkillNotice';
import { abilityText, showLeader, showPlaced, showRivalArtist } from '../../lineup/sides';
import { pickArtist } from '../../selector/pickArtist';
import type { WorldDraftOpponent } from '../auditions/WorldDraftOpponentItem';
import { ownTeam, PLACES } from '../challenges';
import { chancesText, hasChance } from '../chances';
import { bestForMarket, favourAdd, favourOf } from './marketFavour';

const SEATS = Array.from({ length: PLACES }, (_, i) => i);
const ONE_KEY_PAUSE = 5000;
const MARKET_BOSS = 'sczl_boss';
const WORLD_DRAFT_PICKER = 15;

/** Against whom the fight is: a company of the world draft, or the boss of a market. */
const Mode = { DRAFT: 0, MARKET: 1 } as const;

const modes = [
  { title: 'dingliuzhizhan/bt_dlzz', policy: 10, skills: 6, battle: 6, picker: WORLD_DRAFT_PICKER },
  { title: 'jingjichang_zd/bt_sczl', policy: 11, skills: 9, battle: 8, picker: 11 },
] as const;

const skillAdds = [
  (id: number) => app.pvpMgr.getStarPvpSkillAdd(id),
  (id: number) => app.pveMgr.getStarPveSkillAdd(id),
];

/** The eight artists of both sides before they fight. */
export class DingliuDraftFightPrePage extends PageBase {
  override readonly viewName = 'DingLiuZhiZhan_CGZDUI';
  protected override _asset = ['dingliuzhizhan', 'jingjichang'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private opponent: WorldDraftOpponent | undefined;
  /** Of the opponent in the server's list; against the boss of a market, the period that favours some artists. */
  private pos = 0;
  private mode: 0 | 1 = Mode.DRAFT;
  private lineup = SEATS.map(() => 0);
  private nextOneKey = 0;
  private notice = new SkillNotice(modes[Mode.DRAFT].skills, skillAdds[Mode.DRAFT]);
  /** A second tap would use up another challenge. */
  private readonly fighting = this.scope.asking();

  setData(opponent: WorldDraftOpponent, position = 0, mode: 0 | 1 = Mode.DRAFT): void {
    this.opponent = opponent;
    this.pos = position;
    this.mode = mode;
    this.notice = new SkillNotice(modes[mode].skills, skillAdds[mode]);
  }

  protected override onOpen(): void {
    const { view, scope, opponent, mode } = this;
    if (!opponent) {
      this.close();
      return;
    }
    const badge = new PolicyBadge(view.view_zc);
    badge.init(modes[mode].policy, false);
    scope.add(() => badge.clear());
    view.image_title.skin = `${AssetPath.ui}${modes[mode].title}.png`;
    view.btn_challenge1.visible = false;
    for (const i of SEATS) scope.tap(this.seat('my', i), this.pick, [i]);
    for (const button of [view.btn_challenge, view.btn_challenge1]) scope.tap(button, this.challenge);
    scope.tap(view.btn_onekey, this.oneKey);
    scope.receive(Protocol.MSG_WORLD_DRAFT_FIGHT, (_, { result }) => this.showFight(result));
    scope.receive(Protocol.MSG_MARK_HOLD_FIGHT, (_, { data }) => this.showFight(data));
    scope.result('OPRATE_WORLD_DRAFT_NOT_TARGET', this.onChanged);
    this.setEnemyInfo(opponent);
    this.initMyInfo();
    this.showMode();
  }

  private seat(side: 'my' | 'enemy', i: number): AnyView {
    return (this.view as AnyView)[`view_${side}${i}`];
  }

  // What is shown.

  private showMode(): void {
    const { view, scope, mode } = this;
    const player = app.objectMgr.mainPlayerData;
    view.box_add.visible = mode === Mode.MARKET;
    view.txt_count.text = '';
    if (mode === Mode.DRAFT) {
      scope.watch(player, 'WorldDraftTeamInfo', this.initMyInfo);
      scope.watch(player, ['WorldDraftBuyCount', 'WorldDraftFightCount'], this.showChances);
      this.showChances();
      return;
    }
    const { identity, identity_percentage } = favourOf(this.pos) ?? {};
    const green = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_GREEN);
    view.txt_add.innerHTML = StringUtil.substitute(
      '本期加成：{0} 艺人上阵时能力{1}',
      green(getProfessionByPos(identity ?? 0)),
      green(`+${identity_percentage ?? 0}%`),
    );
  }

  private showChances(): void {
    this.view.txt_count.text = chancesText();
  }

  private setEnemyInfo({ guid, head, name, sex, force, star_list }: WorldDraftOpponent): void {
    const picture = guid === MARKET_BOSS ? `${AssetPath.icon}npctx_3.png` : headOf(guid, head);
    showLeader(this.view.view_enemy, { head: picture, name, sex, force });
    for (const i of SEATS) showRivalArtist(this.seat('enemy', i), star_list[i]);
  }

  private initMyInfo(): void {
    const player = app.objectMgr.mainPlayerData;
    const team = this.mode === Mode.DRAFT ? ownTeam() : [];
    // Whoever has left the company since then leaves his place empty.
    this.lineup = SEATS.map((i) => (app.starMgr.getStarById(team[i] ?? 0) ? team[i] : 0));
    const [name, sex] = [player.GetName(), player.GetSex()];
    showLeader(this.view.view_my, { head: ownHead(), name, sex, force: 0 });
    this.notice.keep(this.lineup);
    this.showLineup();
  }

  private showLineup(): void {
    this.lineup.forEach((id, i) => {
      const stars = app.starMgr.getStarById(id)?.starXing ?? 0;
      showPlaced(this.seat('my', i), id, id ? app.starMgr.getStarIcon(id) : '', Math.max(stars, 1));
    });
    this.updateMyForce();
  }

  private updateMyForce(): void {
    const { lineup, mode, pos, view } = this;
    const together = app.pvpMgr.stuntAdd(lineup);
    const force =
      mode === Mode.DRAFT
        ? app.pvpMgr.getPvpForce(lineup)
        : lineup.reduce(
            (sum, id) => sum + (id ? app.pveMgr.getPveStarForce(id, together + favourAdd(id, pos)) : 0),
            0,
          );
    view.view_my.label_force.text = abilityText(force);
  }

  // What the player does.

  private pick(seat: number): void {
    const { mode, lineup } = this;
    if (mode === Mode.DRAFT)
      // The picker itself sends the new team.
      app.uiRoot.general.open(PageId.PVE_EDIT_SEL_STAR_PAGE, (page) =>
        page.setData(modes[mode].picker, 1, lineup, seat),
      );
    else
      pickArtist(
        (picker) => picker.setData(modes[mode].picker, 1, lineup, seat),
        (artist) => this.updateStars(seat, artist),
      );
  }

  private updateStars(seat: number, artist: number): void {
    if (!this.view || !TemplateStore.getArtistTempById(artist) || this.lineup[seat] === artist) return;
    this.choose(this.lineup.map((id, i) => (i === seat ? artist : id === artist ? 0 : id)));
  }

  private choose(lineup: number[]): void {
    this.lineup = lineup;
    this.showLineup();
    this.notice.update(lineup);
  }

  private oneKey(): void {
    if (timer.elapsed < this.nextOneKey) return;
    this.nextOneKey = timer.elapsed + ONE_KEY_PAUSE;
    const best =
      this.mode === Mode.DRAFT
        ? readList<number>(app.starMgr.getStarSortByForce(PLACES))
        : bestForMarket(this.pos, PLACES);
    this.choose(SEATS.map((i) => best[i] ?? 0));
    if (this.mode === Mode.DRAFT) app.network.call_world_draft_team(JSON.stringify(best));
  }

  private challenge(): void {
    if (this.mode === Mode.DRAFT) this.dingliuChalleng();
    else if (this.lineup.every((id) => id === 0)) app.showTip('请上阵艺人');
    else this.fighting.ask(true, () => app.network.call_mark_hold_fight(JSON.stringify(this.lineup), ''));
  }

  private dingliuChalleng(): void {
    if (this.fighting.isWaiting || !hasChance()) return;
    this.fighting.ask(true, () => app.network.call_world_draft_fight(this.pos + 1, ''));
    app.uiRoot.general.close(PageId.DINGLIU_DRAFT_MAIN_PAGE);
  }

  private showFight(text: string): void {
    const record = readObject(text);
    if (!record) return;
    const { battle } = modes[this.mode];
    app.uiRoot.general.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, (page) => page.setData(record, battle));
    this.close();
  }

  private onChanged(): void {
    app.showTip('对手信息已经变化');
    openPage(PageId.DINGLIU_DRAFT_MAIN_PAGE);
    this.close();
  }
}
