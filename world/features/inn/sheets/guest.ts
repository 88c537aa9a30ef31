import { type RowOf, sheet } from '../../../game/sheet';
import { assetsOf } from '../art/figures';

type Guest = [name: string, inneLevel: number, recipes: number[], expAward: number, desc: string];

const guests: Guest[] = [
  ['船夫', 1, [1, 3], 2, '在渡口撐了三十年船，吃麵從不等它涼。'],
  ['書生', 1, [2], 3, '進京趕考，盤纏不多，書倒是帶了兩箱。'],
  ['採茶女', 1, [2, 6], 3, '每逢初一下山賣茶，總要坐靠窗的位子。'],
  ['老郎中', 2, [1, 4], 4, '給別人開方子忌油膩，自己專點紅燒肉。'],
  ['鏢師', 4, [4, 5], 5, '鏢車停在後院，刀放在手邊，飯量抵三個人。'],
  ['繡娘', 5, [6], 5, '嫌帕子上的花不好看，會當場替你改兩針。'],
  ['獵戶', 6, [5, 7], 6, '用野味抵過飯錢，掌櫃至今沒有拒絕過。'],
  ['富商', 7, [7, 8], 8, '說話大聲，給賞錢也大聲。'],
  ['女俠', 9, [3, 8], 9, '從不說自己從哪裡來，只問明天下不下雨。'],
];

export default sheet<RowOf<'guest'>>(
  guests.map(([name, inneLevel, recipes, expAward, desc], i) => ({
    id: i + 1,
    name,
    assets: assetsOf(`guest${i + 1}`),
    inneLevel,
    recipes,
    expAward,
    desc,
  })),
  { assets: 'assets', recipes: 'recipes' },
);
