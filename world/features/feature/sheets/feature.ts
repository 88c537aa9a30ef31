import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Everything a player can reach; each area has its own rows. A child's id is its parent's with one or two digits more,
 * unless the parent names its `children`; `order` places it among the tabs or buttons beside it.
 */
export default sheet<RowOf<'feature'>>(
  [
    { id: 27001, name: '功能預告', order: 100 },
    { id: 31007, name: '資源找回', order: 140, pos: 12, group: '福利', displayLevel: 18, level: 20 },
  ],
  {
    activity: 'activity',
    areaActivity: 'areaActivity',
    regionActivity: 'regionActivity',
    children: 'feature',
    quests: 'quests',
  },
);
