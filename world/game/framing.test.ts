/*
 * Checks both directions of the framing: what encode and encodeList make must come out of a Reader
 * unchanged, and decodeCall must give a call or null, without throwing.
 */
import { zlibSync } from 'fflate';
import { expect, it } from 'vitest';
import { decodeCall, encode, encodeList, type Message, Reader } from './framing';

const bytes = (text: string) => new TextEncoder().encode(text);

// The last number is the frames expected. The long text makes 10,008 characters of JSON, which at
// 4096 a part need 3.
it.each<[string, Message, number]>([
  ['a short message', [1711, { id: 1, title: '燈' }], 1],
  ['nothing to say', [1009, null], 1],
  ['a large record, compressed', [1008, Array.from({ length: 2000 }, (_, id) => ({ id }))], 1],
  ['a long text, in parts', [201, '燈'.repeat(10_000)], 3],
])('brings over %s', (_, message, frames) => {
  const sent = encode(message);
  const reader = new Reader();
  expect(sent).toHaveLength(frames);
  // One reader takes all the frames, because it gathers the parts between calls.
  expect(sent.flatMap((frame) => reader.read(frame))).toEqual([message]);
});

it('brings many messages over in one frame, in their order', () => {
  const messages: Message[] = [
    [103, { weather: 1 }],
    [1008, { name: '渡河人' }],
    [1009, null],
  ];
  expect(new Reader().read(encodeList(messages))).toEqual(messages);
  expect(new Reader().read(encodeList([]))).toEqual([]);
});

// The last case is a well-formed call but for its size: 2,097,152 spaces exceed the 1,048,576
// bytes of room, so unpacking fails and gives null.
it.each([
  ['a heartbeat', '[7]', { key: 7, args: [] }],
  ['a call', '[7,"mailRO","readMail",[3]]', { key: 7, object: 'mailRO', method: 'readMail', args: [3] }],
  ['a packed call', zlibSync(bytes('[7,"a","b"]')), { key: 7, object: 'a', method: 'b', args: [] }],
  ['no JSON', '[7', null],
  ['no key', '["mailRO"]', null],
  ['no list of arguments', '[7,"a","b",{}]', null],
  ['bytes of something else', bytes('hello'), null],
  ['more than a call can be', zlibSync(bytes(`[7,"a","b",["${' '.repeat(1 << 21)}"]]`)), null],
])('reads %s', (_, frame, call) => {
  expect(decodeCall(frame)).toEqual(call);
});
