/*
 * Holds seven talks, built by `talk` from a speaker and pairs of his line and the player's answer.
 * The last pair of each has no answer, so the speaker closes the talk.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { gooseClerk, miller, scaleMan, talk, weaver } from '../../pve/sheets/dialogue';

/**
 * The one speaker defined here; the others are shared with the dialogues of pve.
 */
const keeper = { leftName: '守閘人', leftAssets: 110152 };

/** Whom the player meets where his walks end. */
export default sheet<RowOf<'dialogue'>>([
  talk(
    5018230,
    weaver,
    ['噓，別踩那叢蘆花。', '下面有什麼？'],
    ['去年的風。我藏在這裡，等今年的花來認。', '認出來了嗎？'],
    ['你聽。'],
  ),
  talk(
    5018231,
    scaleMan,
    ['船還沒開，你倒先走到棧橋盡頭了。', '我來踏青。'],
    ['踏到水裡去的，老朽見過三個。拿著，壓一壓腳。'],
  ),
  talk(5018232, weaver, ['認出來了，一朵也沒有認錯。', '那我呢？'], ['你也有份。別告訴鵝帳房。']),
  talk(5018233, miller, ['田歇著，磨也歇著。你跑來看什麼？', '看稻子。'], ['稻子也在看你。走到這裡的人，都有一份。']),
  talk(
    5018234,
    keeper,
    ['兩條水在這裡碰頭，一條說快，一條說慢。', '那你聽誰的？'],
    ['我聽閘的。這是水沖來的，你帶走吧。'],
  ),
  talk(
    5018235,
    gooseClerk,
    ['屋後這株梅，帳上記的是「開支」。', '開花也算開支？'],
    ['開了就要人看，看了就要有賞。拿去，簽個字。'],
  ),
  talk(5018236, miller, ['磨今年轉得慢，慢了半拍。', '壞了嗎？'], ['在等人來看。你看過，它就不好意思偷懶了。']),
]);
