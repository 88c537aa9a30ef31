import { type RowOf, sheet } from '../../../game/sheet';

/** What the entry says, at a quest's status or from a level on. */
export default sheet<RowOf<'firstRechargeBubble'>>([
  { id: 1, level: 5, content: '任意儲值，即得夥伴相隨！' },
  { id: 2, level: 12, content: '首次儲值，三日有禮！' },
]);
