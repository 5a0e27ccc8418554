import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup, type Node, type RichText, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';

const PLACES = 10;
const BEGIN = 650;
/** Where a line has come in so far that its bar is shown. */
const SEEN = 550;
/** Pixels in a millisecond. */
const PACE = 0.06;

const { COLOR_GREEN, COLOR_ORANGE } = UIColor;

/** What others have won, as the server tells. */
function readWins(): string[] {
  const { globalObj } = app.globalMgr;
  return Array.from({ length: PLACES }, (_, i) => {
    const win = readObject(globalObj.GetDjZhiYePaoMaDeng(i));
    const item = TemplateStore.getItemTempById(win?.item_id);
    if (!item) return '';
    const name = escapeMarkup(TextHelper.getPlayerName(`${win?.name ?? ''}`));
    return `恭喜${HtmlUtil.addHtmlColor(name, COLOR_GREEN)}在DJ之夜中获得稀有奖励${HtmlUtil.addHtmlColor(item.name, COLOR_ORANGE)}！`;
  }).filter(Boolean);
}

/** Lines about what others have won, which run through a bar one after another, over and over. */
export class RareWins {
  private lines: string[] = [];
  private isRunning = false;
  private isSilent = false;

  constructor(
    private readonly bar: Node,
    private readonly label: RichText,
  ) {}

  /** During a show nothing is told. */
  set isHidden(isHidden: boolean) {
    this.isSilent = isHidden;
    this.bar.visible = !isHidden;
  }

  /** A line that runs comes to its end first. */
  update(): void {
    this.lines = readWins();
    if (!this.isRunning) this.next();
  }

  end(): void {
    this.isRunning = false;
    tween.clearAll(this.label);
  }

  private next(): void {
    const { label, lines } = this;
    const line = lines.shift();
    this.isRunning = line !== undefined;
    label.x = BEGIN;
    this.bar.visible = false;
    if (line === undefined) return;
    lines.push(line);
    label.innerHTML = line;
    const end = -label.textWidth - 10;
    tween.to(
      label,
      { x: end },
      (BEGIN - end) / PACE,
      'linear',
      () => this.next(),
      0,
      () => this.showBar(),
    );
  }

  private showBar(): void {
    if (!this.isSilent && this.label.x < SEEN) this.bar.visible = true;
  }
}
