import { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { FavorCmd, FavorCreditCmd, FavorInfoCmd } from '../commands';

const friendOf = (warriorId: number) => GameData.favorData.getFavorNpcByWarrior(warriorId)!;

const meet = (warriorId: number) => () => FavorInfoCmd.start(new FavorInfoContext(friendOf(warriorId)));

const talkFor = (lines: number) => () => {
  const npc = friendOf(205);
  while (npc.msgList.length < lines) npc.addMsg();
};

/** The next lines play as soon as the last ones have. */
function talkOn(game: Game): void {
  const option = game.find('dialogueOption');
  if (!option.disabled) option.event('click');
}

export default {
  list: { open: FavorCmd, heavy: true },
  unmet: { open: FavorCmd, taps: [(game) => game.find('listView').scrollTo(16), 'friend12207'] },
  gifts: { open: meet(201) },
  picked: { open: meet(205), taps: ['gift34700005', 'gift34700005', 'gift34700001', 1200] },
  answered: { open: meet(201), taps: ['fillBtn', 'affirmBtn', 3000, '確定', 900] },
  risen: { open: meet(205), taps: ['gift34700005', 'gift34700005', 'affirmBtn', 2500] },
  best: { open: meet(204) },
  levels: { open: meet(202), taps: ['awardBtn'] },
  credit: { open: FavorCreditCmd },
  talk: { open: meet(211), taps: ['talkBtn', 'dialogueOption', 6000] },
  typing: { open: meet(205), taps: ['talkBtn', 'dialogueOption', 900] },
  longTalk: { open: meet(205), taps: [talkFor(40), 'talkBtn'], heavy: talkOn },
  question: { open: meet(206), taps: ['talkBtn', 'interactOption'] },
  judged: {
    open: meet(206),
    taps: ['talkBtn', 'interactOption', (game) => game.tap(game.find('answerList').cells[0]), 4000],
  },
  dice: { open: meet(205), taps: ['talkBtn', 'interactOption'] },
  thrown: {
    open: meet(205),
    switches: ['下一次擲骰獲勝'],
    taps: ['talkBtn', 'interactOption', 'selectBigBtn', 3200],
  },
} satisfies Samples;
