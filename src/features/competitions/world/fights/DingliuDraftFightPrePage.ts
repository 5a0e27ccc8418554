/*
 * Prepares a fight of eight artists against a company of the world draft or the boss of a market,
 * and asks the server for it. setData must run before opening, because the page closes at once
 * without an opponent. The mode given there decides where the team comes from, how its ability is
 * counted, which picker opens and which request is sent. The answer to either request ends in
 * showFight, which opens the battle and closes this page.
 */
import { app } from '../../../../core/app';
import { readList, readObject } from '../../../../core/readJson';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import { Protocol } from '../../../../net/protocol/Protocol';
import { headOf } from '../../../../ui/display/headPicture';
import { getProfessionByPos } from '../../../../ui/display/texts';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { openPage } from '../../../../ui/root/openPage';
import { FightPrePage } from '../../lineup/FightPrePage';
import { pickArtist } from '../../selector/pickArtist';
import type { WorldDraftOpponent } from '../auditions/WorldDraftOpponentItem';
import { ownTeam, PLACES } from '../challenges';
import { canChallenge, chancesText } from '../chances';
import { DingliuStageInfo } from '../DingliuStageInfo';
import { bestForMarket, favourAdd, favourOf } from './marketFavour';

const MARKET_BOSS = 'sczl_boss';

/** Against whom the fight is: a company of the world draft, or the boss of a market. */
const Mode = { DRAFT: 0, MARKET: 1 } as const;

/**
 * Indexed by the mode, so the order of the entries must match the numbers in Mode.
 */
const modes = [
  { title: 'dingliuzhizhan/bt_dlzz', against: 'players', battle: 6, picker: 15 },
  { title: 'jingjichang_zd/bt_sczl', against: 'bosses', battle: 8, picker: 11 },
] as const;

