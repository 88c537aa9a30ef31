import { type RowOf, sheet } from '../../../game/sheet';

/** The kinds of rank lists. */
export default sheet<RowOf<'rank'>>(
  [
    { id: 1, title: '等級榜', order: 2, content: '{0}級', list: true },
    { id: 2, title: '客棧榜', order: 10, content: '客棧{0}級', list: true, feature: 1002 },
    { id: 3, title: '戰力榜', order: 1, list: true },
    { id: 4, title: '仙盟榜', order: 3, content: '{0}級', list: true, feature: 7001 },
    { id: 22, title: '幻境榜', order: 11, content: '第{0}重', list: true },
    { id: 50, title: '五靈榜', order: 12, content: '{0}層', list: true, feature: 1005010201 },
    { id: 51, title: '共鳴榜', order: 20, content: '{0}分', area: true },
    { id: 52, title: '試鋒傷害榜', order: 22, content: '{0}' },
    { id: 53, title: '神樹榜', order: 21, content: '{0}層', area: true },
    { id: 54, title: '首領傷害榜', order: 22, content: '{0}', area: true },
  ],
  { feature: 'feature' },
);
