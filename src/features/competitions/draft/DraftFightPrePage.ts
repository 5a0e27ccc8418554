import { app } from '../../../core/base/app';
import { readList } from '../../../core/base/readJson';
import { StringUtil } from '../../../core/base/text/StringUtil';
import { type AnyView, timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { headOf, ownHead } from '../../../ui/display/headPicture';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { SkillNotice } from '../lineup/SkillNotice';
import { abilityText, showLeader, showPlaced, showRivalArtist } from '../lineup/sides';
import { pickArtist } from '../selector/pickArtist';
import { tickets } from './chances';
import type { DraftRival } from './DraftRivalView';

/** Against whom the fight is. */
const Mode = { DRAFT: 0, BOSS: 1 } as const;

/** A boss is counted from 0. */
type Rival = DraftRival & { readonly pos?: number };

const PLACES = [0, 1, 2, 3, 4];
const ONE_KEY_PAUSE = 5000;
const GUIDED = { oneKey: 3, challenge: 4 };
/** The number under which this page asks for an artist. */
const PICKER = 8;
/** The kinds of fights by the numbers of the playback. */
const Battle = { DRAFT: 1, BOSS: 3 } as const;

const player = () => app.objectMgr.mainPlayerData;
/** Artists who have beaten a boss already. */
const spent = () => readList<number>(player().GetCompanyScaleStar());

const fields = [
  {
    policy: 10,
    skills: 6,
    skillAdd: (id: number) => app.pvpMgr.getStarPvpSkillAdd(id),
    force: (lineup: readonly number[]) => app.pvpMgr.getPvpForce(lineup),
  },
  {
    policy: 11,
    skills: 9,
    skillAdd: (id: number) => app.pveMgr.getStarPveSkillAdd(id),
    force: (lineup: readonly number[]) => app.pveMgr.getPveForce(lineup),
  },
];

/** The artists of both sides before they fight: another company in the draft, or a boss. */
export class DraftFightPrePage extends PageBase {
  override readonly viewName = 'JingJiChang_CGZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}jingjichang.atlas`];
  protected override _isTweenOpen = false;

  private rival: Rival | undefined;
  private mode: number = Mode.DRAFT;
  private lineup = PLACES.map(() => 0);
  private nextOneKey = 0;
  private notice = new SkillNotice(fields[Mode.DRAFT].skills, fields[Mode.DRAFT].skillAdd);
  /** A second tap would pay twice. */
  private readonly fighting = this.scope.asking();

  setData(rival: Rival, mode: number = Mode.DRAFT): void {
    this.rival = rival;
    this.mode = mode;
    this.notice = new SkillNotice(fields[mode].skills, fields[mode].skillAdd);
  }

  protected override onOpen(): void {
    const { view, scope, rival, mode } = this;
    if (!rival) {
      this.close();
      return;
    }
    const badge = new PolicyBadge(view.view_zc);
    badge.init(fields[mode].policy, false);
    scope.add(() => badge.clear());
    for (const i of PLACES) scope.tap(this.placeOf('my', i), this.pick, [i]);
    for (const button of [view.btn_challenge, view.btn_chanllenge_1]) scope.tap(button, this.fight);
    scope.tap(view.btn_onekey, this.fill);
    scope.tap(view.box_my_buff, () => {});
    scope.watch(player(), ['DraftBuffCount', 'DraftFightCount', 'DraftFightBuyCount'], this.showChances);
    scope.result('OPRATE_DRAFT_SUCCESS', (result) => this.showFight(result, Battle.DRAFT));
    scope.result('OPRATE_DRAFT_ERROR_OWNGUID', this.onChanged);
    scope.result('OPRATE_COMPANY_SCALE_BOSS_FIGHT', (result) => this.showFight(result, Battle.BOSS));
    this.showRival(rival);
    this.showOwn();
    this.showButtons();
    this.showChances();
  }

  private placeOf(side: 'my' | 'enemy', i: number): AnyView {
    return (this.view as AnyView)[`view_${side}${i}`];
  }

  // What is shown.

  private showRival({ own_guid, own_head, own_name, own_sex, force, buff_count, star_list }: Rival): void {
    const { view_enemy, txt_enemy_buff } = this.view;
    showLeader(view_enemy, { head: headOf(own_guid, own_head), name: own_name, sex: own_sex, force });
    txt_enemy_buff.text = buff_count ?? '';
    for (const i of PLACES) showRivalArtist(this.placeOf('enemy', i), star_list[i]);
  }

  private showOwn(): void {
    const data = player();
    const stored = this.mode === Mode.DRAFT ? readList<number>(data.GetDraftStarList()) : [];
    // Whoever has left the company since then leaves his place empty.
    this.lineup = PLACES.map((i) => (app.starMgr.getStarById(stored[i] ?? 0) ? stored[i] : 0));
    this.notice.keep(this.lineup);
    showLeader(this.view.view_my, { head: ownHead(), name: data.GetName(), sex: data.GetSex(), force: 0 });
    this.showLineup();
  }

  private showLineup(): void {
    const { lineup, mode, view } = this;
    lineup.forEach((id, i) => {
      const stars = app.starMgr.getStarById(id)?.starXing ?? 0;
      showPlaced(this.placeOf('my', i), id, id ? app.starMgr.getStarIcon(id) : '', Math.max(stars, 1));
    });
    view.view_my.label_force.text = abilityText(fields[mode].force(lineup));
  }

  /** Tickets are used first. */
  private showButtons(): void {
    const { view, mode } = this;
    const { count, price } = tickets();
    const hasTickets = mode === Mode.DRAFT && count >= price;
    view.btn_challenge.visible = !hasTickets;
    view.btn_chanllenge_1.visible = view.box_dj.visible = hasTickets;
    view.txt_cost.visible = mode === Mode.DRAFT;
    view.txt_dj.text = `${count}/${price}`;
  }

  private showChances(): void {
    const { txt_cost, txt_my_buff } = this.view;
    txt_cost.text = StringUtil.substitute('挑战剩余次数:{0}', app.pvpMgr.draftChances);
    txt_my_buff.text = player().GetDraftBuffCount();
  }

  // What the player does.

  private pick(place: number): void {
    const taken = this.mode === Mode.BOSS ? [...this.lineup, ...spent()] : this.lineup;
    pickArtist(
      (picker) => picker.setData(PICKER, 1, taken),
      (artist) => {
        if (!TemplateStore.getArtistTempById(artist) || this.lineup[place] === artist || !this.view) return;
        this.choose(this.lineup.map((id, i) => (i === place ? artist : id === artist ? 0 : id)));
      },
    );
  }

  private choose(lineup: number[]): void {
    this.lineup = lineup;
    this.showLineup();
    this.notice.update(lineup);
  }

  /** The strongest; against a boss no more of them than it takes. */
  private fill(): void {
    if (timer.elapsed < this.nextOneKey) return;
    this.nextOneKey = timer.elapsed + ONE_KEY_PAUSE;
    const { starMgr } = app;
    const best = readList<number>(
      this.mode === Mode.DRAFT
        ? starMgr.getStarSortByForce(PLACES.length)
        : starMgr.getStarSortByForce(PLACES.length, false, true, this.rival!.force),
    );
    this.choose(PLACES.map((i) => best[i] ?? 0));
    if (isGuided(GuideId.QUEST_PVP, GUIDED.oneKey)) app.guideMgr.clearMask();
  }

  private fight(): void {
    const { lineup, mode, rival, fighting } = this;
    if (lineup.every((id) => id === 0)) {
      app.showTip('尚未上阵艺人');
      return;
    }
    const { rank, own_guid = '', pos = 0 } = rival!;
    const artists = JSON.stringify(lineup);
    fighting.ask(true, () => {
      if (mode === Mode.BOSS) app.network.call_company_scale_lv(pos + 1, artists, '[]');
      else app.network.call_draft_fight(rank, own_guid, artists, '[]', 1);
    });
    if (isGuided(GuideId.QUEST_PVP, GUIDED.challenge)) app.guideMgr.clearMask();
  }

  private showFight({ object }: OperationResult, battle: number): void {
    app.uiRoot.general.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, (page) => page.setData(object, battle));
    this.close();
  }

  private onChanged(): void {
    app.network.call_draft_query('');
    app.showTip('对手信息已经变化');
    this.close();
  }
}
