import { type RowOf, sheet } from '../../../game/sheet';

/** Features whose opening is announced, the first ones first. */
export default sheet<RowOf<'featurePreview'>>(
  [
    { featureId: 1004, eject: true, order: 1 },
    { featureId: 5008, eject: true, order: 2 },
    { featureId: 1008, eject: false, order: 3 },
    { featureId: 1002, eject: true, order: 4 },
    { featureId: 18001, eject: false, order: 5 },
    { featureId: 1005, eject: true, order: 6 },
    { featureId: 100306, eject: true, order: 7 },
    { featureId: 7001, eject: true, order: 8 },
    { featureId: 19001, eject: true, order: 9 },
    { featureId: 100305, eject: true, order: 10 },
    { featureId: 100217, eject: true, order: 11 },
    { featureId: 10040107, eject: true, order: 12 },
  ],
  { featureId: 'feature' },
  ['featureId'],
);
