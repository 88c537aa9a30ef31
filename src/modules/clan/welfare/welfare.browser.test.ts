import { beforeEach, expect, it } from 'vitest';
import { AwardBox } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type Game, play, shown, textOf } from '../../../../test/play';
import { ClanWelfareCmd } from '../commands';
import { ClanLotteryTable } from './lottery/ClanLotteryTable';
import { ClanSkillViewItem } from './skill/ClanSkillViewItem';

let game: Game;
beforeEach(async () => {
  game = await play();
  await game.open(ClanWelfareCmd);
});

const lottery = GameData.clanLotteryData;
const cards = () => game.all(ClanLotteryTable)[0].cards;
const faceOf = (pos: number) =>
  shown(cards()[pos - 1])
    .map(textOf)
    .join('');
const nameOf = (award: number) => GameConfig.getClanLotteryTemplate(award)!.awardItem!.getTemplate().name;

async function closeAward() {
  await game.until(() => AwardResultView.isShown(), 'no award came');
  await game.pass(1500);
  await game.tapAt(360, 100);
  await game.pass(600);
}

async function deal() {
  await game.tap('翻牌');
  await game.rest();
  await game.tap(cards()[0]);
  await game.until(() => lottery.isStatus('STATUS_WAIT_TURN'));
}

it('opens a score box only to one who has donated, and slides the donations of others in', async () => {
  await game.press('盟友捐獻', '3');
  expect(game.text).toMatch(/進行了珍寶捐獻，積分\+50/);
  await game.tap(game.all(AwardBox)[0]);
  expect(game.text).toContain('今日尚未捐獻，不可領取');
  await game.tap('donateBtn');
  await closeAward();
  await game.tap(game.all(AwardBox)[0]);
  await closeAward();
  expect([game.all(AwardBox)[0].stop?.state, game.text.includes('已捐獻')]).toEqual(['taken', true]);
});

it('shakes a grand prize before it turns, and keeps it on its card until a shuffle has turned it back', async () => {
  await deal();
  await game.press('下一張牌是大獎');
  await game.tap(cards()[1]);
  await game.pass(900);
  expect([cards()[1].isFaceUp, game.text.includes('恭喜')]).toEqual([false, false]);
  await closeAward();
  const prize = nameOf(lottery.lotteryPosMap[2]);
  expect([faceOf(2).includes(prize), faceOf(3), game.text.includes('恭喜')]).toEqual([true, '消耗10', true]);

  const steps: [string, string][] = [];
  lottery.on('EVENT_STATUS_UPDATE', cards()[0], () => steps.push([lottery.status, faceOf(2)]));
  await game.tap('洗牌');
  await game.until(() => lottery.isStatus('STATUS_WAIT_TURN'));
  const order = ['TURN_END', 'WAIT_START', 'SHOWING', 'CLOSING', 'DEALING', 'WAIT_TURN'];
  expect(steps.map(([status]) => status)).toEqual(order.map((name) => `STATUS_${name}`));
  expect(steps[0][1]).toContain(prize);
  expect(steps[3][1]).toContain(nameOf(lottery.randomAwardList[1]));
  expect(faceOf(2)).toBe('免費');
});

it('reopens with the card drawn that was turning when the player left', async () => {
  await deal();
  await game.press('下一張牌是大獎');
  await game.tap(cards()[4]);
  await game.tap('捐獻');
  await game.tap('翻牌');
  await game.rest();
  expect([lottery.status, lottery.turnList]).toEqual(['STATUS_WAIT_TURN', []]);
  expect(cards().map(({ isFaceUp }) => isFaceUp)).toEqual([false, false, false, false, true, false]);
});

it('colours the skills as they are learnt, adds them up, and names the level that the next needs', async () => {
  await game.press('仙盟等級', '2');
  await game.tap('仙盟技能');
  await game.pass(1000);
  for (let i = 0; i < 2; i++) await game.tap('學 習');
  expect(game.all(ClanSkillViewItem).map(({ iconImg }) => iconImg.gray)).toEqual([
    false,
    false,
    true,
    true,
    true,
    true,
  ]);
  expect(game.text).toMatch(/生命\n300\n攻擊\n40\n物理防禦\n0\n\+25/);
  for (let i = 0; i < 5; i++) await game.tap('學 習');
  expect(game.text).toContain('仙盟3級可繼續學習');
});
