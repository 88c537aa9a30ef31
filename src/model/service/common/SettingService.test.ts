/*
 * Plays the rename, frame and red dot rules of SettingService against a test world. Each test
 * begins with a bag emptied of looks, acts through the service, and lets the game settle before it
 * reads the profile, the frames or the calls that went out.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/ItemService';
import { playGame } from '../../../../world/playGame';
import { SettingService } from './SettingService';

const CARD = 31800001;

async function begin(account = 'player') {
  const game = await playGame(account, SettingService, ItemService);
  // Only what a test gives lies in the bag.
  const isLook = (id: number) => id > 31900000 && id < 32000000;
  // Only ids strictly between the two bounds are taken out. CARD, 31800001, lies below them, so
  // cards that the account already has stay in the bag.
  game.player.bag.takeItems(game.player.bag.items.filter(({ templateId }) => isLook(templateId)));
  await game.settle();
  return { game, setting: Facade.getService(SettingService), boxes: GameData.avatarBoxData, profile: GameData.profile };
}

it('renames the role for a card, and keeps the name when there is none', async () => {
  const { game, setting, profile } = await begin();
  game.player.bag.give([{ id: CARD, num: 1 }]);
  // Counted after the gift, because the account may own cards already; the rename must then cost
  // exactly one.
  const cards = game.player.bag.count(CARD);
  setting.rename('夜行客');
  await game.settle();
  expect([profile.name, profile.simpleData.renamed, game.player.bag.count(CARD)]).toEqual(['夜行客', true, cards - 1]);
  // With a single card at the start, none is left here, and the filter drops the entry so that no
  // amount of 0 is taken.
  game.player.bag.take([{ id: CARD, num: cards - 1 }].filter(({ num }) => num));
  setting.rename('別的名字');
  await game.settle();
  expect(profile.name).toBe('夜行客');
  expect(game.notices.map(([name]) => name)).toContain('REQUEST_REFUSED');
});

it('unlocks a frame with the card at hand, wears one that runs, and asks nothing for one that has run out', async () => {
  const { game, setting, boxes } = await begin();
  game.player.bag.give([{ id: 31900004, num: 1 }]);
  await game.settle();
  const sent = async (id: number) => {
    // Earlier calls are cleared, so that the result holds just what this one frame sends.
    game.calls.length = 0;
    setting.useAvatarBox(boxes.getAvatarBox(id)!);
    await game.settle();
    return game.calls.filter(([remote]) => remote === 'settingRO').map(([, ...call]) => call);
  };
  // The card's item id goes out here, while wearing sends the frame's own id, as with 1002 below.
  expect(await sent(1004)).toEqual([['enableAvatarBox', 31900004]]);
  expect(await sent(1002)).toEqual([['useAvatarBox', 1002]]);
  expect(await sent(1005)).toEqual([]);
  await game.settle();
  expect([boxes.getAvatarBox(1004)!.expired, GameData.profile.avatarBox]).toEqual([false, 1002]);
});

it('shows a dot for a card, but not when the frame is owned for good', async () => {
  const { game, setting } = await begin();
  const dot = () => {
    // Called directly rather than through checkAvatarBox, which would put the check off.
    setting.doCheckAvatarBox();
    return GameData.featureData.getFeature(900102).displayTipNum;
  };
  game.player.bag.give([{ id: 31900002, num: 1 }]);
  await game.settle();
  expect(dot()).toBe(0);
  game.player.bag.give([{ id: 31900003, num: 1 }]);
  await game.settle();
  expect(dot()).toBe(1);
});
