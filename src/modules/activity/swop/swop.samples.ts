import { GameData } from '@/model/meta/GameData';
import { ChatCmd } from '@/modules/common/commands';
import type { Samples } from '../../../../test/sample';
import { MergeActivityCmd, OpenSwopCmd as open, SwopExchangeCmd } from '../commands';

const { mergeSwop, openSwop } = GameData.profile.activityData;
const openTab = (id: number) => () => MergeActivityCmd.start(GameData.featureData.getFeature(id));
const [missing, openMissing] = [34000213, 34000225];
const complete: [string, string] = ['給物品', `${missing} 1`];

const forgetHelps = () => {
  mergeSwop.setHelps([]);
  mergeSwop.update();
};

export default {
  box: { open: openTab(502402), heavy: true },
  needy: { open: openTab(502402), taps: ['swopBtn', 300, 'swopBtn'] },
  complete: { switches: [complete, ['活躍增加', '40']], open: openTab(502402), taps: ['swopBtn', 1500] },
  drawn: { switches: [complete], open: openTab(502402), taps: ['openBtn', 2500] },
  opened: {
    switches: [complete],
    open: openTab(502402),
    taps: ['openBtn', 9000, (game) => game.tapAt(360, 60), 1000, 'closeBtn'],
  },
  buy: { open: openTab(502403) },
  short: { open: openTab(502403), taps: ['兌換'] },
  paid: { open: openTab(502403), taps: ['兌換', 300, '確定', 2000] },
  openBox: { from: 'scene', taps: ['feature31003'] },
  openBuy: { open, taps: ['feature3100302'] },
  exchange: { open: openTab(502402), taps: [`blessing${missing}`] },
  asked: { open: () => SwopExchangeCmd.start({ swop: openSwop, needId: openMissing }), taps: ['世界求助'] },
  empty: {
    open: () => SwopExchangeCmd.start({ swop: mergeSwop, needId: missing }),
    taps: [300, forgetHelps],
  },
  chat: { switches: ['別人求合服賜福', '別人求開服賜福'], open: ChatCmd },
} satisfies Samples;
