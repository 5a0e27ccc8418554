import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';
import { Line } from './Line';

const LARGEST_PACKET = 256 * 1024;

/** Takes the sockets of players at any path. The bundler's own sockets name a protocol: those are not ours. */
export function acceptPlayers(http: Server): WebSocketServer {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_PACKET });
  http.on('upgrade', (request, socket, head) => {
    if (request.headers['sec-websocket-protocol']) return;
    sockets.handleUpgrade(request, socket, head, (opened) => new Line(opened));
  });
  return sockets;
}
