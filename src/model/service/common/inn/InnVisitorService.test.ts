import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { FeastItem } from '@/model/meta/activity/FeastItem';
import { PromptData } from '@/model/meta/feature/PromptData';
import { GameData } from '@/model/meta/GameData';
import { NpcType } from '@/model/meta/inn/InnNpc';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { openInn } from '../../../../../test/inn';
import { innOf } from '../../../../../world/features/inn/inn';
import { InnVisitorService } from './InnVisitorService';

const MINUTE = 60_000;
const MERCHANT_PROMPT = 1001;

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player', ShopService);
});

it('announces the merchant while he has a gift, and lets him walk out', async () => {
  const isAnnounced = () =>
    GameData.promptData.getListByType(PromptData.TYPE_ICON).some(({ id }) => id === MERCHANT_PROMPT);
  Facade.getService(ShopService).getShopInfo(innData.innMagicShop!.type);
  await game.business(2000, isAnnounced);
  const merchant = innData.getNpcByType(NpcType.MERCHANT)!;
  await game.pressInn('客棧訪客：行腳商人');
  expect([isAnnounced(), innData.scene!.getPlayer(merchant.id)]).toEqual([false, merchant]);
  await game.business(MINUTE, () => !innData.scene!.getPlayer(merchant.id));
});

it("calls the feast's host for a meal, and lets him go after the last one", async () => {
  const meal = Object.assign(new FeastItem(), { feastStatus: FeastItem.STATUS_RECEIVABLE });
  GameData.profile.activityData.feasts.feastItemList = [meal];
  const visitors = Facade.getService(InnVisitorService);
  visitors.checkFeastNpc();
  await game.business(2000, () => innData.getNpcByType(NpcType.FEAST));
  meal.feastStatus = FeastItem.STATUS_RECEIVED;
  visitors.checkFeastNpc();
  await game.business(MINUTE, () => !innData.getNpcByType(NpcType.FEAST));
  expect(innOf(game.player).visitors.map(({ npcType }) => npcType)).not.toContain(NpcType.FEAST);
});
