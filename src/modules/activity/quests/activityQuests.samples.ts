/*
 * Shows the ancient quests with and without a switch set beforehand.
 */
import type { Samples } from '../../../../test/sample';
import { AncientCmd as open } from '../commands';

export default {
  ancient: { open, taps: ['acquireBtn'] },
  done: { switches: [['達成任務', '77000210']], open, taps: ['acquireBtn'] },
} satisfies Samples;
