// How messages travel between the client and the game server.
//
// Client to server: a text frame with JSON `[key, object, method, args]`, or the same zlib-compressed in a binary
// frame; `[key]` alone is a heartbeat. Server to client: `[code, payload]` as a text frame, or a binary frame of a
// 4-byte code and its body. Numbers are little-endian.
import { strFromU8, strToU8, unzlibSync, zlibSync } from 'fflate';

export type Message = [code: number, payload?: unknown];
export type Frame = string | Uint8Array;

export interface Call {
  key: number;
  /** Without a method, it is a heartbeat. */
  object?: string;
  method?: string;
  args: unknown[];
}

/** `[part, parts, text]`, counted from 1; the joined texts are one message's JSON. */
const PARTS = 10;
/** One compressed message. */
const COMPRESSED = 11;
/** Many messages: a compressed row of records, each a length and a compressed message. */
const LIST = 12;

/** Above this many characters a message is compressed, and a payload that is itself a text goes in parts. */
const LARGE = 4096;
/** No call of a client is longer when unpacked. */
const CALL_LIMIT = 1 << 20;
/** A call is read at once, so one room serves all. */
const room = new Uint8Array(CALL_LIMIT);

const toText = ([code, payload = null]: Message) => JSON.stringify([code, payload]);

/** The message without what is 0, off or empty in its records. Lists and maps by numbers keep theirs. */
export function shorten([code, payload = null]: Message): Message {
  const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);
  const text = JSON.stringify(payload, (key, value) => (isEmpty(value) && !/^\d*$/.test(key) ? undefined : value));
  return [code, JSON.parse(text)];
}

/** The games of a test file send the same lists: what is made of one is kept with it. */
function onceAList<Made>(make: (messages: Message[]) => Made) {
  const known = new WeakMap<Message[], Made>();
  return (messages: Message[]): Made => {
    const made = known.get(messages) ?? make(messages);
    known.set(messages, made);
    return made;
  };
}

export const shortenAll = onceAList((messages) => messages.map(shorten));

/** Quick rather than small. */
const pack = (bytes: Uint8Array) => zlibSync(bytes, { level: 1 });
/** Packs nothing: of thousands of small texts that would take long, and the whole list is packed. */
const wrap = (message: Message) => zlibSync(strToU8(toText(message)), { level: 0 });
const unpack = (body: Uint8Array) => JSON.parse(strFromU8(unzlibSync(body)));

function binary(code: number, body: Uint8Array): Uint8Array {
  const frame = new Uint8Array(4 + body.length);
  new DataView(frame.buffer).setInt32(0, code, true);
  frame.set(body, 4);
  return frame;
}

/** The frames of one message; only a long text takes more than one. */
export function encode(message: Message): Frame[] {
  const text = toText(message);
  if (text.length <= LARGE) return [text];
  if (typeof message[1] !== 'string') return [binary(COMPRESSED, pack(strToU8(text)))];
  const parts = Math.ceil(text.length / LARGE);
  return Array.from({ length: parts }, (_, i) =>
    toText([PARTS, [i + 1, parts, text.slice(i * LARGE, (i + 1) * LARGE)]]),
  );
}

/** One frame for many messages, as the profile comes at login. */
export const encodeList = onceAList((messages): Frame => {
  const records = messages.map(wrap);
  const body = new Uint8Array(records.reduce((sum, record) => sum + 4 + record.length, 0));
  const view = new DataView(body.buffer);
  let at = 0;
  for (const record of records) {
    view.setInt32(at, record.length, true);
    body.set(record, at + 4);
    at += 4 + record.length;
  }
  return binary(LIST, pack(body));
});

/** What a client asks for; null for anything that is no call. */
export function decodeCall(frame: Frame): Call | null {
  try {
    const text = typeof frame === 'string' ? frame : strFromU8(unzlibSync(frame, { out: room }));
    const [key, object, method, args = []] = JSON.parse(text);
    if (typeof key !== 'number') return null;
    if (object === undefined) return { key, args: [] };
    if (typeof object !== 'string' || typeof method !== 'string' || !Array.isArray(args)) return null;
    return { key, object, method, args };
  } catch {
    return null;
  }
}

/** Reads frames as a client does. Parts of a text wait here for the last one. */
export class Reader {
  private text = '';

  read(frame: Frame): Message[] {
    if (typeof frame === 'string') {
      const message = JSON.parse(frame) as Message;
      if (message[0] !== PARTS) return [message];
      const [part, parts, text] = message[1] as [number, number, string];
      this.text = part === 1 ? text : this.text + text;
      return part === parts ? [JSON.parse(this.text)] : [];
    }
    const body = frame.subarray(4);
    return new DataView(frame.buffer, frame.byteOffset).getInt32(0, true) === LIST
      ? this.readList(body)
      : [unpack(body)];
  }

  private readList(packed: Uint8Array): Message[] {
    const body = unzlibSync(packed);
    const view = new DataView(body.buffer, body.byteOffset, body.length);
    const messages: Message[] = [];
    for (let at = 0; at < body.length; ) {
      const length = view.getInt32(at, true);
      messages.push(unpack(body.subarray(at + 4, at + 4 + length)));
      at += 4 + length;
    }
    return messages;
  }
}
