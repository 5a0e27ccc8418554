/*
 * Prepares a single fight against a rival of the draft or a boss: shows both sides, lets the
 * player fill five places and sends the lineup. The mode given to setData decides which stored
 * lineup, ability formula, choice of artists and server call are used. The pieces shared with
 * other pages of this sort come from FightPrePage, which this class supplies with size, abilityOf,
 * pick and best. A successful answer opens the playback with the number of the kind of fight, and
 * this page closes.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import type { Node } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { headOf } from '../../../ui/display/headPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { FightPrePage } from '../lineup/FightPrePage';
import { pickArtist } from '../selector/pickArtist';
import { isClosed, tickets } from './chances';
import type { DraftRival } from './DraftRivalView';

/** Against whom the fight is. */
const Mode = { DRAFT: 0, BOSS: 1 } as const;

/** A boss has no rank, and is counted from 0. */
type Rival = Omit<DraftRival, 'rank'> & { readonly rank?: number; readonly pos?: number };

/** The number under which this page asks for an artist. */
const PICKER = 8;
/** The kinds of fights by the numbers of the playback. */
const Battle = { DRAFT: 1, BOSS: 3 } as const;

/** Artists who have beaten a boss already. */
const spent = () => readList<number>(app.player.GetCompanyScaleStar());

/** Against another company in the draft, or a boss. */
export class DraftFightPrePage extends FightPrePage {
  override readonly viewName = 'JingJiChang_CGZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}jingjichang.atlas`];
  protected readonly size = 5;
  private rival: Rival | undefined;
  private mode: number = Mode.DRAFT;

  /**
   * Has to be called before the page opens, since onOpen closes it at once when there is no rival.
   */
  setData(rival: Rival, mode: number = Mode.DRAFT): void {
    this.rival = rival;
    this.mode = mode;
  }

  protected override onOpen(): void {
    const { view, scope, rival } = this;
    if (!rival) {
      this.close();
      return;
    }
    this.prepare(this.isDraft ? 'players' : 'bosses');
    for (const button of [view.btn_challenge, view.btn_chanllenge_1]) scope.tap(button, this.fight);
    scope.tap(view.box_my_buff, () => {});
    scope.watch(app.player, ['DraftBuffCount', 'DraftFightCount', 'DraftFightBuyCount'], this.showChances);
    scope.result('OPRATE_DRAFT_SUCCESS', (result) => this.showFight(result, Battle.DRAFT));
    scope.result('OPRATE_DRAFT_ERROR_OWNGUID', this.onChanged);
    scope.result('OPRATE_COMPANY_SCALE_BOSS_FIGHT', (result) => this.showFight(result, Battle.BOSS));
    const { own_guid, own_head, own_name, own_sex, force, buff_count, star_list } = rival;
    this.showRival({ head: headOf(own_guid, own_head), name: own_name, sex: own_sex, force }, star_list);
    view.txt_enemy_buff.text = buff_count ?? '';
    // A draft starts from the stored lineup; against a boss all places start empty.
    this.showOwn(this.isDraft ? readList<number>(app.player.GetDraftStarList()) : []);
    this.showButtons();
    this.showChances();
  }

  /** The guide knows one of the two buttons that begin the fight. */
  override getGuideTarget(path: string): Node | undefined {
    // The guide asks for btn_challenge, which is hidden while the player has enough tickets; the
    // visible button is returned then. The view may not exist yet when the guide asks.
    const hasOther = path === 'btn_challenge' && this.view?.btn_chanllenge_1.visible;
    return super.getGuideTarget(hasOther ? 'btn_chanllenge_1' : path);
  }

  private get isDraft(): boolean {
    return this.mode === Mode.DRAFT;
  }

  /**
   * The two modes count strength differently, so the same five artists can show different numbers.
   */
  protected abilityOf(lineup: readonly number[]): number {
    return this.isDraft ? app.pvpMgr.getPvpForce(lineup) : app.pveMgr.getPveForce(lineup);
  }

  /** Tickets are used first. */
  private showButtons(): void {
    const { view, isDraft } = this;
    const { count, price } = tickets();
    // With a price of 1, a single ticket brings up the ticket button and none the plain one.
    // Bosses take no tickets, so they get the plain button. Both buttons lead to fight.
    const hasTickets = isDraft && count >= price;
    view.btn_challenge.visible = !hasTickets;
    view.btn_chanllenge_1.visible = view.box_dj.visible = hasTickets;
    view.txt_cost.visible = isDraft;
    view.txt_dj.text = `${count}/${price}`;
  }

  private showChances(): void {
    const { txt_cost, txt_my_buff } = this.view;
    txt_cost.text = `挑战剩余次数:${app.pvpMgr.draftChances}`;
    txt_my_buff.text = app.player.GetDraftBuffCount();
  }

  protected pick(place: number): void {
    // Besides those already in the lineup, artists who have beaten a boss are passed as taken in
    // boss mode, because they cannot be used again there.
    const taken = this.isDraft ? this.lineup : [...this.lineup, ...spent()];
    pickArtist(
      (picker) => picker.setData(PICKER, 1, taken),
      (artist) => this.place(artist, place),
    );
  }

  /** Against a boss no more of them than it takes. */
  protected best(): readonly number[] {
    const { starMgr } = app;
    return readList(
      this.isDraft
        ? starMgr.getStarSortByForce(this.size)
        : starMgr.getStarSortByForce(this.size, false, true, this.rival!.force),
    );
  }

  private fight(): void {
    const { lineup, isDraft, rival, fighting } = this;
    // An empty place holds 0, and gaps are allowed: [5,0,16,0,0] can fight, five zeros cannot.
    if (lineup.every((id) => id === 0)) {
      app.showTip('尚未上阵艺人');
      return;
    }
    if (isDraft && isClosed()) return;
    // A boss comes without a rank and a draft rival without a pos; the defaults fill whichever
    // value the chosen call does not use.
    const { rank = 0, own_guid = '', pos = 0 } = rival!;
    const artists = JSON.stringify(lineup);
    fighting.ask(true, () => {
      if (isDraft) app.network.call_draft_fight(rank, own_guid, artists, '[]', 1);
      else app.network.call_company_scale_lv(pos + 1, artists, '[]');
    });
  }

  /**
   * The answer itself is the record that is played. The number of the battle picks the entry of
   * battleTypes, and with it the result page that follows: 1 for the draft, 3 for a boss.
   */
  private showFight({ object }: OperationResult, battle: number): void {
    app.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, object, battle);
    this.close();
  }

  /**
   * The rival shown here is out of date, so the page closes, and the query brings new ones to the
   * challenge panel.
   */
  private onChanged(): void {
    app.network.call_draft_query('');
    app.showTip('对手信息已经变化');
    this.close();
  }
}
