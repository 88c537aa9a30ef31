import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { THOUSAND_BOX, ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { DAY } from '@/utils/spans';
import { openSummon } from '../../../../../test/pools';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { ThousandLotteryService } from './ThousandLotteryService';

const { itemData, promptData } = GameData;
const box = () => itemData.getItemListFromPacks([2], THOUSAND_BOX)[0];

it('warns of a box within its last three days, and mails its latest result when it has expired', async () => {
  const game = await openSummon(ThousandLotteryService);
  const prompt = () => promptData.getListByType(1).find(({ id }) => id === 1008);
  Facade.getService(ThousandLotteryService).thousandLottery(box());
  await game.settle();
  const { currList } = ThousandLottery.of(box());
  game.world.advance(3.9 * DAY);
  await game.logInAnew();
  expect(prompt()).toBeUndefined();
  game.world.advance(0.6 * DAY);
  await game.logInAnew();
  runCallback(prompt()!.callBack);
  expect([game.shown('AlertView.alert').at(-1)?.[0].content, prompt()]).toEqual([
    expect.stringContaining('3天'),
    undefined,
  ]);
  game.world.advance(2.6 * DAY);
  await game.settle();
  // Others have written, too.
  const letter = lettersOf(game.player).find(({ title }) => title === '千機寶匣已過期');
  expect([box(), letter?.attachment]).toMatchObject([undefined, currList]);
});
