import { app } from '../../core/app';
import { EngineEvent, type Label, type TextInput } from '../../engine';
import { cleanText } from './answers';

/** A field for words of the player, with the count of its letters. What cannot be read never stays in it. */
export class WrittenText {
  private good = '';

  constructor(
    private readonly field: TextInput,
    private readonly counter: Label,
    private readonly most: number,
  ) {
    field.maxChars = most;
    field.listen(EngineEvent.INPUT, this, this.take).listen(EngineEvent.BLUR, this, this.take);
    this.text = '';
  }

  get text(): string {
    return this.good;
  }
  set text(text: string) {
    this.good = text;
    if (this.field.text !== text) this.field.text = text;
    this.counter.text = `${text.length}/${this.most}`;
  }

  /** Takes what has been written; false if it had to be thrown away. */
  take(): boolean {
    const text = cleanText(this.field.text);
    this.text = text ?? this.good;
    if (text !== undefined) return true;
    app.showTip('文字中含非法字符，请重新输入~');
    return false;
  }
}
