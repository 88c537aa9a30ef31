import { type RowOf, sheet } from '../../../game/sheet';

/** What the player looks forward to, one after another. The first waits for a quest, the next for a level and a day. */
export default sheet<RowOf<'featureForeshow'>>(
  [
    { id: 1, featureId: 1008, featureName: 'map', awardList: [{ id: 10100011, num: 2000 }] },
    {
      id: 2,
      featureId: 1005,
      featureName: 'trial',
      awardList: [
        { id: 10100001, num: 50 },
        { id: 10100011, num: 5000 },
      ],
    },
    { id: 3, featureId: 31020, featureName: 'summit', awardList: [{ id: 10100001, num: 100 }] },
  ],
  { featureId: 'feature', awardList: 'item' },
);
