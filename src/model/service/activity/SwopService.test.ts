/*
 * Plays both swop events, for merged servers and for a new server, against a simulated world with
 * a player and a second client. The cases run the same steps for either event, since codes, tabs
 * and methods come from the rules of its swop. Each case starts a game, acts through the service
 * or the world, waits until things have settled, and then compares bags, dots and alerts.
 */
import { describe, expect, it } from 'vitest';
import { DAILY_POINTS, JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { Button } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ChatService } from '@/model/service/common/social/ChatService';
import { DAY } from '@/utils/spans';
import { NOON } from '../../../../world';
import { playGame } from '../../../../world/playGame';
import { ActivityService } from './ActivityService';
import { BoxService } from './draw/BoxService';
import { MergeSwopService } from './merge/MergeSwopService';
import { OpenSwopService } from './open/OpenSwopService';

const { profile, featureData, itemData, chatData } = GameData;

describe.each([
  ['merged servers', profile.activityData.mergeSwop, MergeSwopService],
  ['a new server', profile.activityData.openSwop, OpenSwopService],
])('the blessings of %s', (_, swop, Swops) => {
  const { rules } = swop;

  async function start() {
    const services = [ActivityService, ItemService, ChatService, BoxService, MergeSwopService, OpenSwopService];
    const game = await playGame('player', ...services);
    const { blessings } = swop;
    const has = (id: number) => itemData.getItemNum(id);
    // The cases rely on a player who has none of one blessing and at least two of another; without
    // them these would be undefined.
    const lacked = blessings.find((id) => !has(id))!;
    const spare = blessings.find((id) => has(id) > 1)!;
    // An answer can set off another call, as setNotSwapped does when it asks for the market again,
    // so one round of settling may not be enough.
    const after = async (change: () => unknown) => {
      game.world.step(change);
      await game.settle();
      await game.settle();
    };
    const give = (id: number, num: number) => after(() => game.player.bag.give([{ id, num }]));
    // In this order: the dot of the prayers, the dot of the awards, and the awards tab's own
    // count.
    const dots = () => {
      const [wish, award] = [rules.wishTab, rules.awardTab].map((id) => featureData.getFeature(id));
      return [wish.displayTipNum, award.displayTipNum, award.selfTipNum];
    };
    const tips = () => game.shown('TipsView.showAlert').flat();
    return { ...game, service: Facade.getService(Swops), has, lacked, spare, after, give, dots, tips };
  }

  it('come by prayers, as the points of the day allow, and open its box once', async () => {
    const game = await start();
    const held = () => swop.blessings.reduce((sum, id) => sum + game.has(id), 0);
    const before = held();
    // The first prayer needs no points. The awards show 1 because their page has not been seen
    // today, and in that state countTip leaves the own count alone.
    expect([swop.wish?.need, game.dots()]).toEqual([0, [1, 1, 0]]);
    // Two prayers in one step count as one, because rpcOnce holds back the second while the first
    // is unanswered.
    await game.after(() => [game.service.wish(), game.service.wish()]);
    expect([held() - before, swop.wishes, game.dots()[0]]).toEqual([1, 1, +swop.isBoxDue]);
    await game.give(DAILY_POINTS, 40 - game.has(DAILY_POINTS));
    expect(game.dots()[0]).toBe(1);
    // With 40 points two of these three prayers succeed, which makes 3 with the free one; the last
    // is refused with the alert.
    for (let i = 0; i < 3; i++) await game.after(() => game.service.wish());
    expect([held() - before, game.tips()]).toEqual([3, ['每日活躍不足']]);

    // The box takes one of each of the five blessings, so the lacking one is filled up before the
    // counts are noted.
    if (!game.has(game.lacked)) await game.give(game.lacked, 1);
    const [aura, all] = [game.has(rules.aura), held()];
    await game.after(() => game.service.openBox());
    expect([all - held(), swop.isBoxOpened, game.has(rules.aura) > aura]).toEqual([5, true, true]);
    // A full set again doesn't make the box due, as it was opened today.
    for (const id of swop.blessings) await game.give(id, 1);
    expect(swop.isBoxDue).toBe(false);
    // The next day takes away the blessings that are left, along with the count of prayers and the
    // opened box.
    await game.after(() => game.world.advance(DAY));
    expect([held(), swop.wishes, swop.isBoxOpened]).toEqual([0, 0, false]);
  });

  it('bring awards for aura, and for jade where that is short, each so many times', async () => {
    const game = await start();
    // Once the page counts as seen, the hub's dot goes out and the tab's own count tells of awards
    // that are due.
    GameData.setLocalTipTime(game.service.swop.rules.seen);
    game.service.checkTip();
    await game.settle();
    expect(game.dots().slice(1)).toEqual([0, 1]);
    const dear = swop.awards[0];
    const [aura, jade, cost] = [game.has(rules.aura), game.has(JADE), dear.consumeItem!];
    // One round more than the award allows, so that the last one is refused.
    for (let i = 0; i <= dear.count; i++) await game.after(() => game.service.receive(dear.id));
    // Jade pays only for what the aura doesn't cover: 3 awards at 20 aura with 50 in the bag would
    // leave 10 to be paid at the price of one aura each.
    const missing = dear.count * cost.num - aura;
    expect([game.has(rules.aura), jade - game.has(JADE), swop.countTaken(dear)]).toEqual([
      0,
      missing * cost.getTemplate().price!.num,
      dear.count,
    ]);
    expect([game.dots()[2], game.tips()]).toEqual([0, ['兌換次數已用完']]);
    await game.press('activity', '結束活動 (編號)', `${rules.activityId}`);
    expect([swop.taken, swop.blessings.map(game.has)]).toEqual([{}, [0, 0, 0, 0, 0]]);
  });

  it('change hands when somebody answers from the chat or the market, also while the asker is away', async () => {
    const game = await start();
    const { lacked, spare } = game;
    // An answer that nobody has asked for stores the time but must not claim that a request was
    // sent.
    game.answer(rules.codes.helpTime, 0);
    expect(game.tips()).toEqual([]);
    const mate = await game.world.client('mate');
    const other = game.world.player('mate', '1');
    const asking = () => swop.helps.find(({ profileId }) => profileId === profile.id);
    // With two of them the mate can spare one.
    await game.after(() => other.bag.give([{ id: lacked, num: 2 }]));

    // Both calls share the subject null, so only the first goes out, to channel 3. The one after
    // it is stopped by the pause, of which the full two minutes are left.
    await game.after(() => [game.service.askHelp(spare, lacked, 3), game.service.askHelp(spare, lacked, 1)]);
    await game.after(() => game.service.askHelp(spare, lacked, 1));
    expect(game.tips()).toEqual(['發送成功！', '02:00後再發起請求！']);
    const message = Object.values(chatData.chatMsgMap).find(({ content }) => content.includes('五靈賜福'))!;
    const helpId = asking()!.helpId;
    // Asking takes nothing from the bag; the blessing leaves only when somebody answers.
    expect([message.channel, game.has(spare)]).toEqual([3, 3]);
    game.service.giveHelp(asking()!);
    game.service.answerMessage(profile.id, helpId, message.id, NOON);
    expect(game.tips().slice(2)).toEqual(['不能回應自己的請求！', '無法幫助自己發送的求助']);

    const others = () => [lacked, spare].map((id) => other.bag.count(id));
    const [some, many] = others();
    // Calls the server as the mate, with the arguments that answerMessage would send.
    const answer = () => mate.call(rules.remote, rules.methods.giveHelp, profile.id, helpId, 3, message.id);
    // The second call starts after the first has ended, so it finds the request over and swaps
    // nothing.
    const [first, second] = [await answer(), await answer()];
    await game.settle();
    expect([first, second].map((said) => said.some(([code]) => code === rules.codes.swapped))).toEqual([true, false]);
    expect(second.map(([code]) => code)).toContain(rules.codes.helpOver);
    // The player goes from 0 and 3 to 1 and 2, and the mate's counts move by one the other way.
    expect([[lacked, spare].map(game.has), others()]).toEqual([
      [1, 2],
      [some - 1, many + 1],
    ]);
    expect([asking(), game.tips().at(-1)]).toEqual([undefined, '交換成功！']);
    expect(chatData.chatMsgMap[message.id].content).toContain('相助');
  });

  it('stay where they are when the asker has none to spare, or the request is over', async () => {
    const game = await start();
    const help = swop.helps.find(({ useId }) => useId !== game.spare)!;
    // Three are enough to pass canSpare twice, so the second refusal comes from the server and not
    // from the check in giveHelp.
    await game.after(() => game.player.bag.give([{ id: help.needId, num: 3 }]));
    await game.after(() => game.service.giveHelp(help));
    await game.after(() => game.service.giveHelp(help));
    expect(game.tips()).toEqual(['交換成功！', '消息已過期']);

    const mate = await game.world.client('mate');
    const other = game.world.player('mate', '1');
    await game.after(() => other.bag.give([{ id: game.spare, num: 2 }]));
    await mate.call(rules.remote, rules.methods.askHelp, game.spare, help.useId, 1);
    // Leaves the mate a single one, so that the offer can't be kept although the request still
    // stands.
    await game.after(() => other.bag.take([{ id: game.spare, num: other.bag.count(game.spare) - 1 }]));
    // The player must be able to spare what the mate needs, or giveHelp would stop before it asks
    // the server.
    await game.give(help.useId, 2);
    await game.after(() => game.service.getHelps());
    await game.after(() => game.service.giveHelp(swop.helps[0]));
    expect(game.tips().at(-1)).toBe('對方沒有多餘的賜福');
    await game.after(() => game.world.advance(DAY));
    await game.after(() => game.service.getHelps());
    expect(swop.helps.some(({ profileId }) => profileId === other.profile.id)).toBe(false);
    // The server may send null for an empty market; the list must still be an array.
    await game.after(() => game.player.push(rules.codes.helps, null));
    expect(swop.helps).toEqual([]);
  });

  it.each([
    ['somebody has answered', { responder: '阿苔' }, '等待交換'],
    ['the day is over', { overdue: '1' }, '消息已過期'],
    ['the player has none to spare', {}, '沒有多餘的賜福'],
  ])('have a button in the chat that knows when %s', async (_case, params, label) => {
    const game = await start();
    const button = Object.assign(new Button(), { label: '等待交換' });
    // dressButton reads the needed blessing at index 3 and, as sender 7 is not the player, the
    // time at index 5. NOON is today, so only the overdue flag can end the request.
    const link = [rules.link, 7, 1, game.lacked, 9, NOON].join();
    const { dressButton } = game.service as unknown as { dressButton(button: Button, params: object): void };
    // '$responder' stands for a request without an answer; the first case puts a name there, and
    // the label stays as it was.
    dressButton.call(game.service, button, { link, sender: '7', responder: '$responder', ...params });
    expect(button.label).toBe(label);
  });
});
