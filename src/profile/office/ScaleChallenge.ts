/*
 * Shows who stands between the company and its next scale, and leads to the fight. `show` decides
 * by the type of the row whether the contest, the bosses or neither is visible. For bosses it also
 * fills `bosses` and `selected`, which `fight` reads later, so `show` has to come first. Victories
 * are not stored here: they are read from player bits, and a new one appears when `show` runs
 * again. The taps on the cards last from the constructor until `close`.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import type { ViewOf } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { ownHead } from '../../ui/display/headPicture';
import { Scope } from '../../ui/page/Scope';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { type Boss, bossesOf, rivalOf } from './bosses';

export type ScaleView = ViewOf<'LaoBanShiUI'>['view_guimo'];

/** How the company gets to the next scale: at once, by a contest of abilities, or against other bosses. */
export const Way = { DIRECT: 0, CONTEST: 1, BOSSES: 2 } as const;

const BOSS_FIGHT = 1;
const cards = [0, 1];
/** Where one boss stands, and where two. */
const places = [[218], [100, 336]];

/**
 * The bosses use neighbouring bits: boss 0 has BIT_COMPANY_SCALE_LV1 itself and boss 1 the next
 * one. The number is the position in the row, not an id, so the same bits serve every scale.
 */
export const isBeaten = (boss: number) => app.player.GetPlayerBit(PlayerData.BIT_COMPANY_SCALE_LV1 + boss);

/** Whom the player has to beat for the next scale. */
export class ScaleChallenge {
  private readonly scope = new Scope(this);
  private bosses: readonly Boss[] = [];
  /** The boss to fight with, -1 for none. */
  private selected = -1;

  constructor(private readonly page: ViewOf<'LaoBanShiUI'>) {
    for (const i of cards) this.scope.tap(this.card(i), this.select, [i]);
  }

  private get view(): ScaleView {
    return this.page.view_guimo;
  }

  close(): void {
    this.scope.end();
  }

  /** Without a row nobody is shown. */
  show(row: Row<'tb_qiye'> | undefined): void {
    const { box_pk, box_boss } = this.view;
    box_pk.visible = row?.type === Way.CONTEST;
    box_boss.visible = row?.type === Way.BOSSES;
    // The row cannot be undefined here, since a box is visible only if the type of the row
    // matched.
    if (box_pk.visible) this.showContest(row!);
    if (box_boss.visible) this.showBosses(row!);
  }

  /** Leads to the fight with the selected boss. */
  fight(): void {
    const { selected } = this;
    // Nothing is selected once all bosses shown are beaten. Past this check `selected` is a valid
    // position in `bosses`, and it travels with the rival as `pos`.
    if (selected < 0) {
      app.showTip('请先选择要挑战的boss！');
      return;
    }
    const rival = rivalOf(this.bosses[selected], selected);
    app.uiRoot.general.open(
      PageId.DRAFT_FIGHT_PRE_PAGE,
      (page) => page.setData(rival, BOSS_FIGHT),
      null,
      this.page,
    );
  }

  private card(i: number) {
    return this.view[`view_boss${i}`];
  }

  private showContest({ match_head, match_name, match_nengli }: Row<'tb_qiye'>): void {
    const { view_my, view_target, lab_rate } = this.view;
    const force = app.player.GetForce();
    view_my.img_head.skin = ownHead();
    view_my.lab_name.text = TextHelper.getPlayerName(app.player.GetName());
    view_my.lab_force.text = `能力 ${TextHelper.sampleNum(force)}`;
    view_target.img_head.skin = `${AssetPath.ui}q_head/${match_head}.jpg`;
    view_target.lab_name.text = match_name;
    view_target.lab_force.text = `能力 ${TextHelper.sampleNum(match_nengli)}`;
    // The share is rounded down and stops at 100%: a force of 450 against 900 gives 50%, and 1000
    // against 900 gives 100%. A rival with no force counts as matched, which also avoids dividing
    // by zero.
    lab_rate.text = `${Math.floor(100 * Math.min(1, match_nengli > 0 ? force / match_nengli : 1))}%`;
  }

  private showBosses(row: Row<'tb_qiye'>): void {
    this.bosses = bossesOf(row);
    for (const i of cards) {
      const card = this.card(i);
      const boss = this.bosses[i];
      card.visible = !!boss;
      if (!boss) continue;
      // The number of bosses picks the list of positions: a single one stands at 218, two stand at
      // 100 and 336. A row with more than two has no place here.
      card.x = places[this.bosses.length - 1][i];
      card.img_head.skin = `${AssetPath.icon}${boss.picture}.png`;
      card.lab_name.text = boss.name;
      card.lab_force.text = `能力 ${TextHelper.sampleNum(boss.force)}`;
      card.img_beat.visible = isBeaten(i);
    }
    this.selected = -1;
    // The first boss not yet beaten is chosen in advance. If there is none, findIndex gives -1,
    // and select then removes the mark from both cards.
    this.select(this.bosses.findIndex((_, i) => !isBeaten(i)));
  }

  private select(boss: number): void {
    // A tap on a beaten boss changes nothing, so the earlier choice stays. -1 passes, as it means
    // no boss.
    if (boss >= 0 && isBeaten(boss)) return;
    this.selected = boss;
    for (const i of cards) this.card(i).img_sel.visible = i === boss;
  }
}
