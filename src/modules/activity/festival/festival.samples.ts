import type { Samples } from '../../../../test/sample';
import { FestivalCmd as open } from '../commands';

export default {
  hall: { from: 'scene', everyday: true, taps: ['feature5018'] },
  midautumn: { switches: [['節慶', '2 midautumn']], open },
  ended: { open, taps: [(game) => game.press('結束活動', '6001-6021')] },
} satisfies Samples;
