import { expect, it } from 'vitest';
import { Dispatcher, EventNode, Handler, setFaultSink } from '..';

it('delivers over a copy of the listeners and leaves out those taken off meanwhile', () => {
  const node = new EventNode();
  const heard: string[] = [];
  const b = () => heard.push('b');
  node.on('X', node, () => {
    heard.push('a');
    node.off('X', node, b);
    node.on('X', node, () => heard.push('late'));
  });
  node.on('X', node, b);
  node.on('X', node, b);
  node.event('X');
  expect(heard).toEqual(['a']);
});

it('runs the other listeners when one fails, and reports the fault', () => {
  const faults: string[] = [];
  const before = setFaultSink((_, place) => faults.push(place));
  const node = new EventNode();
  let heard: any[] = [];
  node.on('X', node, () => {
    throw new Error('broken');
  });
  node.on('X', node, (...values) => (heard = values), ['own']);
  node.event('X', [1, 2]);
  setFaultSink(before);
  expect(heard).toEqual(['own', 1, 2]);
  expect(faults).toEqual(['event X']);
});

it('sends a view event up the tree', () => {
  const root: any = new EventNode();
  const leaf: any = new EventNode();
  leaf.parent = root;
  const heard: any[] = [];
  root.on('TAP', null, (a: number, b: number) => heard.push(a, b));
  Dispatcher.dispatch(leaf, 'TAP', 1, 2);
  expect(heard).toEqual([1, 2]);
});

it('runs a one-time handler once', () => {
  let runs = 0;
  const handler = Handler.create(null, () => runs++, [], true);
  handler.run();
  handler.runWith(3);
  expect(runs).toBe(1);
});
