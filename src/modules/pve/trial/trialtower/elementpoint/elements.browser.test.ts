import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../../test/play';
import { ElementPointView } from './ElementPointView';

let game: Game;
const tap = (...names: string[]) => game.tapInTurn(...names);
const shows = (text: string) => game.waitForText(text);

it('beats the last guards of a tier, opens its box, and is dealt the next five', async () => {
  game = await play('player', { whole: true });
  await game.press('五靈法陣', '1 3');
  await game.reconnect();
  await tap('試煉', '試煉之地');
  for (const id of [7104, 7105]) {
    await tap(`guard${id}`, '開始戰鬥', '繼續挑戰');
    await shows('恭喜你戰勝');
    await game.rest(3000);
    await tap('確定');
    await game.until(() => !GameData.fightData.fight && game.all(ElementPointView).length, 'the array never came back');
    await game.rest(1000);
  }
  await tap('開啟寶箱');
  await shows('塔玉');
  await game.rest(2000);
  await game.tapAt(360, 1200);
  await shows('第2層');
  await game.rest(1000);
  expect(game.shows('guard7201')).toBe(true);
});
