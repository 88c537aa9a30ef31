/*
 * Writes the numbered rules of the mazes and of the bag.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const rules = [
  '迷宮分為數層，每層由相連的浮洲組成，走近才會散去迷霧。',
  '找到傳送陣即可前往下一層；部分傳送陣需擊敗首領或等候片刻才會解封。',
  '守衛會追趕靠近的人，離開它的房間或走遠便會放棄。',
  '開啟迷宮消耗1次挑戰次數，同一時間僅能開啟一個迷宮；暫離後隨時可以返回。',
  '結算迷宮可保留戰利品；放棄迷宮則失去戰利品，並返還挑戰次數。',
  '以甲級通關的難度可以掃蕩；最先通關的玩家會為全體降低該難度。',
];

const bag = ['行囊裡是本次探索獲得的道具，結算迷宮後放入背包。', '放棄迷宮時，行囊裡的道具會一併失去。'];

/**
 * There are six numerals, just enough for the rules; a seventh line would be numbered "undefined".
 */
const listed = (lines: string[]) => lines.map((line, i) => `<#c>${'一二三四五六'[i]}、<#n>${line}`).join('<br>');

export default sheet<RowOf<'rule'>>([
  { id: 1401, content: listed(rules) },
  { id: 1402, content: listed(bag) },
]);
