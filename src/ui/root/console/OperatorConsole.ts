import { TextInput } from '../../../engine';
import type { UIRoot } from '../UIRoot';
import { runCommand } from './operatorCommands';

/** A line at the foot of the screen for the commands of debug builds. */
export class OperatorConsole extends TextInput {
  constructor(private readonly root: UIRoot) {
    super();
    this.setSize(400, 40);
    this.centerX = 0;
    this.y = 1100;
    this.bgColor = '#343434';
    this.color = '#ffffff';
    this.fontSize = 20;
    this.visible = false;
    root.top.addChild(this);
  }

  /** Opens the line, or runs what it says. */
  turn(): void {
    this.visible = !this.visible;
    if (!this.visible && runCommand(this.text)) this.root.saveChatSendRecord(this.text);
    this.text = '';
    this.focus = this.visible;
  }
}
