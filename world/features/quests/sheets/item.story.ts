import { type RowOf, sheet } from '../../../game/sheet';

/** What the story puts into the player's hands. */
export default sheet<RowOf<'item'>>([
  { id: 34010001, name: '半壺燈油', color: 3, category: 340, icon: 'jar', desc: '鼬鼠舔剩的半壺，還帶著牙印。' },
  { id: 34010002, name: '蘆芯', color: 2, category: 340, icon: 'candle+herb', desc: '三把捻成一根，夠燒到天亮。' },
  { id: 34010003, name: '鵝的帳本', color: 3, category: 340, icon: 'book', desc: '每頁都有蹼印。少了的那頁回來了。' },
]);
