import { EngineEvent, type Node } from '../../engine';
import { PageId } from '../registry/PageId';
import type { PageLayer } from './PageLayer';

export interface Alert {
  text: string;
  /** Runs when the player agrees, before the alert closes. */
  confirm?: (() => void) | null;
  label?: string;
  /** Whether the alert can be closed without agreeing. */
  isClosable?: boolean;
  /** Runs when the alert has closed, however that came. */
  closed?: (() => void) | null;
  prevView?: Node | null;
}

/** The alerts of a layer: one that comes while another is read waits for its turn. */
export class AlertQueue {
  private readonly waiting: Alert[] = [];

  constructor(private readonly layer: PageLayer) {}

  /** An urgent alert comes before those that wait. */
  show(alert: Alert, isUrgent = false): void {
    if (isUrgent) this.waiting.unshift(alert);
    else this.waiting.push(alert);
    this.next();
  }

  clear(): void {
    this.waiting.length = 0;
  }

  private next(): void {
    // Pages may also open it themselves.
    const held = this.layer.getPage(PageId.ONEBUTTONEALERT);
    if (held) {
      held.listenOnce(EngineEvent.CLOSE, this, this.next);
      return;
    }
    const alert = this.waiting.shift();
    if (!alert) return;
    const { text, confirm, label, isClosable, closed, prevView } = alert;
    this.layer
      .open(
        PageId.ONEBUTTONEALERT,
        (page) => page.setInfo(text, confirm, undefined, label, isClosable),
        closed,
        prevView,
      )
      ?.listenOnce(EngineEvent.CLOSE, this, this.next);
  }
}
