import { expect, it } from 'vitest';
import { clock, pointer } from '@/engine';
import { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import { GameData } from '@/model/meta/GameData';
import { holdAnswers } from '../../../../../test/holdAnswers';
import { middleOf, play } from '../../../../../test/play';
import { FavorInfoCmd } from '../../commands';
import { FavorSendGiftView } from './FavorSendGiftView';

const [PARTNER, CAKE, RING] = [12205, 34700001, 34700005];

it('keeps what the player adds while a gift is on its way', async () => {
  const game = await play('player');
  await game.open(FavorInfoCmd, new FavorInfoContext(GameData.favorData.getFavorNpc(PARTNER)!));
  const [view] = game.all(FavorSendGiftView);
  const picked = () => view.picked.map(({ item, num }) => [item.templateId, num]);
  const before = view.favorNpc.favorNum;
  await game.tap(`gift${CAKE}`);
  const answer = holdAnswers();
  for (const name of ['affirmBtn', `gift${RING}`, 'affirmBtn']) await game.tap(name);
  expect(picked()).toHaveLength(2);
  answer();
  await game.rest();
  expect(view.favorNpc.favorNum).toBeGreaterThan(before);
  expect(picked()).toEqual([[RING, 1]]);
});

it('is picked by a short tap also on a phone that takes long for a frame', async () => {
  const game = await play('player');
  await game.open(FavorInfoCmd, new FavorInfoContext(GameData.favorData.getFavorNpc(PARTNER)!));
  const [view] = game.all(FavorSendGiftView);
  const { x, y } = middleOf(game.find(`gift${CAKE}`));
  pointer.down(x, y);
  clock.step(400);
  pointer.up(x, y);
  expect(view.picked.map(({ item }) => item.templateId)).toEqual([CAKE]);
});
