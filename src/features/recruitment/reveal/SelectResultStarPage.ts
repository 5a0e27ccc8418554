/*
 * Shows a single artist through ArtistReveal and lets a tap close the page only once his entrance
 * is over. setData has to come before onOpen, which fills and plays the reveal and leaves its
 * cleanup to the scope.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ArtistReveal } from './ArtistReveal';

/** An artist whom the player has just got steps into the light. */
export class SelectResultStarPage extends PageBase {
  override readonly viewName = 'ChouKa_DC2UI';
  protected override _asset = [`${AssetPath.atlas_ui}chouka.atlas`, `${AssetPath.ui}chouka/tu_bj.jpg`];
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;

  private artist = 0;
  private isFirst = true;
  /** The artist has come in: a tap leads on. */
  private isShown = false;

  setData(artist: number, isFirst = true): void {
    this.artist = artist;
    this.isFirst = isFirst;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const reveal = new ArtistReveal(view);
    scope.add(() => reveal.end());
    reveal.fill(this.artist, this.isFirst);
    // The callback comes when the entrance has run its time; until then isShown is false and onTap
    // ignores the tap.
    reveal.play(false, () => this.allowClose());
    scope.tap(view.box_star_1, this.onTap);
  }

  private allowClose(): void {
    this.isShown = true;
  }

  private onTap(): void {
    if (this.isShown) this.close();
  }
}
