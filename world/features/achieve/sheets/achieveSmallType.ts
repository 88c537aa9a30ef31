import { type RowOf, sheet } from '../../../game/sheet';

/** Groups within the lists of achievements. */
export default sheet<RowOf<'achieveSmallType'>>(
  [
    { type: 101, name: '歷練' },
    { type: 102, name: '信譽' },
    { type: 103, name: '家業' },
    { type: 201, name: '山水' },
    { type: 202, name: '尋訪' },
    { type: 301, name: '勝負' },
    { type: 302, name: '擂台' },
    { type: 401, name: '不為人知' },
  ],
  {},
  ['type'],
);
