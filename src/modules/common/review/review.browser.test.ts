import { beforeEach, expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { type Game, play } from '../../../../test/play';
import { QuestsBranchItemView } from '../surface/QuestsBranchItemView';
import { QuestsSeeInfoListItem } from './QuestsSeeInfoListItem';
import { QuestsSeeInfoView } from './QuestsSeeInfoView';

const RAINCOAT = 20000020;
const [ENTRY_CHANGED, BETTER_GEAR] = [3609, 3] as const;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.pass(2000);
});

const review = () => game.all(QuestsSeeInfoView)[0];
/** A player of long standing has 趁手的傢伙 behind him. Its award waits, and the review would open there. */
const setBetterGear = async (status: number) => {
  game.player.push(ENTRY_CHANGED, { templateId: BETTER_GEAR, status });
  await game.pass(1000);
};
const listed = () =>
  game
    .all(QuestsSeeInfoListItem)
    .sort((a, b) => a.y - b.y)
    .map(({ nameLabel, sceneLabel, button }) => [nameLabel.text, sceneLabel.text, button.visible && button.label]);

it('opens where the story stands, keeps locked chapters shut, and sets out for an entry', async () => {
  await setBetterGear(QuestsSeeInfo.STATUS_RECEIVED);
  await game.tap('劇情回顧');
  await game.waitFor('chapter4');
  await game.tap('chapter5');
  expect(listed()).toEqual([
    ['半件蓑衣', '蘆花灘', '開始'],
    ['給燈添油', '霧燈渡口', false],
  ]);
  await game.tap('開始');
  expect([review(), GameData.questsData.lastQuests?.templateId]).toEqual([undefined, RAINCOAT]);
  await game.until(() => GameData.questsData.dialogue, 'nobody told of it');
});

it('shows a concealed line once it is done, and pays for it once, also across a broken line', async () => {
  await setBetterGear(QuestsSeeInfo.STATUS_DOING);
  await game.tap('劇情回顧');
  await game.tap(await game.waitFor('chapter3'));
  expect(listed()).toEqual([]);
  await game.tap('backBtn');

  await setBetterGear(QuestsSeeInfo.STATUS_COMPASSABLE);
  await game.tap(game.all(QuestsBranchItemView).find((line) => line.questParent?.getQuestsName() === '趁手的傢伙')!);
  await game.rest();
  expect(listed()).toEqual([['趁手的傢伙', '', '領取獎勵']]);

  const jade = game.player.bag.count(JADE);
  game.world.faults.aim('loseAnswer', 'receiveSeeInfoAward');
  await game.tap('領取獎勵');
  await game.tap('領取獎勵');
  await game.reconnect();
  expect([listed(), game.player.bag.count(JADE) - jade]).toEqual([[['趁手的傢伙', '', false]], 50]);
});

it('marks the scroll button behind which an award lies', async () => {
  await game.press('完成支線', '1');
  await game.tap('劇情回顧');
  await game.waitFor('chapter2');
  const { leftBtn, rightBtn, currentChapter } = review();
  const state = () =>
    [leftBtn, rightBtn].map((one) => [one.disabled, one.children.some((dot) => dot.name === 'redDot' && dot.visible)]);
  expect([currentChapter?.id, ...state()]).toEqual([2, [true, false], [false, false]]);
  await game.tap(rightBtn);
  await game.rest();
  expect(state()).toEqual([
    [false, true],
    [true, false],
  ]);
});
