/*
 * Lists the states in which the shop is shown as a sample. An entry says how to get there, by a
 * place to start from or a function that opens a popup, and which taps follow.
 */
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import type { Samples } from '../../../../test/sample';
import { ShopCmd, ShopItemBuyCmd } from '../commands';

/**
 * Returns a function, so the group is looked up when the sample opens and not while this module
 * loads. The same holds for the good in buying.
 */
const market = (group: number) => () => ShopCmd.start(new ShopGroupContext(GameData.shopData.shopGroupMap[group]));
const buying = (id: number) => () => ShopItemBuyCmd.start(new ShopContext(GameData.shopData.getShopItem(id)!));

/**
 * With satisfies the entries are checked against Samples, while the type keeps the exact names of
 * the samples.
 */
export default {
  arena: { from: 'scene', taps: ['feature8003'], heavy: true },
  goods: { open: market(2), taps: ['good201001', 'buyBtn', 3000] },
  treasures: { open: market(2), taps: ['珍寶'] },
  tree: { open: market(17) },
  count: { open: market(2), taps: ['good201004', 'plusBtn'] },
  card: { open: buying(202006) },
  artifact: { open: buying(202008) },
  /** The tree's first tiers open some. */
  news: {
    from: 'scene',
    switches: [['神樹 (通關到第幾層)', '0']],
    taps: [
      () => GameData.profile.update(),
      () => Facade.getService(YamaTierService).allAttack(),
      1500,
      (game) => game.tapAt(360, 1200),
      'feature8003',
      'nextTabs',
      '神樹商店',
    ],
  },
  guided: { setUp: () => delete GameData.profile.simpleData.guide[19001], open: buying(101016) },
} satisfies Samples;
