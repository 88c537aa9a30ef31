/*
 * Feeds class headers as plain strings to `readHeirs` and compares the whole map, so a missing or
 * extra abstract class fails too.
 */
import { expect, it } from 'vitest';
import { readHeirs } from './chains';

it('finds the heirs of abstract classes, whatever their type parameters extend', () => {
  const sources = [
    'export abstract class Till extends Service {}\nabstract class Queue<V extends View = View> {}',
    `export abstract class Staff<
  V extends Queue = Queue,
  K extends Map<string, Queue> | undefined = undefined,
> extends Till {}`,
    'export class Inn extends Staff<InnView> {}\nclass Stable extends Queue<Till> {}',
  ];
  // `Inn` and `Stable` are no keys, being concrete; `Service` is none, since no source declares
  // it.
  expect(Object.fromEntries(readHeirs(sources))).toEqual({ Till: ['Staff'], Queue: ['Stable'], Staff: ['Inn'] });
});
