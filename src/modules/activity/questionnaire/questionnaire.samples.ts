/*
 * Names three stages of the questionnaire to show; `text` repeats the taps of `several` and goes
 * on from there.
 */
import type { Samples } from '../../../../test/sample';
import { QuestionnaireCmd as open } from '../commands';

export default {
  start: { open },
  several: { open, taps: ['startBtn', 800, '偶然路過，一見傾心', 'nextBtn', 800, '垂釣打獵'] },
  text: {
    open,
    taps: [
      ...['startBtn', 800, '偶然路過，一見傾心', 'nextBtn', 800, '垂釣打獵', 'nextBtn', 800],
      ...['旗鼓相當', 'nextBtn', 800],
    ],
  },
} satisfies Samples;
