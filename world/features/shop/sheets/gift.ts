import { type RowOf, sheet } from '../../../game/sheet';

const SHARE = 301;

const thanks = [
  { id: 10100001, num: 30 },
  { id: 32000002, num: 5 },
  { id: 10100011, num: 10_000 },
];

/** Packs that the game gives: for the first share, and for what some platforms offer. */
export default sheet<RowOf<'gift'>>(
  [
    { id: 301001, name: '分享有禮', type: SHARE, featureId: 5020, awardItems: [{ id: 10100001, num: 50 }] },
    { id: 301002, name: '收藏有禮', type: 302, featureId: 5027, awardItems: thanks },
    { id: 301003, name: '側欄有禮', type: 302, featureId: 5026, awardItems: thanks },
    { id: 301004, name: '收藏有禮', type: 302, featureId: 5028, awardItems: thanks },
  ],
  { featureId: 'feature', awardItems: 'item' },
);
