import { expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { BagCmd } from '@/modules/common/commands';
import { WarriorRecruitView } from '@/modules/major/warrior/recruit/WarriorRecruitView';
import { DAY } from '@/utils/spans';
import type { Game } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { beginner, drawBox, heldBox, openBox, until, wishFor } from '../../../../test/summon';
import { takeCensus } from '../../../../test/tour/leftBehind';
import { WarriorLotteryEnterCmd as open } from '../commands';
import { AwardIconsView } from './result/AwardIconsView';
import { DealtCardsView } from './result/DealtCardsView';
import { slotsFor } from './result/slots';
import { WarriorLotteryResultViewMediator } from './result/WarriorLotteryResultViewMediator';

const [CARDS, TICKET] = [3, 32400002];

const { lotteryData, warriorData, itemData } = GameData;
const result = (game: Game) => game.all(DealtCardsView)[0];
const cardsInBag = ({ player }: Game) =>
  player.bag.items.reduce((sum, item) => sum + (item.packIndex === CARDS ? item.num : 0), 0);

async function tapAll(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(700);
  }
}

function listen(...names: ('WARRIOR_LOTTERY_HIDE' | 'WARRIOR_LOTTERY_SHOW')[]) {
  const heard: string[] = [];
  for (const name of names) Facade.addNotify(name, heard, () => heard.push(name));
  return heard;
}

it('deals ten cards in three columns', () => {
  const table = slotsFor(10).map(({ x, y, delay, ms }) => [Math.round(x), Math.round(y), delay, ms]);
  expect([table[0], table[3], table[6], table[7], table[9]]).toEqual([
    [167, 265, 0, 160],
    [360, 128, 320, 180],
    [360, 954, 720, 120],
    [553, 265, 800, 160],
    [553, 817, 1080, 120],
  ]);
});

it('draws from the main view, presents each good or new hero once, and draws again in place', async () => {
  const game = await showSample({ from: 'scene', switches: [['下次召喚全是好卡', '6']], taps: ['feature5008'] });
  const heard = listen('WARRIOR_LOTTERY_HIDE', 'WARRIOR_LOTTERY_SHOW');
  const [held, owned] = [cardsInBag(game), warriorData.recruitedList.map(({ templateId }) => templateId)];
  GameData.profile.simpleData.showResetWarrior = true;
  await tapAll(game, 'tenBtn', 'quicklyBtn');
  const view = result(game);
  const heroes = view.context.awards.map((award) => award.getTemplate()).filter((card) => card.isWarriorCard());
  const shown = new Set(heroes.filter(({ color, target }) => color >= 5 || !owned.includes(target)));
  expect(await until('lotteryBtn')(game)).toBe(shown.size);
  expect([cardsInBag(game), heroes.every(({ target }) => warriorData.getWarrior(target)!.recruited)]).toEqual([
    held,
    true,
  ]);

  await tapAll(game, 'lotteryBtn');
  await until('lotteryBtn')(game);
  expect([result(game) === view, itemData.getItemNum(TICKET), cardsInBag(game)]).toEqual([true, 30, held]);
  await tapAll(game, 'closeBtn');
  expect(game.text).toContain('綠色夥伴自動分解為神魔令牌');
  expect([heard, lotteryData.isDrawing]).toEqual([['WARRIOR_LOTTERY_HIDE', 'WARRIOR_LOTTERY_SHOW'], false]);
});

it('tells of a rebirth after a draw that brings the fifth orange hero, and then what the green ones have become', async () => {
  const game = await showSample({ from: 'scene', switches: [['下次召喚全是好卡', '6']], taps: ['feature5008'] });
  await tapAll(game, 'tenBtn', 'quicklyBtn');
  await until('lotteryBtn')(game);
  await tapAll(game, 'closeBtn');
  expect(game.text).toContain('得了更強的夥伴，先前的心血不會白費');
  await tapAll(game, 'okBtn');
  expect(game.text).toContain('綠色夥伴自動分解為神魔令牌');
});

it('uses each card once when its result is closed early', async () => {
  const game = await showSample({ switches: [['下次召喚全是好卡', '']], open });
  const held = cardsInBag(game);
  await tapAll(game, 'tenBtn');
  await until('quicklyBtn')(game);
  await game.pass(2000);
  const calls: unknown[] = [];
  game.world.watchers.add(({ method }) => void calls.push(method));
  Facade.removeMediatorByType(WarriorLotteryResultViewMediator);
  await until('tenBtn')(game);
  expect([calls.filter((method) => method === 'useWarriorCard').length, cardsInBag(game)]).toEqual([10, held]);
  expect([lotteryData.isDrawing, lotteryData.opening]).toEqual([false, false]);
});

