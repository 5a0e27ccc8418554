import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';
import { isOwn } from '../http/isOwn';
import { Line } from './Line';

const LARGEST_PACKET = 256 * 1024;

/** Takes the sockets of players at any path. The bundler's own sockets name a protocol: those are not ours. */
export function acceptPlayers(http: Server): WebSocketServer {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_PACKET });
  http.on('upgrade', (request, socket, head) => {
    if (request.headers['sec-websocket-protocol']) return;
    if (isOwn(request)) sockets.handleUpgrade(request, socket, head, (opened) => new Line(opened));
    else socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
  });
  return sockets;
}
