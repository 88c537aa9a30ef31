import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501810);

export default {
  shelves: { open },
  exchanged: { open, taps: ['30'] },
  tooFew: {
    setUp: ({ player }) => player.bag.take([{ id: 36200001, num: player.bag.count(36200001) }]),
    open,
    taps: ['150'],
  },
} satisfies Samples;
