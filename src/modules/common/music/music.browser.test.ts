import { expect, it, vi } from 'vitest';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { FairySoundCmd } from '../commands';

const SECONDS = 2;
const [OWN, READY] = [34020001, 34020002];

it('counts a piece that was heard to its end, unless the knob was held', async () => {
  const channel = { duration: SECONDS, position: 0, isStopped: false, stop() {}, pause() {}, resume() {} };
  const started = vi.spyOn(SoundUtil, 'playMusic').mockReturnValue(channel);
  const game = await play('player');
  await game.open(FairySoundCmd);
  const heard = () => GameData.profile.simpleData.fairySoundListenedCountMap[OWN] ?? 0;
  await game.tap(await game.waitFor(`sound${OWN}`));
  for (const isDragged of [false, true]) {
    await game.tap(await game.waitFor('playBtn'));
    if (isDragged) await game.tap(await game.waitFor('soundSlider'));
    await game.pass(SECONDS * 1000 + 400);
    await game.waitFor('playBtn');
  }
  expect([heard(), started.mock.calls.length > 2]).toEqual([1, true]);
  await game.tap(await game.waitFor(`sound${READY}`));
  await game.waitForText('小鎮晨光 - 已暫停');
  await game.tap(await game.waitFor('activeBtn'));
  await game.tap(await game.waitFor('useBtn'));
  await game.settle();
  expect(GameData.profile.simpleData.fairySound).toEqual({ 2001: READY });
});
