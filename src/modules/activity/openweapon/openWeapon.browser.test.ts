import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { showSample } from '../../../../test/sample';
import { OpenWeaponGiftViewMediator } from './OpenWeaponGiftViewMediator';
import { OpenWeaponViewMediator } from './OpenWeaponViewMediator';

const open = () => [OpenWeaponViewMediator, OpenWeaponGiftViewMediator].map((one) => Facade.hasMediator(one));

it('leads from the main view to its screens, which close when the player has read that the hunt is over', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature31005', '開鋒禮包'] });
  expect(open()).toEqual([true, true]);
  await game.press('結束活動', '3026');
  await game.waitForText('神兵活動已結束');
  expect(open()).toEqual([true, true]);
  await game.tap('確定');
  await game.rest();
  expect(open()).toEqual([false, false]);
});
