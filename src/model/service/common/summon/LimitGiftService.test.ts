import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DAY } from '@/utils/spans';
import { openSummon } from '../../../../../test/pools';
import { credit } from '../../../../../world/features/shop/payments';
import { poolOf as serverPool } from '../../../../../world/features/summon/pools';
import { needRow } from '../../../../../world/sheets';
import { LimitGiftService } from './LimitGiftService';
import { poolOf, WarriorLotteryService } from './WarriorLotteryService';

const LIMIT_TICKET = 32400004;

const { itemData, featureData } = GameData;
const service = () => Facade.getService(LimitGiftService);
const draws = () => Facade.getService(WarriorLotteryService);
const dot = (featureId: number) => featureData.getFeature(featureId).displayTipNum;

it('shows what the limited pool brings without its screen, and sells its packs', async () => {
  const game = await openSummon(LimitGiftService);
  await game.leave(LIMIT_TICKET, 0);
  const pool = poolOf(6);
  const [free, priced, paid] = pool.limitGiftList;
  expect([dot(FeatureId.LIMIT_LOTTERY), GameData.globalInfo.circleLimitLotteryIds.length]).toEqual([1, 3]);
  service().buyGift(free);
  service().buyGift(priced);
  await game.change(() => credit(game.player, needRow('shopItem', paid.getTemplate().shopId), 1));
  expect([itemData.getItemNum(LIMIT_TICKET), pool.limitGiftTip, free.checkLimitBuy(), paid.bought]).toEqual([
    16,
    0,
    false,
    1,
  ]);

  draws().limitWarriorId(23204);
  await game.change(() => Object.assign(serverPool(game.player, 6), { ensureCount: 59 }));
  draws().limitLottery(10);
  await game.settle();
  expect([game.result().awards[0].id, pool.meetMap[23204] > 0, dot(FeatureId.LIMIT_LOTTERY)]).toEqual([
    50223204,
    true,
    0,
  ]);

  game.world.advance(DAY);
  await game.settle();
  expect([free.checkLimitBuy(), paid.realBought]).toEqual([true, 1]);
});
