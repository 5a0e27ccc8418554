const MOST = 5;

/** The last lines that the player wrote, to be taken up again. */
export class LineHistory {
  /** The oldest first. */
  private readonly lines: string[] = [];
  private index = 0;

  add(line: string): void {
    const known = this.lines.indexOf(line);
    if (known >= 0) this.lines.splice(known, 1);
    else if (this.lines.length === MOST) this.lines.shift();
    this.lines.push(line);
    this.index = this.lines.length;
  }

  /** The line before or after the one read last, in a round; "" when there is none. */
  read(older: boolean): string {
    const last = this.lines.length - 1;
    const next = this.index + (older ? -1 : 1);
    this.index = next < 0 ? last : next > last ? 0 : next;
    return this.lines[this.index] ?? '';
  }
}
