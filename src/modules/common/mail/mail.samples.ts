import { Service } from '@/core/mvc';
import type { Samples } from '../../../../test/sample';
import { MailCmd } from '../commands';

export default {
  list: { open: MailCmd },
  letter: { open: MailCmd, taps: ['維護補償'] },
  notice: { open: MailCmd, taps: ['告示'] },
  empty: { open: MailCmd, taps: [() => Service.receive(1711, [])] },
} satisfies Samples;
