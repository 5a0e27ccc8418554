/*
 * Lets the player choose who defends in the draft. Opening passes the stored list to `begin`,
 * which draws the places. The one-key button and the picker then change `lineup` in memory only,
 * through `fill` and `put`, until `save` sends it.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import type { StarData } from '../../artists/StarData';
import { pickArtist } from '../selector/pickArtist';
import { LineupPageBase } from './LineupPageBase';
import { SkillNotice } from './SkillNotice';

/** Whoever is out on a show cannot be chosen. */
const FREE_ARTISTS = 5;
const POLICY = 10;
const SKILLS = 6;

const written = (force: number) => `能力:${TextHelper.sampleNum(force)}`;

/** Who defends the company's place in the draft. */
export class DraftLineupPage extends LineupPageBase {
  protected override readonly notice = new SkillNotice(SKILLS, (id) => app.pvpMgr.getStarPvpSkillAdd(id));

  protected override onOpen(): void {
    const { view, scope } = this;
    view.btn_challenge.visible = false;
    view.btn_sure.visible = true;
    scope.tap(view.btn_onekey, () => this.fill(readList(app.starMgr.getStarSortByForce(this.count))));
    scope.tap(view.btn_sure, this.save);
    this.begin(app.player.GetDraftStarList(), POLICY);
  }

  /**
   * The bonus comes from the whole lineup, so changing one artist can alter the text of the
   * others; `draw` therefore writes every place again.
   */
  protected override abilityText({ starId }: StarData): string {
    return written(app.pvpMgr.getPvpStarForce(starId, app.pvpMgr.stuntAdd(this.lineup)));
  }

  protected override totalText(): string {
    return written(app.pvpMgr.getPvpForce(this.lineup));
  }

  protected override pick(place: number): void {
    pickArtist(
      (picker) => picker.setData(FREE_ARTISTS, 1, this.lineup, place),
      (artist) => this.put(place, artist),
    );
  }

  private save(): void {
    // Empty places go along as 0, as in [15,0,7,0,0], which keeps each artist at his index.
    app.network.call_draft_select_team(JSON.stringify(this.lineup), '[]');
    this.close();
  }
}
