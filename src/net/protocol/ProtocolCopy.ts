/** Another name of the one protocol. */
export { Protocol as ProtocolCopy } from './Protocol';
