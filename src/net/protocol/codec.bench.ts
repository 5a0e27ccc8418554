/*
 * Measures the packet codec against JSON, writing and reading the same values. Each sample gives
 * its values in the order of the layout, from which the loop builds the named record for JSON.
 * Both sides start or end with bytes, so the JSON side includes its UTF-8 conversion.
 */
import { bench, describe } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { encode, layouts, type MessageName, readPacket } from './codec';

/** The messages that come and go most, with what they carry. */
const samples: [MessageName, (string | number)[]][] = [
  ['operation_failed', [49, 1, '{"reward":[1,1200,7,3],"is_trip":0}']],
  ['sync_mstime', [86400123, 1700000000, 1690000000]],
  ['save_clientdata', [0, 216, '1700000000.25']],
  ['get_binlog_data', ['']],
  ['chat_send', [1, '今天的新唱片卖得真好~']],
  ['get_rank_info', [3, 1, 50]],
  ['get_rank_info_result', [3, '[{"name":"s12.Bob","force":123456,"rank":1}]']],
  ['build_level', [3]],
  ['faxing_start', [1, 12, 2]],
  ['item_opt', [1, 1001, 5, '']],
];

const utf8 = { encoder: new TextEncoder(), decoder: new TextDecoder() };

for (const [message, values] of samples) {
  const opcode = layouts.findIndex((layout) => layout.name === message);
  const fields = layouts[opcode].fields!;
  const record = Object.fromEntries(fields.map((field, i) => [field.name, values[i]]));

  describe(`writing ${message}`, () => {
    bench('packet', () => void encode(opcode, values));
    bench('JSON', () => void utf8.encoder.encode(JSON.stringify(record)));
  });

  describe(`reading ${message}`, () => {
    const packet = encode(opcode, values);
    const json = utf8.encoder.encode(JSON.stringify(record));
    const stream = new ByteArray();
    // Reading moves the stream on, so each round loads the packet again; the opcode is taken off
    // first because readPacket expects the fields next.
    bench('packet', () => {
      stream.setdata(packet);
      readPacket(stream.readUint16(), stream);
    });
    bench('JSON', () => void JSON.parse(utf8.decoder.decode(json)));
  });
}
