import { expect, it } from 'vitest';
import { RichText } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';
import { XuyuMirageShopView } from './XuyuMirageShopView';
import { XuyuMirageView } from './XuyuMirageView';

const { xuyuMirageData: data, fightData } = GameData;

it('leads on after a victory, and first leaves a box on every fifth grade', async () => {
  const game = await play('player', { whole: true });
  const tap = (...names: string[]) => game.tapInTurn(...names);
  const way = () => game.all(XuyuMirageView)[0];
  const front = () => way().pointMap[1]!;
  async function fight() {
    await game.tap(front().allFightBtn);
    await game.rest();
    await tap('開始戰鬥', '繼續挑戰');
    await game.until(() => game.text.includes('恭喜您戰勝須臾幻境'), 'the fight was never won');
    await game.rest(3000);
    await tap('確定');
    await game.until(() => !fightData.fight && way()?.isSeen, 'the mirage never came back');
    await game.rest(1500);
  }
  await tap('試煉', '須臾幻境');
  await fight();
  expect([data.passId, data.showTarget[0].templateId, front().allFightBtn.visible]).toEqual([4, 5, true]);
  // A merchant waits before the next one.
  await game.until(() => game.all(XuyuMirageShopView).length > 0, 'the merchant never came');
  await game.rest(600);
  await game.tap(game.all(XuyuMirageShopView)[0].closeBtn!);
  await game.rest();
  await tap('確定');
  await game.until(() => !data.getForceEvent(), 'the merchant never left');
  await game.rest();
  await fight();
  expect([data.receivable, front().boxBox.visible, front().allFightBtn.visible]).toEqual([true, true, false]);
  await game.tap(front().boxBox);
  await game.until(() => !data.receivable, 'the box never opened');
  await game.rest(1500);
  expect([data.showTarget[0].templateId, front().boxBox.visible]).toEqual([6, false]);
});

it('shows the heroes to whoever is offered a recovery, and lets him go on without', async () => {
  const game = await play('player', { whole: true });
  await game.press('幻境事件', '2');
  await game.tapInTurn('試煉', '須臾幻境');
  await game.waitForText('查看夥伴');
  await game.rest(3000);
  const [link] = game.all(RichText).flatMap(({ children }) => children);
  await game.tap(link);
  await game.waitForText('夥伴精力');
  await game.rest();
  game.world.faults.aim('cutAfter', 'finishForceEvent');
  await game.tapInTurn('closeBtn', '不必了');
  await game.until(() => !data.getForceEvent(), 'nobody has gone on');
  await game.rest(1000);
  expect(game.text).not.toContain('查看夥伴');
});
