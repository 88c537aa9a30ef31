import { expect, it, onTestFinished } from 'vitest';
import { startWorld } from '../..';
import { rowsOf } from '../../sheets';

it('can judge whatever a buyer must have reached', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const kinds = new Set(rowsOf('shopItem').flatMap(({ limitReq = [] }) => limitReq.map(({ type = 0 }) => type)));
  expect([...kinds].filter((kind) => !world.remotes.find('requirements', kind))).toEqual([]);
});
