/*
 * Starts a talk, a prelude and a poem through DialogueCmd; each open builds its own
 * DialogueContext, so no context is shared between runs.
 */
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { Samples } from '../../../../test/sample';
import { DialogueCmd } from '../commands';

const say = (id: number) => () => DialogueCmd.start(DialogueContext.create([id], null, { showSkip: true }));

export default {
  talk: { open: say(1001000201), taps: [3000] },
  prelude: { open: say(1000001051), taps: [3000] },
  poem: { open: say(1000011061), taps: [3000] },
} satisfies Samples;
