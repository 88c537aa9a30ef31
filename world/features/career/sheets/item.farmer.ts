import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';

const words: Record<number, string> = {
  1: '下過一場霜才肯甜。兩分鐘就熟，適合沒有耐心的人。',
  2: '拔出來像一截舊胭脂，切開是雪。',
  3: '別人家的稻都收了，它還在等晚風。',
  4: '夜裡會亮，趕路的人常拿它當人家。',
  5: '雨一停就睡，雨一下就長。',
  6: '吃一口想起一個人，吃兩口就忘了。',
};

/** Seeds and crops, which share the store. */
export default ((rowsOf) =>
  sheet<RowOf<'item'>>([
    ...rowsOf('plantPhoto').flatMap(({ id, name, color, itemTemplateId }) => [
      {
        id: 240100000 + id!,
        name: `${name}種子`,
        color,
        category: 2401,
        target: id,
        icon: `seed_${id}`,
        desc: `種在空地上，會長出${name}。`,
        path: ['2#農家處兌換'],
      },
      { id: itemTemplateId, name, color, category: 2402, target: id, icon: `crop_${id}`, desc: words[id!] },
    ]),
  ])) satisfies SheetFile;
