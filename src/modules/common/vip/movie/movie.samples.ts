import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { DirectBuyGiftEnterCmd, MovieGiftLoadingCmd } from '../../commands';

const open = () => DirectBuyGiftEnterCmd.start(GameData.featureData.getFeature(500604));

export default {
  gifts: { open },
  count: {
    // The server counts the videos, and the client has learnt it at the login.
    setUp: ({ player }) => {
      player.profile.commonData.movieCount = 3;
      GameData.profile.commonData.movieCount = 3;
    },
    open,
  },
  sale: { switches: [['開啟活動', '3011']], open },
  offer: { open, taps: ['video1'] },
  notice: { open, taps: ['video1', 'movieBtn', 1000] },
  playing: { open: () => MovieGiftLoadingCmd.start(() => {}), taps: [1500] },
  voucher: { open, taps: ['video1', 'yesBtn'] },
  soon: { open, taps: ['video1', 'yesBtn', 1500, (game) => game.tapAt(360, 100), 'video1'] },
} satisfies Samples;
