import { expect, it } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { beforeLogin } from '../../../../test/smallGames';
import { NotWhiteCmd } from '../commands';
import { NotWhiteView } from './notwhite/NotWhiteView';
import { NotWhiteViewBlockItem } from './notwhite/NotWhiteViewBlockItem';
import { RemoveFloorView } from './removefloor/RemoveFloorView';
import { RemoveFloorViewMediator } from './removefloor/RemoveFloorViewMediator';

it('logs the player in below his game when he skips it, and leaves it to him when to stop', async () => {
  const game = await showSample({ ...beforeLogin(4), taps: [(game) => game.waitFor('outBtn')] });
  const [view] = game.all(RemoveFloorView);
  expect([GameData.inited, view.skipBtn.visible]).toEqual([false, true]);
  await game.tap('skipBtn');
  expect([ClientConfig.skipSmallGame, view.skipBtn.visible]).toEqual([true, false]);
  await game.until(() => GameData.inited && game.app.mainView, 'nobody was logged in');
  await game.rest();
  expect(Facade.hasMediator(RemoveFloorViewMediator)).toBe(true);
  view.onClose();
  expect(Facade.hasMediator(RemoveFloorViewMediator)).toBe(false);
  expect(game.world.online.length).toBe(1);
});

function press(game: Game, lineIndex: number, isBlack: boolean) {
  const isMeant = ({ block }: NotWhiteViewBlockItem) => block.lineIndex === lineIndex && block.isBlack === isBlack;
  const item = game.all(NotWhiteViewBlockItem).find(isMeant)!;
  const { x, y } = item.localToGlobal(new Point(item.width / 2, 20));
  pointer.down(x, y);
  pointer.up(x, y);
}

it('counts the black blocks in their turn, and ends with a white one or with one that was missed', async () => {
  const game = await play();
  NotWhiteCmd.start(GameConfig.getSmallGameTemplate(1001)!);
  await game.waitFor('scoreLabel');
  const [view] = game.all(NotWhiteView);
  press(game, 0, false);
  press(game, 1, true);
  expect(view.score).toBe(0);
  press(game, 0, true);
  press(game, 2, true);
  press(game, 2, false);
  expect(view.score).toBe(1);
  press(game, 1, true);
  press(game, 2, false);
  expect(view.score).toBe(2);
  await game.waitFor('replayBtn');
  expect(game.text).toContain('1、player：2分');

  await game.tap('replayBtn');
  expect(view.score).toBe(0);
  press(game, 0, true);
  await game.until(() => view.endBox.visible, 'a missed row ended nothing');
  expect(game.text).toContain('得分：1');
});
