import type { Samples } from '../../../../test/sample';
import { LoginCmd } from '../commands';

export default {
  // It takes the place of the servers, which come here with their news.
  form: { from: 'login', switches: ['除錯平台'], taps: ['okBtn', () => LoginCmd.start(), 600] },
} satisfies Samples;
