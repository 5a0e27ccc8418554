import { CheckBox } from './CheckBox';

/** One of several marks of which one is set: its group decides which. */
export class Radio extends CheckBox {
  constructor(skin = '', label = '') {
    super(skin, label);
    this.toggle = false;
    this.lastLook = 'selected';
  }
}
