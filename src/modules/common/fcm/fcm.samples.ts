/*
 * Opens each of the two windows by its command alone.
 */
import type { Samples } from '../../../../test/sample';
import { FcmAuthCmd, FcmTipCmd } from '../commands';

export default {
  form: { open: FcmAuthCmd },
  minor: { open: FcmTipCmd },
} satisfies Samples;
