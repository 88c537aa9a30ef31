import type { Samples } from '../../../../test/sample';
import { CircleActivityCmd as open } from '../commands';

export default {
  login: { from: 'scene', taps: ['feature31008'] },
  loginTaken: { open, taps: ['領取'] },
  rebate: { open, taps: ['feature3100802'] },
  rebateTaken: { open, taps: ['feature3100802', '領取'] },
  gift: { open, taps: ['feature3100803'] },
  giftQuestion: { open, taps: ['feature3100803', '60'] },
  question: { open, taps: ['feature3100804'] },
  answered: { open, taps: ['feature3100804', (game) => game.tap(game.find('answerList')!.getCell(0)!)] },
} satisfies Samples;
