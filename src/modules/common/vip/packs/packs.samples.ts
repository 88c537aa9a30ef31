import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { credit } from '../../../../../world/features/shop/payments';
import { needRow } from '../../../../../world/sheets';
import { VipCmd } from '../../commands';

const at = (id: number) => () => VipCmd.start(new TabContext(GameData.featureData.getFeature(id)));
const pay =
  (good: number) =>
  ({ player }: Game) =>
    credit(player, needRow('shopItem', good), 1);

export default {
  newcomer: { open: at(910106) },
  spent: { open: at(910106), setUp: pay(9101), taps: ['dailyBtn'] },
  deals: { open: at(910105) },
  someDeals: { open: at(910105), setUp: pay(2403), taps: ['deal1'] },
  allDeals: { open: at(910105), setUp: pay(2427) },
  supplies: { open: at(910107) },
  supplied: { open: at(910107), setUp: pay(9201) },
} satisfies Samples;
