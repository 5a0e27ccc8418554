/*
 * Fills two pages with the first fight of each list it gets: page 0 for the final, page 1 for the
 * third place. setData draws both companies of a fight through show, which leaves the verdict
 * pictures hidden, then opens the page on which the player himself competes. With a result, judge
 * reveals the verdicts half a second later and greys the losers. The delay and the motions belong
 * to the scope, so closing the panel stops them.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { setPlayerAva } from '../../../../ui/display/composites';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { SingerFight, SingerPlayer } from '../contest';
import { PagePair } from './PagePair';
import { SingerStepPanel } from './SingerStepPanel';

const NAME_WIDTH = 8;
const [FINAL, THIRD] = [0, 1];
/** What the winner of each page is called. */
const crowns = ['tu_gj', 'tu_jjun'];
const both = [0, 1] as const;

/** The final on one page, the match for the third place on the other. */
export class SingerFinalPanel extends SingerStepPanel {
  override readonly viewName = 'PingJiang_PJ8UI';
  private pages!: PagePair;
  /**
   * Indexed as figures[page][side], the same pair of numbers that ends the view names, as in
   * image_ava1_0.
   */
  private readonly figures = both.map(() => both.map(() => new ArtistFigure()));

  protected override onCreate(): void {
    this.pages = new PagePair(this.view);
  }

  setData(finals: readonly SingerFight[], thirds: readonly SingerFight[], hasResult: boolean): void {
    const { box_head, img_head, label_tips } = this.view;
    // An empty list gives undefined here; that page is then skipped and keeps its earlier content.
    const fights = [finals[0], thirds[0]];
    fights.forEach((fight, page) => {
      if (!fight) return;
      [fight.player1, fight.player2].forEach((player, side) => {
        this.show(page, side, player);
      });
    });
    // Only the final is searched, so the winner of the third place never gets the crowned head.
    const champion = [finals[0]?.player1, finals[0]?.player2].find((player) => player?.isWinner);
    box_head.visible = hasResult && champion !== undefined;
    if (champion) img_head.skin = champion.head;
    label_tips.visible = !fights.some((fight) => fight?.isMain);
    this.pages.open(this.scope, fights[THIRD]?.isMain ? THIRD : FINAL);
    if (hasResult) this.scope.play([[500, () => this.judge(fights)]]);
  }

  override close(): void {
    // The figures are emptied but kept, because the next setData draws into them again.
    for (const figure of this.figures.flat()) figure.clear();
    super.close();
  }

  protected override onDestroy(): void {
    for (const figure of this.figures.flat()) if (!figure.destroyed) figure.destroy();
    super.onDestroy();
  }

  private show(page: number, side: number, player: SingerPlayer): void {
    const picture = this.view[`image_ava${page}_${side}`];
    const name = this.view[`label_name${page}_${side}`];
    const state = this.view[`image_state${page}_${side}`];
    // An earlier judge may have greyed this picture, and the same view serves again.
    picture.gray = false;
    setPlayerAva(picture, this.figures[page][side], player.body, picture.width / 2, picture.height);
    name.text = TextHelper.getPlayerName(player.name, false, NAME_WIDTH);
    name.color = player.isMain() ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    state.visible = false;
    state.skin = `${AssetPath.ui}pingjiang_tongyong/${player.isWinner ? crowns[page] : 'tu_tt'}.png`;
  }

  private judge(fights: readonly (SingerFight | undefined)[]): void {
    fights.forEach((fight, page) => {
      if (!fight) return;
      [fight.player1, fight.player2].forEach(({ isWinner }, side) => {
        const state = this.view[`image_state${page}_${side}`];
        state.visible = true;
        state.scaleBoth(2);
        this.move(state, { scaleX: 1, scaleY: 1 }, 250, 'sineOut');
        this.view[`image_ava${page}_${side}`].gray = !isWinner;
      });
    });
  }
}
