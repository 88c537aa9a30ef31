import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import type { Samples } from '../../../../test/sample';
import { VipCmd, VipLevelGiftCmd } from '../commands';

const at = (id: number) => () => VipCmd.start(new TabContext(GameData.featureData.getFeature(id)));

export default {
  recharge: { from: 'scene', taps: ['feature9101'] },
  beginner: { account: 'new', open: VipCmd },
  privileges: { open: at(910102), taps: ['領取', 3000, 'vip5'] },
  ahead: { account: 'new', open: at(910102), taps: ['vip3'] },
  gifts: { open: at(910102), taps: ['等級禮包'] },
  moneyGifts: { open: VipLevelGiftCmd, taps: ['尊享禮包'] },
} satisfies Samples;