it('lets a hero join whose result has closed while the line was down', async () => {
  const game = await showSample({ from: 'scene', open });
  const held = cardsInBag(game);
  await game.press('下次召喚全是好卡');
  await game.tap('oneBtn');
  await until('quicklyBtn')(game);
  const [card] = result(game).context.awards;
  let wasConnected = true;
  Facade.addNotify('SOCKET_CLOSE', game, () => {
    wasConnected = Service.isConnected();
    Facade.removeMediatorByType(WarriorLotteryResultViewMediator);
  });
  await game.reconnect();
  expect(wasConnected).toBe(false);
  expect([warriorData.getWarrior(card.getTemplate().target)!.recruited, cardsInBag(game)]).toEqual([true, held]);
});

it('holds the draws at a full week until its awards are taken', async () => {
  const game = await showSample({ switches: [['本週召喚次數', '195']], open, taps: ['tenBtn', until('lotteryBtn')] });
  lotteryData.awardList.length = 0;
  await tapAll(game, 'lotteryBtn', 'yesBtn', 'oneBtn');
  expect([result(game), poolOf(2).weekCount, game.text]).toEqual([
    undefined,
    205,
    expect.stringContaining('有未領取的獎勵'),
  ]);
  for (const need of ['20', '50', '100', '150', '200']) {
    await game.tap(game.find(need).parent);
    await game.pass(1500);
    await game.tapAt(360, 1200);
    await game.pass(700);
  }
  await tapAll(game, 'oneBtn');
  expect(poolOf(2).weekCount).toBe(6);
});

it('leaves nothing behind over fifty draws in a row', async () => {
  // What the games before have left is swept in its own time.
  const earlier = takeCensus().calls;
  const game = await showSample({ open, taps: ['relationTab', 'oneBtn', until('lotteryBtn')] });
  const sprites = (sprite: Sprite): number => sprite.children.reduce((sum, child) => sum + sprites(child), 1);
  const count = async (draws: number) => {
    for (let i = 0; i < draws; i++) {
      await tapAll(game, 'lotteryBtn');
      await until('lotteryBtn')(game);
    }
    // The covered pool rests from the next picture on.
    game.drawn(1);
    await game.pass(6000);
    // The last card may be of any kind, so it isn't counted. Some leave notes that wait for the result to close: now all do.
    result(game).table.children[0].destroy();
    TipsView.showTip('重複獲得');
    TipsView.showItemTip(JADE, '1');
    const { calls, tweens } = takeCensus();
    return [sprites(game.app.popupLayer), [...calls.keys()].filter((call) => !earlier.has(call)).length, tweens];
  };
  const second = await count(1);
  expect(await count(48)).toEqual(second);
  expect(poolOf(3).lotteryCount).toBe(50);
}, 240_000);

it('leads a new player to his first draw and out of it', async () => {
  const game = await showSample({ ...beginner, open });
  const follow = async (step: number) => {
    await game.pass(700);
    expect(GuideView.current()?.id).toBe(step);
    await game.tap(GuideView.lastGuideTarget!);
  };
  await follow(13704);
  while (!game.all(WarriorRecruitView).length) {
    await game.pass(100);
    expect(game.all(AwardIconsView)).toEqual([]);
  }
  expect(await until('confirmBtn')(game)).toBe(1);
  await follow(13705);
  await game.pass(700);
  expect([GuideView.current(), warriorData.recruitedList.length, game.player.profile.simpleData.guide[13701]]).toEqual([
    null,
    2,
    1,
  ]);

  await game.press('新手召喚剩餘', '3');
  game.world.step(() => game.player.bag.give([{ id: 32400001, num: 3 }], true));
  await tapAll(game, 'fastBtn');
  await until('lotteryBtn')(game);
  expect(result(game).table.children.length).toBe(3);
  await tapAll(game, 'closeBtn', 'feature500802', 'feature500801');
  expect([game.shows('feature500801'), game.shows('commonTab')]).toEqual([false, true]);
});

