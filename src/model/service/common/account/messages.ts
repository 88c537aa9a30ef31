import { strFromU8, unzlibSync } from 'fflate';

/** What the server sends, however it is packed. */
export type Message = [code: number, payload: unknown];

/** Most messages fit in here. The package would make 128 kB of room for each, and a login brings thousands. */
const room = new Uint8Array(65_536);

export function isMessage(value: unknown): value is Message {
  return Array.isArray(value) && typeof value[0] === 'number';
}

export function readMessage(text: string): Message {
  const message: unknown = JSON.parse(text);
  if (!isMessage(message)) throw new Error('no message');
  return message;
}

export function unpackMessage(body: Uint8Array): Message {
  let text = unzlibSync(body, { out: room });
  // Filled to the brim: there may be more than it holds.
  if (text.length === room.length) text = unzlibSync(body);
  return readMessage(strFromU8(text));
}

/** Many messages in one: a packed row of records, each a length and a packed message. */
export function unpackList(buffer: Uint8Array): Message[] {
  const body = unzlibSync(buffer);
  const view = new DataView(body.buffer, body.byteOffset, body.length);
  const messages: Message[] = [];
  for (let at = 0; at < body.length; ) {
    const start = at + 4;
    const end = start + view.getInt32(at, true);
    if (end < start || end > body.length) throw new Error('a record leaves its list');
    messages.push(unpackMessage(body.subarray(start, end)));
    at = end;
  }
  return messages;
}
