import { TextInput } from './TextInput';

/** A text of several lines that the player writes. */
export class TextArea extends TextInput {
  constructor() {
    super();
    this.multiline = true;
    this.valign = 'top';
  }
}
