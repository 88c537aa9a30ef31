import { type RowOf, sheet } from '../../../game/sheet';
import { assetsOf } from '../art/figures';

const drunkard = (id: number, left: string, right: string): RowOf<'dialogue'> => ({
  id,
  detailList: [{ leftName: '醉漢', leftAssets: assetsOf('drunkard'), left, right, rightAssets: 110101 }],
});

export default sheet<RowOf<'dialogue'>>([
  drunkard(200190101, '我沒醉！是你家的地板在晃。', '地板明日就修。客官先喝碗醒酒湯，慢走。'),
  drunkard(200190102, '再來一罈！帳……記在月亮頭上。', '月亮上個月的還沒結呢。今日就到這裡吧。'),
  {
    id: 3010130,
    guide: true,
    detailList: [
      {
        leftName: '鵝帳房',
        leftAssets: 110107,
        left: '那商人每日<#c>十點、二十點<#n>換一擔新貨，總有一樣不要錢。鵝替你記著。',
      },
    ],
  },
]);
