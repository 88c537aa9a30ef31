import { expect, it } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import { GameData } from '@/model/meta/GameData';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { DateUtil } from '@/utils/DateUtil';
import { type Game, type PlayOptions, play } from '../../../../test/play';
import { FavorInfoCmd } from '../commands';
import { FavorUpgradeView } from './award/FavorUpgradeView';
import { FavorGiftView } from './gift/FavorGiftView';
import { FavorSendGiftView } from './gift/FavorSendGiftView';
import { FavorInteractCompareView } from './talk/FavorInteractCompareView';

const [SHORT, WAITING, SCALES, WATCHMAN] = [12201, 12202, 12205, 12206];
const [CAKE, RING] = [34700001, 34700005];

const npc = (id: number) => GameData.favorData.getFavorNpc(id)!;
const gamesLeft = () => GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue();

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

async function visit(id: number, options?: PlayOptions) {
  const game = await play('player', options);
  await game.open(FavorInfoCmd, new FavorInfoContext(npc(id)));
  return game;
}

it('leads from the main view to a gift, to the level that it brings, and back to the cards', async () => {
  const game = await play('player', { whole: true });
  await tap(game, 'feature12001', `friend${SHORT}`, 'fillBtn', 'affirmBtn');
  const credit = GameData.creditData.getCreditNum();
  expect([npc(SHORT).favorLevel, game.all(FavorUpgradeView).length]).toEqual([4, 1]);
  await game.pass(1500);
  await tap(game, '確定', 'awardBtn', '領取');
  expect(npc(SHORT).receiveds).toContain(4);
  expect(credit).toBe(720);
  await game.reconnect();
  expect(game.all(FavorSendGiftView)[0].favorNpc).toBe(npc(SHORT));
});

it('previews what is picked, no further than the top, and lays it back when the partner changes', async () => {
  const game = await visit(SCALES);
  const cell = (id: number) => game.all(FavorGiftView).find(({ dataSource }) => dataSource?.item.templateId === id)!;
  const [view] = game.all(FavorSendGiftView);
  await tap(game, `gift${RING}`, `gift${RING}`, `gift${CAKE}`);
  expect([game.text.includes('75/120'), view.picked.map(({ num }) => num)]).toEqual([true, [2, 1]]);
  await game.tap(cell(CAKE).children.at(-1)!);
  expect(view.picked.map(({ num }) => num)).toEqual([2]);
  cell(RING).dataSource!.num = 29;
  await tap(game, `gift${RING}`, `gift${RING}`);
  expect([game.text.includes('好感度已達到最高級'), game.text.includes('已滿級')]).toEqual([true, true]);
  await game.press('好感等級', '205 2');
  expect([view.picked, game.find('affirmBtn').disabled]).toEqual([[], true]);
});

it('keeps what is picked when the line breaks before he gets it, and not when he has got it', async () => {
  const game = await play('player', { whole: true });
  await tap(game, 'feature12001', `friend${SCALES}`, `gift${CAKE}`);
  const [view] = game.all(FavorSendGiftView);
  const send = async (harm: 'cutBefore' | 'cutAfter') => {
    game.world.faults.aim(harm, 'sendGift');
    await tap(game, 'affirmBtn');
    await game.reconnect();
    await game.rest();
    return view.picked.map(({ num }) => num);
  };
  expect([await send('cutBefore'), await send('cutAfter')]).toEqual([[1], []]);
});

it('lists a gift that comes while its page is open, and none that has left the bag', async () => {
  const game = await visit(SCALES);
  const [view] = game.all(FavorSendGiftView);
  const lists = () => view.giftArray.some(({ item }) => item.templateId === CAKE);
  const { id, num } = GameData.itemData.getItemPack(2).getItemByTemplateId(CAKE)!;
  Facade.getService(FavorService).sendGift(npc(SCALES), [{ id, num }]);
  await game.until(() => !lists());
  await game.rest();
  await game.press('給物品', `${CAKE} 2`);
  await game.until(lists);
  await game.world.step(() => game.player.bag.take([{ id: CAKE, num: 2 }]));
  await game.until(() => !lists());
});

