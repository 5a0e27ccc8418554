import { clock, type Label, timer, type View } from '../../engine';
import { PageBase } from '../page/PageBase';

const LETTER_EVERY = 40;

type TalkView = View & { lab_typer?: Label; lab_typer1?: Label };

/** A page whose texts appear letter by letter, in the labels `lab_typer` and `lab_typer1`. */
export class TypewriterPageBase extends PageBase {
  typerContent = '';
  /** Letters that can be seen. */
  typerCount = 0;
  protected _is_talk_play = false;
  private _index = 0;
  private begun = 0;

  /** A text has been written to its end, by itself or at once. */
  protected completeTalk(): void {}

  protected override onOpen(): void {
    if (this.typer) this.typer.text = '';
  }

  /** Writes a text into the label with this number; 0 is the one without. */
  typerTxt(text: string, index = 0): void {
    this.typerContent = text;
    this._index = index;
    this._is_talk_play = false;
    timer.clear(this, this.onTyper);
    if (this.typer) this.typer.text = '';
    this.startTyper();
  }

  startTyper(): void {
    if (!this.typerContent || !this.typer) return;
    this._is_talk_play = true;
    this.typerCount = 0;
    this.begun = clock.now;
    timer.loop(LETTER_EVERY, this, this.onTyper);
  }

  onTyper(): void {
    // A slow device draws fewer frames, but must not write more slowly.
    const due = Math.floor((clock.now - this.begun) / LETTER_EVERY);
    const { length } = this.typerContent;
    if (this.typerCount < length) this.showLetters(Math.min(Math.max(this.typerCount + 1, due), length));
    else this.endTalk();
  }

  /** Shows the rest of a text that is being written. */
  showTextAll(): void {
    if (!this._is_talk_play) return;
    this.showLetters(this.typerContent.length);
    this.endTalk();
  }

  private get typer(): Label | undefined {
    const view: TalkView | undefined = this.view;
    return this._index ? view?.lab_typer1 : view?.lab_typer;
  }

  private showLetters(count: number): void {
    this.typerCount = count;
    this.typer?.write(this.typerContent.slice(0, count), this.typerContent.slice(count));
  }

  private endTalk(): void {
    timer.clear(this, this.onTyper);
    this._is_talk_play = false;
    this.completeTalk();
  }
}
