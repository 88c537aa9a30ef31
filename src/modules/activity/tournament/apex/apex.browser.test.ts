import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { FightView } from '@/modules/fight/core/FightView';
import { type Game, play } from '../../../../../test/play';

const NOON = Date.UTC(2027, 0, 6, 4);
const DAY = 86_400_000;
const { apexData: data } = GameData;

let game: Game;
const tap = async (...names: string[]) => {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
};
const shows = (text: string) => game.until(() => game.text.includes(text), `${text} never showed`);

it('leads from the main view to a team that takes part, and to its first partner', async () => {
  game = await play('player', { whole: true, now: NOON });
  await tap('更多', '三才縱橫', '組建隊伍', '創建隊伍');
  game.find('inputText').text = '霽';
  await tap('創建');
  await shows('隊伍名稱不少於2個字');
  game.find('inputText').text = '霽月';
  await tap('創建');
  await shows('霽月（隊伍編號');
  await game.press('三才隊伍滿員');
  await tap('closeBtn', '報名');
  await shows('已報名，靜候初賽');
  game.world.advance(2 * DAY);
  await shows('初賽已開啟，快領取初始資源吧！');
  await game.rest();
  await tap('領取', '招募', 'partner212', 'pathBtn', '確定');
  await game.until(() => data.recruitedList.length === 1, 'he never came');
});

it('fights for the team on a fight day alone, and keeps the awards for the next', async () => {
  game = await play('player', { whole: true, now: NOON });
  await game.press('賽事階段', '1014 4');
  await tap('更多', '三才縱橫', '匹配對手');
  await shows('秒後開始比賽');
  await tap('countBox', '開始戰鬥');
  await game.tap(FightView.instance!.quickEndBtn!);
  await game.rest(3000);
  await tap('確定');
  const { score } = data.myInfo;
  expect(score).not.toBe(230);
  await shows(`積分：${score}`);
  expect(data.dayRecordList.length).toBe(4);
  game.world.advance(DAY);
  await shows('培養夥伴');
  await tap('獎勵');
  expect(game.text.split('領取').length).toBeGreaterThan(3);
});
