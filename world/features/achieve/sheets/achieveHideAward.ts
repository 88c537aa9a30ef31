import { type RowOf, sheet } from '../../../game/sheet';

/** What hidden achievements bring, by how many were found. */
export default sheet<RowOf<'achieveHideAward'>>(
  [
    { id: 1, achieveCount: 1, awards: [{ id: 10100001, num: 20 }] },
    { id: 2, achieveCount: 2, level: 20, awards: [{ id: 34000020, num: 10 }] },
    { id: 3, achieveCount: 3, majorQuest: 10000110, awards: [{ id: 32000003, num: 1 }] },
    { id: 4, achieveCount: 4, awards: [{ id: 10100001, num: 100 }] },
    { id: 5, achieveCount: 5, awards: [{ id: 34000022, num: 2 }] },
    { id: 6, achieveCount: 6, awards: [{ id: 34000021, num: 1 }] },
  ],
  { majorQuest: 'quests', awards: 'item' },
);
