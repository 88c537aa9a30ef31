import type { Samples } from '../../../../test/sample';
import { LoginCmd } from '../commands';

export default {
  form: { open: LoginCmd },
} satisfies Samples;
