/*
 * Follows the packs after the first payment from request to offer, expiry, purchase and end. Most
 * tests drive AfterRechargeService alone: wait() moves a clock held by the test, and game.answer()
 * plays the server. The last one runs against the game world with real payments. Results are read
 * from GameData, from the calls sent and from the notices given.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { DateUtil } from '@/utils/DateUtil';
import { DAY, MINUTE } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { sheetsAsJson } from '../../../../../world/sheets';
import { AfterRechargeService } from './AfterRechargeService';

const service = () => Facade.getService(AfterRechargeService);

type Played = Awaited<ReturnType<typeof playGame>>;

/** Pays with tokens. */
function buy(game: Played, shopItem: number) {
  game.player.bag.give([{ id: 38000002, num: 100 }]);
  Facade.getService(PaymentService).useToken(shopItem, 1, 0, false);
  return game.settle();
}

/**
 * Keeps the awards of each popup, so the length tells how many popups there were.
 */
const popupsOf = (game: Played) => game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList);

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
// Gives DateUtil.now its own clock back, which start() replaces.
afterEach(() => void vi.restoreAllMocks());

describe('the packs after the first payment', () => {
  // Noon, so that a wait of minutes stays within the day and a wait of one DAY crosses a single
  // midnight. The tests share this value, and it runs on from one to the next.
  let now = DateUtil.getDailyZero(1_800_000_000_000) + DAY / 2;

  function wait(ms: number) {
    // The time must move before tick(), because the timers that tick() runs compare against it.
    now += ms;
    DateUtil.tick();
  }

  function start() {
    GameConfig.load(JSON.parse(sheetsAsJson()));
    const game = testGame(AfterRechargeService);
    vi.spyOn(DateUtil, 'now').mockImplementation(() => now);
    DateUtil.tick();
    return game;
  }

  it('come one at a time, each for its time, also after a restart and on later days', () => {
    const game = start();
    const { giftData, profile, featureData } = GameData;
    profile.features = [10002];
    // splice(0) empties the log, so each look shows just the calls made since the last one.
    const asked = () => game.calls.splice(0).map(([, method, id]) => `${method} ${id}`);
    game.play();
    expect(asked()).toEqual([]);

    // Key 1 is the payment that the service looks for; until it is set, no pack is asked for.
    profile.firstRechargeTimes = { 1: now };
    service().triggerAfterRechargeGift();
    expect(asked()).toEqual(['triggerAfterRechargeGift 1']);
    game.answer(31101, 1);
    expect([giftData.afterRechargeGift?.templateId, featureData.isFeatureOpen(FeatureId.AFTER_RECHARGE)]).toEqual([
      1,
      true,
    ]);

    // The game starts anew while the first pack is still on offer.
    wait(MINUTE);
    // Only the offer is lost. The profile still holds the time at which pack 1 began, and play()
    // takes the pack up from there, so its start lies a minute back and its time does not begin
    // again.
    Object.assign(giftData, { afterRechargeGift: null });
    game.play();
    expect(asked()).toEqual([]);
    expect(giftData.afterRechargeGift).toMatchObject({ templateId: 1, triggerTime: now - MINUTE });
    wait(MINUTE);
    wait(1000);
    // Pack 1 still ran after one minute and is over after two minutes and a second, so the timer
    // asks for pack 2.
    expect(asked()).toEqual(['triggerAfterRechargeGift 2']);

    game.answer(31101, 2);
    // The purchase of pack 1 is told when pack 2 is already on offer. It marks pack 1 as bought,
    // but must not end the running offer or ask for another.
    game.answer(31102, 1);
    expect([asked(), giftData.afterRechargeGift?.templateId]).toEqual([[], 2]);
    game.answer(31102, 2);
    // A bought pack keeps an entry of 0, since a missing entry means that the pack may still be
    // asked for.
    expect(profile.triggerAfterRechargeTime).toMatchObject({ 1: 0, 2: 0 });
    expect([giftData.afterRechargeGift, featureData.isFeatureOpen(FeatureId.AFTER_RECHARGE)]).toEqual([null, false]);
    expect(game.notices.map(([name]) => name)).toContain('AFTER_RECHARGE_GIFT_CLOSE');

    wait(DAY);
    expect(asked()).toEqual([]);
    // Nothing new is due one day after the payment; pack 3 comes on the second day, through the
    // daily check.
    wait(DAY);
    expect(asked()).toEqual(['triggerAfterRechargeGift 3']);
  });

  it('leave when their time is over, also when the next one can’t be had', () => {
    const game = start();
    const { giftData, profile } = GameData;
    profile.firstRechargeTimes = { 1: now };
    game.play();
    game.answer(31101, 1);
    wait(GameConfig.getAfterRechargeGiftTemplate(1)!.duration);
    // A pack whose time is over stays in place while the next one is asked for. Here the refusal
    // is what clears it.
    expect(giftData.afterRechargeGift?.isExpired()).toBe(true);
    Facade.notify('REQUEST_REFUSED', { object: 'giftRO', method: 'triggerAfterRechargeGift', text: '' });
    expect(giftData.afterRechargeGift).toBeNull();
  });

  it('speak up once, after their pause, and leave no check behind when the player goes', () => {
    const game = start();
    const { profile, featureData } = GameData;
    const entry = featureData.getFeature(FeatureId.AFTER_RECHARGE);
    // The mark for a shown bubble is stored under the player's id, so this test uses an id of its
    // own.
    Object.assign(profile, { id: 77, firstRechargeTimes: { 1: now } });
    game.play();
    game.answer(31101, 1);
    // The pause of this pack ends between 9 and 10 seconds: no flag after 9000 ms, but one after
    // 10000 ms.
    wait(9000);
    expect(entry.hasFlag(32)).toBe(false);
    wait(1000);
    // Taking the flag off here lets the check below notice a second bubble, which pack 2 must not
    // bring.
    expect([entry.removeFlag(32), entry.bubbleInfo?.id]).toEqual([true, 1]);
    game.answer(31101, 2);
    wait(MINUTE);
    expect(entry.hasFlag(32)).toBe(false);

    service().onUninitialize();
    // Drops the earlier notices, so that whatever is found after the wait comes from a timer left
    // running.
    game.notices.length = 0;
    wait(MINUTE);
    expect(game.notices).toEqual([]);
  });

  it('are sold once and only while on offer, and a purchase brings the next one without a refusal', async () => {
    const game = await playGame('player', AfterRechargeService, ItemService);
    const offered = () => GameData.giftData.afterRechargeGift?.templateId;
    await buy(game, 1002);
    await game.settle();
    expect(offered()).toBe(1);
    await buy(game, 8001);
    await game.settle();
    expect([offered(), popupsOf(game).length, game.shown('TipsView.showAlert').at(-1)]).toEqual([
      ...[2, 1],
      ['儲值成功：回禮：夥伴'],
    ]);
    await game.logInAnew();
    expect(offered()).toBe(2);
    // 8001 has been bought and 8003 has not been offered yet; both get the same refusal.
    for (const notOnOffer of [8001, 8003]) await buy(game, notOnOffer);
    // The first two alerts belong to the purchases that went through.
    expect(game.shown('TipsView.showAlert').flat().slice(2)).toEqual(['禮包已購買或已過期', '禮包已購買或已過期']);
  });
});
