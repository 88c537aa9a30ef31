import { expect, it, vi } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { MazeNextLevelCmd } from '@/modules/pve/commands';
import { play } from '../../../../test/play';

it.each([
  [1, 1, 0, '本層還有未完成事項，是否繼續前往下一層？'],
  [1, 1, 1, '是否繼續前往下一層？'],
  [2, 1, 0, '本層還有未完成事項，是否離開迷宮？'],
  [2, 1, 1, '是否離開迷宮？'],
])('asks at the exit of level %i, where of %i box %i is open: %s', async (level, boxNum, openBoxNum, question) => {
  const game = await play('player');
  const { mazeData } = GameData;
  const none = { roomCount: 0, enteredRoomCount: 0, questsNum: 0, finishNum: 0, monsterNum: 0, defeatedMonsterNum: 0 };
  vi.spyOn(mazeData, 'currentLevelPointTypeNum').mockReturnValue({ ...none, boxNum, openBoxNum });
  Object.assign(mazeData, { templateId: 2001, level });
  await game.open(MazeNextLevelCmd, { yesHandler: () => true });
  expect(game.text.split('\n')).toContain(question);
});
