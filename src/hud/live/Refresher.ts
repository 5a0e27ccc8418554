import { app } from '../../core/app';
import { loge } from '../../core/log';
import { type EventDispatcher, timer } from '../../engine';
import type { BinLogObject } from '../../objects/sync/BinLogObject';
import { HudPart } from '../HudPart';
import { dependencies, type Slots, type Sources } from './dependencies';
import { type Shown, shown } from './shown';

/** Listens to what the main screen follows from. However much changes, each thing is shown anew once a frame. */
export class Refresher extends HudPart {
  /** What no longer shows the truth, in the order of the last changes. */
  private readonly stale = new Set<Shown>();

  override open(): void {
    for (const name of Object.keys(dependencies) as Shown[]) {
      const mark = () => this.mark(name);
      this.listenTo(dependencies[name], mark);
    }
  }

  /** Shows something anew before the next frame is drawn. */
  mark(name: Shown): void {
    this.stale.delete(name);
    this.stale.add(name);
    timer.callLater(this, this.refresh);
  }

  /** Shows things anew at once. */
  showAll(things: readonly Shown[]): void {
    for (const thing of things) this.stale.add(thing);
    this.refresh();
  }

  private refresh(): void {
    for (const name of this.stale) {
      this.stale.delete(name);
      try {
        shown[name](this.hud);
      } catch (error) {
        loge('the main screen cannot show', name, error);
      }
    }
  }

  private listenTo(sources: Sources, mark: () => void): void {
    const { activityMgr, groupMgr, clientDataRemoteMgr } = app;
    const player = app.player;
    this.watch(player, sources.player, mark);
    this.watch(activityMgr, sources.activity, mark);
    this.watch(groupMgr, sources.guild, mark);
    this.watch(clientDataRemoteMgr, sources.client, mark);
    for (const slot of sources.texts ?? []) {
      player.AddListenString(slot, this, mark);
      this.scope.add(() => player.removeListeneString(slot, this, mark));
    }
    for (const [name, event, held] of sources.events ?? []) {
      const manager: any = app[name];
      const source: EventDispatcher | undefined = held ? manager?.[held] : manager;
      if (source) this.scope.listen(source, event, mark);
    }
  }

  private watch(object: BinLogObject | undefined, slots: Slots | undefined, mark: () => void): void {
    if (!object || !slots) return;
    object.AddListens(0, this, mark, ...slots);
    this.scope.add(() => object.removeListenes(0, this, mark, ...slots));
  }
}
