import { expect, it } from 'vitest';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DAY } from '@/utils/spans';
import { type Game, play } from '../../../../../test/play';
import { YamaDailyAwardCmd } from '../../commands';
import { YamaBossView } from './YamaBossView';
import type { YamaDailyAwardView } from './YamaDailyAwardView';
import { YamaView } from './YamaView';

const { yamaTierData: data, fightData, promptData } = GameData;

let game: Game;
const tree = () => game.all(YamaView)[0];
const lostTier = () => promptData.getListByType(1).find(({ id }) => id === 1013);

async function openTree() {
  game = await play('player', { whole: true });
  await game.tapInTurn('試煉', '跨服', '神樹');
}

it('climbs on after a victory, without another formation, until the player returns', async () => {
  await openTree();
  const view = tree();
  await game.tapInTurn('自動挑戰', '挑戰關卡', '開始戰鬥', '繼續挑戰');
  await game.waitForText('已通關神樹18層');
  expect([data.yamaTier, view.oldYamaTier]).toEqual([18, 17]);
  await game.rest(2000);
  await game.tapInTurn('下一層');
  await game.waitForText('已通關神樹19層');
  await game.rest(2000);
  await game.tapInTurn('返回');
  await game.until(() => !fightData.fight && tree()?.isSeen, 'the tree never came back');
  await game.rest();
  expect([view.oldYamaTier, view.selectBtn.selected]).toEqual([19, false]);
  expect(game.text).toContain('當前關卡：第20層');
});

it('lets the player take a tier that nobody holds, and leads him back to it when he has lost it', async () => {
  await openTree();
  await game.tap(tree().pointMap[18]!.ownerBox);
  await game.rest();
  await game.tapInTurn('成為層主', '確定');
  await game.until(() => data.myYama?.tier === 18, 'the tier never became his own');
  await game.rest();
  expect(game.text).toContain('我的層主狀態：18層');
  await game.tap(tree().pointMap[18]!.ownerBox);
  expect(game.text).toContain('您已經是當前層層主');
  await game.tapInTurn('backBtn');
  await game.press('奪走層主');
  runCallback(lostTier()?.callBack);
  await game.rest();
  expect(game.text).toContain('失去了18層的層主之位');
  await game.tapInTurn('前往');
  await game.until(() => tree()?.isSeen, 'the tree never came');
  await game.rest();
  expect([data.myYama, lostTier()]).toEqual([null, undefined]);
});

it('gives way to the boss, whose awards go by the best fight', async () => {
  await openTree();
  await game.press('神樹階段', '3');
  await game.until(() => game.all(YamaBossView).length && !tree(), 'the boss never came');
  await game.rest();
  await game.tapInTurn('挑戰首領', '開始戰鬥', '繼續挑戰');
  await game.waitForText('本次您對蝕根老魅造成傷害');
  await game.rest(2000);
  await game.tapInTurn('確定');
  await game.until(() => !fightData.fight && game.all(YamaBossView)[0]?.isSeen, 'the boss never came back');
  await game.rest();
  expect(game.text).not.toContain('暫無排名');
  await game.tapInTurn('獎勵', '傷害獎勵', '領取');
  await game.until(() => data.yamaBossReceiveId.length, 'the award never came');
  expect(data.yamaBossReceiveId).toEqual([1]);
  // Nobody has fought the second boss yet.
  await game.press('神樹階段', '5');
  await game.waitForText('暫無排名');
  expect(data.yamaBossReceiveId).toEqual([]);
});

it('promises an award for tomorrow until the last day of climbing', async () => {
  game = await play();
  const isPromised = async () => {
    game.world.advance(DAY);
    const view = await game.open<unknown, YamaDailyAwardView>(YamaDailyAwardCmd);
    await game.tap(view.yesBtn);
    await game.open(YamaDailyAwardCmd);
    return game.text.includes('明日可領');
  };
  // The world begins on the third day of the tree.
  expect([await isPromised(), await isPromised()]).toEqual([true, false]);
});
