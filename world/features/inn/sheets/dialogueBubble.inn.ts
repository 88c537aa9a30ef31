import { type RowOf, sheet } from '../../../game/sheet';

const [MANAGER, WAITER, GUEST] = [10001, 10002, 10201];

/** Whose lines they are, and for which status of a guest. */
const lines: [group: number, status: number, ...texts: string[]][] = [
  [MANAGER, 0, '好酒好菜，裡邊請！', '今日新到的河鮮！'],
  [WAITER, 0, '客官，打尖還是住店？', '熱騰騰的包子出籠囉！', '走過路過別錯過！'],
  [GUEST, 1, '隔著河就聞到香了。', '還有位子嗎？', '肚子先到了。'],
  [GUEST, 6, '就是這個味！', '燙、燙……好吃！', '再添一碗飯！'],
  [GUEST, 7, '掌櫃的，結帳！', '撐得走不動了。'],
  [GUEST, 8, '明日還來。', '下回帶我娘來。'],
];

export default sheet<RowOf<'dialogueBubble'>>(
  lines.flatMap(([group, status, ...texts]) =>
    texts.map((content, i) => ({ id: group * 100 + status * 10 + i, group, status, content, duration: 3000 })),
  ),
);