/** Against a company of the world draft, or the boss of a market. */
export class DingliuDraftFightPrePage extends FightPrePage {
  override readonly viewName = 'DingLiuZhiZhan_CGZDUI';
  protected override _asset = ['dingliuzhizhan', 'jingjichang'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected readonly size = PLACES;
  private opponent: WorldDraftOpponent | undefined;
  /** Of the opponent in the server's list; against the boss of a market, the period that favours some artists. */
  private pos = 0;
  private mode: 0 | 1 = Mode.DRAFT;

  setData(opponent: WorldDraftOpponent, position = 0, mode: 0 | 1 = Mode.DRAFT): void {
    this.opponent = opponent;
    this.pos = position;
    this.mode = mode;
  }

  protected override onOpen(): void {
    const { view, scope, opponent, mode } = this;
    if (!opponent) {
      this.close();
      return;
    }
    this.prepare(modes[mode].against);
    view.image_title.skin = `${AssetPath.ui}${modes[mode].title}.png`;
    view.btn_challenge1.visible = false;
    for (const button of [view.btn_challenge, view.btn_challenge1]) scope.tap(button, this.challenge);
    // Both answers are listened for in either mode. They carry the record in different fields, the
    // draft in result and the market in data.
    scope.receive(Protocol.MSG_WORLD_DRAFT_FIGHT, (_, { result }) => this.showFight(result));
    scope.receive(Protocol.MSG_MARK_HOLD_FIGHT, (_, { data }) => this.showFight(data));
    scope.result('OPRATE_WORLD_DRAFT_NOT_TARGET', this.onChanged);
    const { guid, head, name, sex, force, star_list } = opponent;
    // The boss is recognised by his guid and gets a fixed icon instead of a player's head.
    const picture = guid === MARKET_BOSS ? `${AssetPath.icon}npctx_3.png` : headOf(guid, head);
    this.showRival({ head: picture, name, sex, force }, star_list);
    this.showTeam();
    this.showMode();
  }

  private showTeam(): void {
    // The draft team is kept in the player's data and can be shown again. Against the boss of a
    // market the line-up starts empty.
    this.showOwn(this.mode === Mode.DRAFT ? ownTeam() : []);
  }

  private showMode(): void {
    const { view, scope, mode } = this;
    const player = app.player;
    view.box_add.visible = mode === Mode.MARKET;
    view.txt_count.text = '';
    if (mode === Mode.DRAFT) {
      // The auditions are over.
      scope.listen(app.dingliuMgr.info, DingliuStageInfo.STAGE_CHANGE, this.close);
      // A new draft team comes back through the player's data, and this watch redraws the line-up
      // from it. The counters below do the same for the text of the chances.
      scope.watch(player, 'WorldDraftTeamInfo', this.showTeam);
      scope.watch(player, ['WorldDraftBuyCount', 'WorldDraftFightCount'], this.showChances);
      this.showChances();
      return;
    }
    // A period without a favour is shown with identity 0 and +0%.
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

  /**
   * In a market, the bonus of the whole line-up and the artist's own favour are added up before
   * his force is asked for: 10 together and 20 for the period make 30. A seat holding 0 is empty
   * and adds nothing. The draft leaves the whole sum to pvpMgr.
   */
  protected abilityOf(lineup: readonly number[]): number {
    const { pvpMgr, pveMgr } = app;
    if (this.mode === Mode.DRAFT) return pvpMgr.getPvpForce(lineup);
    const together = pvpMgr.stuntAdd(lineup);
    const force = (id: number) => pveMgr.getPveStarForce(id, together + favourAdd(id, this.pos));
    return lineup.reduce((sum, id) => sum + (id ? force(id) : 0), 0);
  }

  protected pick(seat: number): void {
    const { mode, lineup } = this;
    const { picker: source } = modes[mode];
    if (mode === Mode.DRAFT)
      // The picker itself sends the new team.
      app.open(PageId.PVE_EDIT_SEL_STAR_PAGE, source, 1, lineup, seat);
    else
      pickArtist(
        (picker) => picker.setData(source, 1, lineup, seat),
        (artist) => this.place(artist, seat),
      );
  }

  protected best(): readonly number[] {
    // This list is empty if the period has no favour.
    if (this.mode === Mode.MARKET) return bestForMarket(this.pos, PLACES);
    return readList(app.starMgr.getStarSortByForce(PLACES));
  }

  protected override onFilled(best: readonly number[]): void {
    // The request for a draft fight carries no team, so a filled line-up has to be sent on its own
    // beforehand. A market team travels with its fight request instead.
    if (this.mode === Mode.DRAFT) app.network.call_world_draft_team(JSON.stringify(best));
  }

  private challenge(): void {
    if (this.mode === Mode.DRAFT) this.dingliuChalleng();
    else if (this.lineup.every((id) => id === 0)) app.showTip('请上阵艺人');
    else this.fighting.ask(true, () => app.network.call_mark_hold_fight(JSON.stringify(this.lineup), ''));
  }

  private dingliuChalleng(): void {
    // The order matters: canChallenge can show a tip, open the purchase or open the team editor,
    // and none of that should happen while a request is still waiting.
    if (this.fighting.isWaiting || !canChallenge(this.lineup)) return;
    // The position counts from 0 on this page and from 1 in the request, so the first opponent is
    // sent as 1.
    this.fighting.ask(true, () => app.network.call_world_draft_fight(this.pos + 1, ''));
    // The main page is closed here without waiting for the answer.
    app.uiRoot.general.close(PageId.DINGLIU_DRAFT_MAIN_PAGE);
  }

  private showFight(text: string): void {
    const record = readObject(text);
    // If the answer can't be read, the page stays open and no battle starts.
    if (!record) return;
    const { battle } = modes[this.mode];
    app.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, record, battle);
    this.close();
  }

  private onChanged(): void {
    app.showTip('对手信息已经变化');
    openPage(app.dingliuMgr.mainPage);
    this.close();
  }
}
