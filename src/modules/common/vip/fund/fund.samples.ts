import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import type { Samples } from '../../../../../test/sample';
import { credit } from '../../../../../world/features/shop/payments';
import { needRow } from '../../../../../world/sheets';
import { VipCmd } from '../../commands';

const at = (id: number) => () => VipCmd.start(new TabContext(GameData.featureData.getFeature(id)));

export default {
  offer: { open: at(910108) },
  days: { open: at(91010802) },
  taken: { open: at(91010802), taps: ['day3', 2500, (game) => game.tapAt(360, 60), 1500] },
  choose: {
    open: at(91010801),
    setUp: ({ player }) => credit(player, needRow('shopItem', 11201), 1),
    taps: ['day1'],
  },
  all: { open: at(91010801), taps: ['showAllBtn'] },
  box: { open: at(91010801), taps: ['dailyBox'] },
} satisfies Samples;
