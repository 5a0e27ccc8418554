import { app } from '../../../core/app';
import { ObjectPool } from '../../../core/ObjectPool';
import { type Node, type Panel, timer } from '../../../engine';
import type { ChatMessage } from '../../../objects/global/ChatMessage';
import type { Scope } from '../../../ui/page/Scope';
import { ChatLineView } from './ChatLineView';
import { ChatMgr } from './ChatMgr';

/** The oldest lines make room. */
const { MAX_COUNT } = ChatMgr;

/** The lines of a chat below each other, the newest in view. */
export class ChatColumn {
  private lines: ChatLineView[] = [];
  private length = 0;

  /** `box` lies in the `panel`, which scrolls it. The column lives as long as the `owner`, a page's scope. */
  constructor(
    owner: Pick<Scope<object>, 'add'>,
    private readonly panel: Panel,
    private readonly box: Node,
  ) {
    owner.add(() => this.end());
  }

  get isEmpty(): boolean {
    return this.lines.length === 0;
  }

  /** Adds lines at the end. Of many only those are drawn that stay. */
  add(messages: readonly ChatMessage[]): void {
    if (messages.length === 0) return;
    const own = app.player.getGuid();
    for (const message of messages.slice(-MAX_COUNT)) {
      const line = ObjectPool.malloc(ChatLineView);
      line.show(message, message.guid === own);
      this.lines.push(line);
      this.place(line);
      this.box.addChild(line);
    }
    const old = this.lines.splice(0, this.lines.length - MAX_COUNT);
    if (old.length > 0) {
      for (const line of old) ObjectPool.free(line);
      this.length = 0;
      for (const line of this.lines) this.place(line);
    }
    timer.callLater(this, this.scrollToEnd);
  }

  clear(): void {
    for (const line of this.lines) ObjectPool.free(line);
    this.lines = [];
    this.length = 0;
    timer.callLater(this, this.scrollToEnd);
  }

  private place(line: ChatLineView): void {
    line.y = this.length;
    this.length += line.box_height;
  }

  private scrollToEnd(): void {
    this.box.height = Math.max(this.length, this.panel.height);
    this.panel.refresh();
    this.panel.scrollTo(this.length);
  }

  private end(): void {
    timer.clearAll(this);
    for (const line of this.lines) line.destroy();
    this.lines = [];
    ObjectPool.destory('ChatLineView');
  }
}