it('frees a refused talk, and plays a talk that brings nothing at once', async () => {
  const game = await visit(SCALES);
  await tap(game, 'talkBtn');
  const option = game.find('dialogueOption');
  game.world.faults.aim('refuse', 'chat');
  await game.tap(option);
  await game.rest();
  expect([option.disabled, npc(SCALES).msgList.length]).toEqual([false, 0]);
  await game.tap(option);
  expect(option.disabled).toBe(true);
  await game.pass(9000);
  const { length } = npc(SCALES).msgList;
  expect([length > 0, option.disabled, npc(SCALES).favorNum]).toEqual([true, false, 10]);
  await game.tap(option);
  await game.pass(9000);
  expect([npc(SCALES).msgList.length > length, option.disabled, npc(SCALES).favorNum]).toEqual([true, false, 10]);
});

it('goes on with a talk whose answer is lost, and with the next, which the server counts no more', async () => {
  const game = await visit(SCALES);
  await tap(game, 'talkBtn');
  const option = game.find('dialogueOption');
  game.world.faults.aim('loseAnswer', 'chat');
  for (let length = 0, i = 0; i < 2; i++) {
    await game.tap(option);
    await game.pass(12_000);
    expect([npc(SCALES).msgList.length > length, option.disabled]).toEqual([true, false]);
    ({ length } = npc(SCALES).msgList);
  }
});

it('plays a talk once when its answer comes late', async () => {
  const game = await visit(SCALES);
  await tap(game, 'talkBtn');
  game.world.faults.aim('loseAnswer', 'chat');
  await game.tap(game.find('dialogueOption'));
  await game.pass(4000);
  const { favorLevel, receiveds, msgList } = npc(SCALES);
  const { length } = msgList;
  game.player.push(4901, { templateId: SCALES, favorLevel, favorNum: 10, lastChatTime: DateUtil.now(), receiveds });
  await game.pass(9000);
  expect([length > 0, msgList.length, npc(SCALES).favorNum]).toEqual([true, length, 10]);
  expect(game.find('dialogueOption').disabled).toBe(false);
});

it('offers no award again that was taken as the line broke', async () => {
  const game = await visit(WAITING, { whole: true });
  await tap(game, 'awardBtn');
  game.world.faults.aim('cutAfter', 'receiveLevelAward');
  await tap(game, '領取');
  await game.reconnect();
  await game.rest();
  expect([npc(WAITING).canReceive(4), game.text.split('\n').includes('領取')]).toEqual([false, false]);
});

it('throws once for a double tap, and tells of a new level when the dice lie', async () => {
  const game = await visit(WAITING);
  await game.press('好感等級', '202 3');
  await game.press('下一次擲骰獲勝');
  npc(WAITING).favorNum = 110;
  await tap(game, 'talkBtn', 'interactOption');
  const left = gamesLeft();
  const button = game.find('selectBigBtn');
  await game.tap(button);
  await game.tap(button);
  expect([gamesLeft(), npc(WAITING).favorLevel, game.all(FavorUpgradeView).length]).toEqual([left - 1, 4, 0]);
  await game.pass(3000);
  expect([game.text.includes('你贏了'), game.all(FavorUpgradeView).length]).toEqual([true, 1]);
  expect(game.all(FavorInteractCompareView)[0].isThrowing).toBe(false);
});

it('asks the same question until it is answered, also when the line breaks meanwhile', async () => {
  const game = await visit(WATCHMAN, { whole: true });
  await tap(game, 'talkBtn', 'interactOption');
  const { desc } = npc(WATCHMAN).question!;
  await tap(game, 'closeBtn', 'interactOption');
  await game.reconnect();
  expect(npc(WATCHMAN).question?.desc).toBe(desc);
  const left = gamesLeft();
  game.world.faults.aim('cutAfter', 'answer');
  await game.tap(game.find('answerList').cells[0]);
  await game.reconnect();
  expect([gamesLeft(), npc(WATCHMAN).question?.rightAnswer]).toEqual([left - 1, undefined]);
  await game.tap(game.find('answerList').cells[0]);
  await game.rest();
  expect([gamesLeft(), !!npc(WATCHMAN).question?.rightAnswer]).toEqual([left - 2, true]);
});
