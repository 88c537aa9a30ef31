import { ClientConfig } from '@/conf/ClientConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { ShareCmd, ShareFirstCmd, ShareNodeCmd } from '../commands';

/** Where the debug edition runs, every share succeeds. */
function shares() {
  ClientConfig.debug = true;
}

export default {
  box: { open: ShareCmd, setUp: shares },
  opened: { open: ShareCmd, setUp: shares, taps: ['shareBtn', 1200] },
  emptied: {
    setUp: ({ player }) => {
      shares();
      player.counter(CounterId.SHARES).spend(3);
    },
    open: ShareCmd,
  },
  awards: { open: ShareCmd, setUp: shares, switches: ['好友加入'], taps: ['feature502002'] },
  week: { open: ShareCmd, setUp: shares, taps: ['feature502004'] },
  first: { open: ShareFirstCmd, setUp: shares },
  moment: { open: () => ShareNodeCmd.start(GameData.shareData.nodeList[0]), setUp: shares },
} satisfies Samples;
