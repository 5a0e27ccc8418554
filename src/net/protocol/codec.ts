import { ByteArray } from '../../core/ByteArray';
import { messages } from './messages';

type Messages = typeof messages;
export type MessageName = keyof Messages;

type Sender<K extends MessageName> = Messages[K] extends `${infer S} ${string}` ? S : Messages[K];
/** The messages that the given senders send: `C`, `S` or `B`. */
export type MessagesOf<S extends string> = {
  [K in MessageName]: Sender<K> extends S ? K : never;
}[MessageName];
type FieldList<K extends MessageName> = Messages[K] extends `${string} ${infer List}` ? List : '';
type Split<List> = List extends `${infer First} ${infer Rest}` ? First | Split<Rest> : List;

interface Values {
  s: string;
  u8: number;
  u16: number;
  u32: number;
}
type FieldType = keyof Values;

/** What the handlers of a message get: its fields, or the byte stream just behind the opcode. */
export type MessageRecord<K extends MessageName> =
  FieldList<K> extends 'raw'
    ? ByteArray
    : {
        [Field in Split<FieldList<K>> as Field extends `${infer Name}:${string}`
          ? Name
          : never]: Field extends `${string}:${infer Type extends FieldType}` ? Values[Type] : never;
      };

/** Numbers may be given as the text that spells them. */
type Argument<Type> = Type extends 's' ? string : number | string;
type ArgumentList<List> = List extends `${string}:${infer Type} ${infer Rest}`
  ? [Argument<Type>, ...ArgumentList<Rest>]
  : List extends `${string}:${infer Type}`
    ? [Argument<Type>]
    : [];
/** The fields of a message in their order. */
export type MessageArguments<K extends MessageName> = ArgumentList<FieldList<K>>;

/** A number that knows its message, so that handlers are checked against it. */
export type Opcode<K extends string = string> = number & { readonly message?: K };

const prefixes = { C: 'CMSG', S: 'SMSG', B: 'MSG' } as const;
type Prefix<K extends MessageName> = (typeof prefixes)[Sender<K> & keyof typeof prefixes];
export type Opcodes = { readonly [K in MessageName as `${Prefix<K>}_${Uppercase<K>}`]: Opcode<K> };

interface Field {
  name: string;
  type: FieldType;
}

/** The messages by opcode. Without `fields` a message travels as the raw stream. */
export const layouts = Object.entries(messages).map(([name, text]) => {
  const [sender, ...list] = text.split(' ');
  const fields = list.map((field) => {
    const [fieldName, type] = field.split(':');
    return { name: fieldName, type } as Field;
  });
  return {
    name: name as MessageName,
    sender: sender as keyof typeof prefixes,
    fields: list[0] === 'raw' ? undefined : fields,
  };
});

/** `CMSG_GET_SESSION`, `SMSG_OPERATION_FAILED`, `MSG_SYNC_MSTIME` … */
export const opcodes = Object.fromEntries(
  layouts.map(({ name, sender }, opcode) => [`${prefixes[sender]}_${name.toUpperCase()}`, opcode]),
) as Opcodes;

const out = new ByteArray();

/** The packet of a message. A text that does not fit its count throws a RangeError. */
export function encode(opcode: number, values: readonly (string | number)[]): Uint8Array {
  const fields = layouts[opcode].fields ?? [];
  out.position = 0;
  out.writeUint16(opcode);
  for (let i = 0; i < fields.length; i++) {
    const value = values[i];
    switch (fields[i].type) {
      case 'u8':
        out.writeUint8(value as number);
        break;
      case 'u16':
        out.writeUint16(value as number);
        break;
      case 'u32':
        out.writeUint32(value as number);
        break;
      default:
        out.writeString(value as string);
    }
  }
  return out.slice(0, out.position);
}

type RecordClass = new (bytes: ByteArray) => object;

const records: RecordClass[] = [];

const reads: { [Type in FieldType]: (bytes: ByteArray) => Values[Type] } = {
  s: (bytes) => bytes.readString(),
  u8: (bytes) => bytes.readUint8(),
  u16: (bytes) => bytes.readUint16(),
  u32: (bytes) => bytes.readUint32(),
};

/**
 * Reads the fields that follow the opcode into a record; undefined for a raw or unknown message.
 * A packet that ends too early throws a RangeError.
 */
export function readPacket(opcode: number, bytes: ByteArray): object | undefined {
  const known = records[opcode];
  if (known) return new known(bytes);
  const fields = layouts[opcode]?.fields;
  if (!fields) return undefined;
  records[opcode] = recordOf(layouts[opcode].name, fields);
  return new records[opcode](bytes);
}

/** The class of a message. Few have more than three fields, and a loop takes twice as long for those. */
function recordOf(name: string, fields: readonly Field[]): RecordClass {
  const count = fields.length;
  const [a, b, c, ...more] = fields.map((field) => field.name);
  const [readA, readB, readC, ...readMore] = fields.map((field) => reads[field.type]);
  class Message {
    [field: string]: unknown;

    constructor(bytes: ByteArray) {
      if (count === 0) return;
      this[a] = readA(bytes);
      if (count === 1) return;
      this[b] = readB(bytes);
      if (count === 2) return;
      this[c] = readC(bytes);
      for (let i = 0; i < more.length; i++) this[more[i]] = readMore[i](bytes);
    }
  }
  Object.defineProperty(Message, 'name', { value: name });
  Message.prototype.optname = `on${name[0].toUpperCase()}${name.slice(1)}`;
  return Message;
}
