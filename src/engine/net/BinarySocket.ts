import { EngineEvent } from '../events/EngineEvent';
import { EventDispatcher } from '../events/EventDispatcher';

/** `WebSocket.OPEN`, which the Node of the tests does not know. */
const OPEN = 1;

/**
 * A WebSocket for binary frames. Fires `OPEN`, `CLOSE` and `ERROR` with the browser's event, and `MESSAGE` with each
 * frame as it arrives: an ArrayBuffer, or a text.
 */
export class BinarySocket extends EventDispatcher {
  private socket: WebSocket | undefined;

  get connected(): boolean {
    return this.socket?.readyState === OPEN;
  }

  openAt(host: string, port: number | string): void {
    this.openUrl(`ws://${host}:${port}`);
  }

  /** Opens a connection. One that is still open or opening is left without a word. */
  openUrl(url: string): void {
    this.cleanSocket();
    let socket: WebSocket;
    try {
      socket = new WebSocket(url);
    } catch (error) {
      // An address that no socket can have fails like one where nobody answers.
      queueMicrotask(() => {
        this.event(EngineEvent.ERROR, error);
        this.event(EngineEvent.CLOSE, error);
      });
      return;
    }
    this.socket = socket;
    socket.binaryType = 'arraybuffer';
    socket.onopen = (event) => this.event(EngineEvent.OPEN, event);
    socket.onerror = (event) => this.event(EngineEvent.ERROR, event);
    socket.onmessage = (event) => this.event(EngineEvent.MESSAGE, event.data);
    socket.onclose = (event) => {
      this.socket = undefined;
      this.event(EngineEvent.CLOSE, event);
    };
  }

  /** Sends the bytes as one frame; without a connection they are lost. */
  send(bytes: ArrayBuffer | ArrayBufferView): void {
    if (this.connected) this.socket!.send(bytes as BufferSource);
  }

  /** Closes the connection; `CLOSE` follows. */
  close(): void {
    this.socket?.close();
  }

  /** Closes the connection and hears nothing more of it. */
  cleanSocket(): void {
    const { socket } = this;
    if (!socket) return;
    this.socket = undefined;
    socket.onopen = socket.onerror = socket.onmessage = socket.onclose = null;
    socket.close();
  }
}
