import { expect, it } from 'vitest';
import { openPopup } from '@/view';
import { play } from '../../../../../test/play';
import { FestivalSupplementSendCmd } from '../../commands';
import { FestivalSupplementSendView } from './FestivalSupplementSendView';
import { FestivalSupplementSendViewMediator } from './FestivalSupplementSendViewMediator';

const [PARTNER, CARP] = [201, 220300015];

it('gives a second dish as well, though nothing has come back for the first yet', async () => {
  const game = await play('player');
  const { bag } = game.player;
  bag.give([{ id: CARP, num: 2 - bag.count(CARP) }]);
  await game.open(FestivalSupplementSendCmd, PARTNER);
  game.find('sendBtn').event('click');
  openPopup(FestivalSupplementSendViewMediator, FestivalSupplementSendView, PARTNER);
  game.find('sendBtn').event('click');
  expect(bag.count(CARP)).toBe(2);
  await game.pass(1000);
  expect(bag.count(CARP)).toBe(0);
});
