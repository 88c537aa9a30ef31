import { type RowOf, type SheetFile, sheet } from '../../../game/sheet';

export const FISH_COIN = 10100029;

const words: Record<number, string> = {
  1: '水清的地方最多。帳房的鵝不愛吃，嫌刺。',
  2: '像一片柳葉順水漂著，咬鉤也輕。',
  3: '尾巴像一截舊綢子，拖著走。',
  4: '夜裡出來，鬍子先到。',
  5: '肚子裡有一點亮。渡口的人說，那是掉進水裡的燈。',
  6: '躲在蘆根下，一口能吞半隻鴨蛋。',
  7: '身上的金線數得清，一年一道。',
  8: '頭比身子重，撞過三次船。',
  9: '背上有一彎月亮，月缺的時候才浮上來。',
  10: '翅一樣的鰭上結著霜，六月也不化。',
  11: '沒有人見過牠的尾巴。',
  12: '釣上來才知道釣到了。',
  21: '一身紅，專在除夕前浮上來。',
  22: '年年都剩一條，給下一年。',
  23: '下鍋的時候會響。',
  24: '兩隻鉗子捧著自己，怕人借。',
};

/** The fish as things in the basket. */
export default ((rowsOf) =>
  sheet<RowOf<'item'>>([
    {
      id: FISH_COIN,
      name: '漁幣',
      color: 3,
      category: 101,
      icon: 'coin+fish',
      desc: '賣魚得來，可在漁家換物。',
      path: ['1#fisher'],
    },
    ...rowsOf('fish').map(({ id, name, color, itemTemplateId }) => ({
      id: itemTemplateId,
      name,
      color,
      category: id! > 20 ? 2201 : 1901,
      target: id,
      icon: `fish_${id}`,
      desc: words[id!],
      ...(id! > 20 && { path: ['1#festivalFishing'] }),
    })),
    // What is caught in the contest has a basket of its own.
    ...rowsOf('fish').flatMap(({ id, name, color, itemTemplateId }) =>
      id! > 20
        ? []
        : {
            id: itemTemplateId! + 100_000,
            name,
            color,
            category: 1902,
            target: id,
            icon: `fish_${id}`,
            desc: words[id!],
          },
    ),
  ])) satisfies SheetFile;
