/*
 * Checks where wrapText ends its lines, with columns measured in Chinese characters: the helper
 * multiplies the count by the text size, 20. Each row holds a name, a text, a column width and the
 * lines expected from it.
 */
import { expect, it } from 'vitest';
import { Font } from './Font';
import { wrapText } from './TextBlock';

/** Lines of a column so many Chinese characters wide. */
const wrap = (text: string, characters: number) => wrapText(text, Font.get('body'), 20, characters * 20);

// The row with eleven characters in a column of ten expects 7 and 4 instead of 10 and 1: below a
// line of nine or more, a last line of fewer than four takes some over. In the final row the
// second line has 10 against 15, more than half, so the pause is ignored.
it.each([
  ['fills the lines', '天下風雲出我輩', 3, ['天下風', '雲出我', '輩']],
  ['starts no line with a closing mark', '獲得寶劍，出發！', 4, ['獲得寶', '劍，出', '發！']],
  ['takes several closing marks along', '他說「走吧。」他走', 6, ['他說「走', '吧。」他走']],
  ['ends no line with an opening mark', '打開門「風雲」', 4, ['打開門', '「風雲」']],
  ['keeps words and numbers whole', '獲得12,500經驗 Level up', 5, ['獲得', '12,500經', '驗 Level', 'up']],
  ['breaks a word that no line can hold', 'aaaaaaaaaaaa', 2, ['aaa', 'aaa', 'aaa', 'aaa']],
  ['breaks marks that no line can hold', '！！！！！', 2, ['！！', '！！', '！']],
  ['keeps given line breaks, empty lines too', '一\n\n二三四', 2, ['一', '', '二三', '四']],
  ['lets a space stand out at the end', '一二 三四', 2, ['一二', '三四']],
  ['keeps joined signs together', '👨‍👩‍👧👨‍👩‍👧', 1, ['👨‍👩‍👧', '👨‍👩‍👧']],
  ['leaves no character alone below a long line', '天下風雲出我輩一入江湖', 10, ['天下風雲出我輩', '一入江湖']],
  [
    'lets a sentence go on below its pause',
    '你的申請已被同意，歡迎加入仙盟。',
    14,
    ['你的申請已被同意，', '歡迎加入仙盟。'],
  ],
  [
    'begins a short second line after the pause',
    '進入下一段會放棄當前位置，是否確認進入？',
    16,
    ['進入下一段會放棄當前位置，', '是否確認進入？'],
  ],
  [
    'fills the first of two long lines',
    '進入下一段，就會放棄當前層主位置，所有人都能來挑戰',
    15,
    ['進入下一段，就會放棄當前層主位', '置，所有人都能來挑戰'],
  ],
])('%s', (_, text, width, lines) => {
  expect(wrap(text, width)).toEqual(lines);
});
