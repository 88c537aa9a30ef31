/*
 * Lists what each ending of a dream pays out, one row for each final stage. The row ids are what
 * the finishIds of dreamInfo refer to, so renumbering a row here breaks the link there.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Builds the pair of rewards by position, jade first: awards(50, 1000) gives 50 of 10100001 and
 * 1000 of 10100011.
 */
const awards = (jade: number, copper: number) => [
  { id: 10100001, num: jade },
  { id: 10100011, num: copper },
];

/** What the endings of the dreams bring. */
export default sheet<RowOf<'dreamFinishAward'>>(
  [
    { id: 1, stage: 102, awardItems: awards(50, 1000) },
    { id: 2, stage: 103, awardItems: awards(50, 2000) },
    { id: 3, stage: 201, awardItems: awards(50, 2000) },
    { id: 4, stage: 105, hide: true, awardItems: awards(100, 5000) },
  ],
  { stage: 'dreamStage', awardItems: 'item' },
);
