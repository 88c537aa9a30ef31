import type { Samples } from '../../../../../../test/sample';
import { FestivalCmd, FestivalMonsterChildCmd } from '../../../commands';

const open = (id: number) => () => FestivalMonsterChildCmd.start(id);

export default {
  packs: { open: () => FestivalCmd.start(501819), taps: ['giftBtn'] },
  exchange: { open: open(50181902) },
  tooFew: { open: open(50181902), taps: ['兌換'] },
  exchanged: { open: open(50181902), taps: ['兌換', '確定'] },
  rank: { open: open(50181903) },
  taken: { open: open(50181903), taps: ['stop300'] },
  detail: { open: open(50181903), taps: ['btnRank'] },
} satisfies Samples;
