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
    { featureId: 12001, eject: true, order: 9 },
    { featureId: 19001, eject: true, order: 10 },
    { featureId: 7002, eject: true, order: 11 },
    { featureId: 10050107, eject: true, order: 12 },
    { featureId: 15001, eject: true, order: 13 },
    { featureId: 100305, eject: true, order: 14 },
    { featureId: 10050103, eject: true, order: 15 },
    { featureId: 100217, eject: true, order: 16 },
    { featureId: 10050106, eject: true, order: 17 },
    { featureId: 10040104, eject: true, order: 18 },
    { featureId: 100307, eject: true, order: 19 },
    { featureId: 10050108, eject: true, order: 20 },
    { featureId: 10040107, eject: true, order: 21 },
    { featureId: 10050104, eject: true, order: 22 },
    { featureId: 13001, eject: true, order: 23 },
    { featureId: 21001, eject: true, order: 24 },
    { featureId: 31020, eject: true, order: 25 },
  ],
  { featureId: 'feature' },
  ['featureId'],
);
