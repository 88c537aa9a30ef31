import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { GuContext } from '@/model/meta/gu/GuContext';
import { GuCmd } from '@/modules/major/commands';
import { play } from '../../../../../test/play';
import { soon } from '../../../../../test/sluice';
import { GuMuSoulView } from './GuMuSoulView';

it('trains by itself until all is full, and stops when the copper ends', async () => {
  const game = await play('player', { whole: true });
  const { guMu } = GameData.guData;
  GuCmd.start(new GuContext(10021705));
  await game.tap(await game.waitFor('autoBtn'));
  const [view] = game.all(GuMuSoulView);
  expect(view.isAuto).toBe(true);
  await game.world.step(() => game.player.bag.take([{ id: 10100011, num: game.player.bag.count(10100011) }]));
  await soon(game, () => !view.isAuto);
  expect(guMu.isFullGuMuSoul).toBe(false);

  await game.world.step(() => game.player.bag.give([{ id: 10100011, num: 1_000_000 }], true));
  // It shows where copper comes from.
  await game.pass(1000);
  await game.tap('closeBtn');
  await game.tap('autoBtn');
  await soon(game, () => guMu.isFullGuMuSoul && !view.isAuto);
  await game.tap('upgradeBtn');
  await soon(game, () => game.text.includes('化靈突破') || guMu.guMuSoulStage === 1);
  expect(guMu.guMuSoulStage).toBe(1);
});
