import { activityPage, iconButton, node } from '@/component/layout';

/** The panel of a `FloorShopView` on the lowest stage. */
export const FLOOR_SHOP = 452;

/** What lies on it: a line of wares, and enough of the next one to see that there is more. */
export const floorShopParts = [
  node('Box', { var: 'floorBox', x: 34, y: 12, width: 96, height: 40 }),
  node('Box', { var: 'noteBox', x: 134, y: 14, width: 478, height: 36 }),
  iconButton('rule', { var: 'detailBtn', width: 40, height: 40, x: 622, y: 12 }),
  node('Box', { var: 'wareBox', x: 8, y: 56, width: 676, height: FLOOR_SHOP - 70 }),
] as const;

/** The layout of one that is a page of a hub. */
export const floorShopPage = activityPage({ height: FLOOR_SHOP }, floorShopParts);
