import { Service } from '@/core/mvc';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { sendLetter } from '../../../../world/features/mail/letters';
import { MailCmd } from '../commands';

const GIFTS = [10100001, 10100011, 10100021, 10100025, 10300002, 32400011, 30100002, 30200002, 50100222];

function writeAtLength({ player }: Game) {
  sendLetter(player, {
    title: '一封長信',
    content: '山道西段落石，行人請繞行南坡。河燈已經紮好三百盞，只等月圓，屆時請到渡口一聚。\n'.repeat(12),
    attachment: GIFTS.map((id) => ({ id, num: 999_999_999 })),
  });
}

export default {
  list: { open: MailCmd },
  letter: { open: MailCmd, taps: ['維護補償'] },
  long: { setUp: writeAtLength, open: MailCmd, taps: ['一封長信'] },
  notice: { open: MailCmd, taps: ['告示'] },
  empty: { open: MailCmd, taps: [() => Service.receive(1711, [])] },
} satisfies Samples;
