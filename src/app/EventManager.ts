import { EventDispatcher } from '../engine/events/EventDispatcher';

/** Carries events from anywhere to anywhere for as long as the player is in the game. */
export class EventManager {
  handel = new EventDispatcher();

  init(): void {
    this.handel = new EventDispatcher();
  }

  sendHandel(event: string, data?: unknown): void {
    this.handel.event(event, data);
  }

  dispose(): void {
    this.handel.offAll();
  }
}
