import { type RowOf, sheet } from '../../../game/sheet';

/** What the endings of the dreams bring. */
export default sheet<RowOf<'dreamFinishAward'>>(
  [
    { id: 1, stage: 102, awardItems: [{ id: 10100001, num: 50 }] },
    { id: 2, stage: 103, awardItems: [{ id: 10100011, num: 2000 }] },
    { id: 3, stage: 201, awardItems: [{ id: 10100001, num: 50 }] },
  ],
  { stage: 'dreamStage', awardItems: 'item' },
);
