import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ownHead } from '../../../ui/display/headPicture';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { SkillNotice } from './SkillNotice';
import { abilityText, showLeader, showRivalArtist } from './sides';
import { Team, withArtist } from './Team';

const ONE_KEY_PAUSE = 5000;

/** What helps in a fight: the number of the policy, and that of the skills with what they add to an artist. */
const helps = {
  players: { policy: 10, skills: 6, skillAdd: (id: number) => app.pvpMgr.getStarPvpSkillAdd(id) },
  bosses: { policy: 11, skills: 9, skillAdd: (id: number) => app.pveMgr.getStarPveSkillAdd(id) },
} as const;

/** The artists of both sides before they fight, where the player chooses his own. */
export abstract class FightPrePage extends PageBase {
  abstract override readonly viewName: 'JingJiChang_CGZDUI' | 'DingLiuZhiZhan_CGZDUI';
  protected override _isTweenOpen = false;
  /** A second tap would use up another fight. */
  protected readonly fighting = this.scope.asking();
  private team!: Team;
  private nextOneKey = 0;

  /** How many artists fight on each side. */
  protected abstract readonly size: number;
  protected abstract abilityOf(lineup: readonly number[]): number;
  /** The strongest whom the player can send. */
  protected abstract best(): readonly number[];
  protected abstract pick(place: number): void;

  protected get lineup(): readonly number[] {
    return this.team.lineup;
  }
  protected get places(): readonly number[] {
    return Array.from({ length: this.size }, (_, i) => i);
  }

  protected prepare(against: keyof typeof helps): void {
    const { scope, view } = this;
    const { policy, skills, skillAdd } = helps[against];
    const places = this.places.map((i) => this.placeOf('my', i));
    this.team = new Team(places, new SkillNotice(skills, skillAdd));
    const badge = new PolicyBadge(view.view_zc);
    badge.init(policy, false);
    scope.add(() => badge.clear());
    places.forEach((place, i) => void scope.tap(place, this.pick, [i]));
    scope.tap(view.btn_onekey, this.onOneKey);
  }

  private placeOf(side: 'my' | 'enemy', i: number) {
    return this.view[`view_${side}${i}`];
  }

  protected showRival(
    leader: Parameters<typeof showLeader>[1],
    artists: readonly Parameters<typeof showRivalArtist>[1][],
  ): void {
    showLeader(this.view.view_enemy, leader);
    for (const i of this.places) showRivalArtist(this.placeOf('enemy', i), artists[i]);
  }

  protected showOwn(stored: readonly number[]): void {
    const player = app.player;
    const [name, sex] = [player.GetName(), player.GetSex()];
    showLeader(this.view.view_my, { head: ownHead(), name, sex, force: 0 });
    this.team.keep(stored);
    this.showAbility();
  }

  private showAbility(): void {
    this.view.view_my.label_force.text = abilityText(this.abilityOf(this.lineup));
  }

  protected place(artist: number, at: number): void {
    if (!this.view || !TemplateStore.getArtistTempById(artist) || this.lineup[at] === artist) return;
    this.choose(withArtist(this.lineup, artist, at));
  }

  private choose(lineup: readonly number[]): void {
    this.team.choose(lineup);
    this.showAbility();
  }

  private onOneKey(): void {
    if (timer.elapsed < this.nextOneKey) return;
    this.nextOneKey = timer.elapsed + ONE_KEY_PAUSE;
    const best = this.best();
    this.choose(best);
    this.onFilled(best);
  }

  /** The strongest stand in their places. */
  protected onFilled(_best: readonly number[]): void {}
}
