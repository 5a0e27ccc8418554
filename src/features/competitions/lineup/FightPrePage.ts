import { app } from '../../../core/base/app';
import { type AnyView, timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ownHead } from '../../../ui/display/headPicture';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { SkillNotice } from './SkillNotice';
import { abilityText, showLeader, showPlaced, showRivalArtist } from './sides';

const ONE_KEY_PAUSE = 5000;

/** What helps in a fight: the number of the policy, and that of the skills with what they add to an artist. */
const helps = {
  players: { policy: 10, skills: 6, skillAdd: (id: number) => app.pvpMgr.getStarPvpSkillAdd(id) },
  bosses: { policy: 11, skills: 9, skillAdd: (id: number) => app.pveMgr.getStarPveSkillAdd(id) },
} as const;

/** The artists of both sides before they fight, where the player chooses his own. */
export abstract class FightPrePage extends PageBase {
  protected override _isTweenOpen = false;
  protected lineup: readonly number[] = [];
  /** A second tap would use up another fight. */
  protected readonly fighting = this.scope.asking();
  private notice!: SkillNotice;
  private nextOneKey = 0;

  /** How many artists fight on each side. */
  protected abstract readonly size: number;
  protected abstract abilityOf(lineup: readonly number[]): number;
  /** The strongest whom the player can send. */
  protected abstract best(): readonly number[];
  protected abstract pick(place: number): void;

  protected get places(): readonly number[] {
    return Array.from({ length: this.size }, (_, i) => i);
  }

  protected prepare(against: keyof typeof helps): void {
    const { scope } = this;
    const view: AnyView = this.view;
    const { policy, skills, skillAdd } = helps[against];
    this.notice = new SkillNotice(skills, skillAdd);
    const badge = new PolicyBadge(view.view_zc);
    badge.init(policy, false);
    scope.add(() => badge.clear());
    for (const i of this.places) scope.tap(this.placeOf('my', i), this.pick, [i]);
    scope.tap(view.btn_onekey, this.onOneKey);
  }

  private placeOf(side: 'my' | 'enemy', i: number): AnyView {
    return (this.view as AnyView)[`view_${side}${i}`];
  }

  protected showRival(
    leader: Parameters<typeof showLeader>[1],
    artists: readonly Parameters<typeof showRivalArtist>[1][],
  ): void {
    showLeader((this.view as AnyView).view_enemy, leader);
    for (const i of this.places) showRivalArtist(this.placeOf('enemy', i), artists[i]);
  }

  /** Whoever has left the company since then leaves his place empty. */
  protected showOwn(stored: readonly number[]): void {
    const player = app.player;
    const [name, sex] = [player.GetName(), player.GetSex()];
    this.lineup = this.places.map((i) => (app.starMgr.getStarById(stored[i] ?? 0) ? stored[i] : 0));
    this.notice.keep(this.lineup);
    showLeader((this.view as AnyView).view_my, { head: ownHead(), name, sex, force: 0 });
    this.showLineup();
  }

  private showLineup(): void {
    const { starMgr } = app;
    this.lineup.forEach((id, i) => {
      const stars = starMgr.getStarById(id)?.starXing ?? 0;
      showPlaced(this.placeOf('my', i), id, id ? starMgr.getStarIcon(id) : '', Math.max(stars, 1));
    });
    (this.view as AnyView).view_my.label_force.text = abilityText(this.abilityOf(this.lineup));
  }

  protected place(artist: number, at: number): void {
    if (!this.view || !TemplateStore.getArtistTempById(artist) || this.lineup[at] === artist) return;
    this.choose(this.lineup.map((id, i) => (i === at ? artist : id === artist ? 0 : id)));
  }

  private choose(lineup: readonly number[]): void {
    this.lineup = lineup;
    this.showLineup();
    this.notice.update(lineup);
  }

  private onOneKey(): void {
    if (timer.elapsed < this.nextOneKey) return;
    this.nextOneKey = timer.elapsed + ONE_KEY_PAUSE;
    const best = this.best();
    this.choose(this.places.map((i) => best[i] ?? 0));
    this.onFilled(best);
  }

  /** The strongest stand in their places. */
  protected onFilled(_best: readonly number[]): void {}
}