it('closes the first pool under his eyes when its days are over', async () => {
  const game = await showSample({ ...beginner, switches: [['新手召喚剩餘', '20']], open });
  game.world.advance(6 * DAY);
  await game.pass(1500);
  expect(game.shows('feature500801')).toBe(true);
  game.world.advance(DAY);
  await game.pass(1500);
  expect([game.shows('feature500801'), game.shows('commonTab')]).toEqual([false, true]);
});

it('swirls before a wished draw, not before the next, and shows the cards to who leaves meanwhile', async () => {
  const game = await showSample({ open, taps: ['feature500804', 'switchBtn', 'wish23001'] });
  expect(poolOf(4).meetWarriorFormId).toBe(0);
  await tapAll(game, ...wishFor(51040).slice(2));
  await game.tap('oneBtn');
  await game.pass(100);
  expect([poolOf(4).lotteryCount, result(game), game.text]).toEqual([1, undefined, expect.stringMatching(/40\s*次內/)]);
  await until('lotteryBtn')(game);
  await game.tap('lotteryBtn');
  await game.pass(100);
  expect(game.shows('lotteryBtn')).toBe(false);
  await until('lotteryBtn')(game);
  // A single draw, too, can bring the lesson on rebirth.
  await tapAll(game, 'closeBtn', 'okBtn');

  await game.tap('tenBtn');
  await game.tap('feature500802');
  await until('lotteryBtn')(game);
  expect(result(game).context.awards.length).toBe(10);
});

it('opens a box from the bag, keeps two plans and gives the ten of the chosen one', async () => {
  const game = await showSample({ open: BagCmd, taps: [() => Facade.notify('ITEM_OPEN_INFO', heldBox()), 'useBtn'] });
  const [held, owned] = [cardsInBag(game), warriorData.recruitedList.length];
  await tapAll(game, 'lotteryBtn');
  await until('saveBtn')(game);
  await tapAll(game, 'closeBtn', '前往保存', 'save1', 'closeBtn');
  const plan = ThousandLottery.of(heldBox()).getAwards(1);
  await game.press('下次召喚全是好卡');
  await tapAll(game, '重置十連');
  await until('saveBtn')(game);
  await tapAll(game, '重置十連', '前往保存', 'save2', 'closeBtn');
  expect([cardsInBag(game), warriorData.recruitedList.length]).toEqual([held, owned]);

  await tapAll(game, 'closeBtn', 'resultBtn', 'select1', 'yesBtn');
  await until('feature100602')(game);
  const joined = plan.every((award) => warriorData.getWarrior(award.getTemplate().target)!.recruited);
  expect([heldBox(), joined, cardsInBag(game), game.shows('resultBtn')]).toEqual([undefined, true, held, false]);
});

it('lets him choose the last result of a box that is used up, and closes one that expires', async () => {
  const game = await showSample({
    switches: ['寶匣已抽99次'],
    open: drawBox,
    taps: ['closeBtn', '繼續退出', 'lotteryBtn'],
  });
  expect([game.text, game.shows('select0')]).toEqual([expect.stringContaining('使用次數已達上限'), true]);
  await game.press('寶匣一分鐘後到期');
  game.world.advance(60_000);
  await game.pass(1200);
  expect([game.text.includes('千機寶匣已過期'), game.shows('select0'), game.shows('resultBtn')]).toEqual([
    true,
    false,
    false,
  ]);
});

it('deals the cards of a box anew when their answer went down with the line', async () => {
  const game = await showSample({ from: 'scene', open: openBox, taps: ['lotteryBtn', until('saveBtn')] });
  lotteryData.thousandLotteryAlert = false;
  game.world.faults.aim('cutAfter', 'thousandLottery');
  await game.tap('重置十連');
  await game.reconnect();
  await until('saveBtn')(game);
  const draws = ThousandLottery.of(heldBox());
  expect([draws.lotteryNum, result(game).context.awards]).toEqual([2, draws.getAwards(0)]);
});

it('opens the carry sword over the hub on the tab that waits, and leads back to the pool', async () => {
  const game = await showSample({
    switches: [['攜劍進度', '0 10']],
    open,
    taps: ['relationTab', 'feature500803', '領取'],
  });
  expect([itemData.getItemNum(TICKET), game.text]).toEqual([51, expect.stringContaining('已領取')]);
  await tapAll(game, '前往');
  expect([game.shows('progressBar'), game.text]).toEqual([false, expect.stringContaining('一線牽')]);
  await tapAll(game, 'feature500803');
  await game.press('結束活動', '3016');
  expect([game.shows('progressBar'), game.shows('feature500803')]).toEqual([false, false]);
});
