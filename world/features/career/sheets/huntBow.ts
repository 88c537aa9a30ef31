import { type RowOf, sheet } from '../../../game/sheet';

const LEATHER = 200100001;

export default sheet<RowOf<'huntBow'>>(
  [
    {
      ...{ id: 1, type: 1, name: '獵戶弓', itemTemplateId: 200300001, arrows: 1, speed: 3.2 },
      ...{ startSound: 9101, hitSound: 9102, hitEff: 'arrow_hit', desc: '一次一箭，去勢最急。' },
    },
    {
      ...{ id: 2, type: 2, name: '三羽弓', itemTemplateId: 200300002, arrows: 3, speed: 2.8 },
      ...{ startSound: 9101, hitSound: 9102, hitEff: 'arrow_hit', desc: '一弦三箭，左右各偏十五度。' },
      consumeList: [{ id: LEATHER, num: 3 }],
    },
    {
      ...{ id: 3, type: 3, name: '霜弦弓', itemTemplateId: 200300003, arrows: 1, speed: 3 },
      ...{ startSound: 9101, hitSound: 9103, hitEff: 'arrow_ice', desc: '中箭的妖獸會凍住三秒。' },
      consumeList: [{ id: LEATHER + 1, num: 3 }],
    },
    {
      ...{ id: 4, type: 4, name: '逐月弓', itemTemplateId: 200300004, arrows: 1, speed: 4 },
      ...{ startSound: 9101, hitSound: 9102, hitEff: 'arrow_hit', desc: '箭比弦聲先到。' },
      consumeList: [{ id: LEATHER + 2, num: 5 }],
    },
  ],
  { itemTemplateId: 'item', consumeList: 'item', startSound: 'sound', hitSound: 'sound' },
);
