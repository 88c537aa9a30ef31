import { JADE } from '@/conf/goods';
import { flag, int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { deleteLetters, isPending, lettersOf, sendLetter } from './letters';

const LIST = 1711;
const READ = 1712;
const ATTACHED = 1713;
const DELETED = 1714;

function pushList(player: Player) {
  player.push(LIST, lettersOf(player));
}

export default remote({
  methods: {
    getMailList: pushList,

    readMail: takes([int], (player, id) => {
      const letter = lettersOf(player).find((one) => one.id === id) ?? player.refuse('信件已過期');
      letter.readFlag = true;
      player.push(READ, id);
    }),

    attach: takes([listOf(int), flag], (player, ids) => {
      const letters = lettersOf(player).filter((letter) => ids.includes(letter.id) && isPending(letter));
      if (!letters.length) player.refuse('當前沒有可領取的附件！');
      const awards = letters.flatMap(({ attachment }) => attachment);
      for (const letter of letters) letter.readFlag = letter.attachFlag = true;
      player.bag.give(awards, true);
      player.push(ATTACHED, { ids: letters.map(({ id }) => id), awards });
    }),

    deleteMail: takes([listOf(int)], (player, ids) => {
      if (lettersOf(player).some((letter) => ids.includes(letter.id) && isPending(letter))) {
        player.refuse('請先領取附件');
      }
      deleteLetters(player, ids);
      player.push(DELETED, ids);
    }),
  },

  enter: pushList,

  switches: {
    '寄一封信 (內容)': (player, content) =>
      sendLetter(player, { title: '營運來信', content, attachment: [{ id: JADE, num: 10 }] }),
  },
});
