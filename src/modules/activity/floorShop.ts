import { activityPage, iconButton, node } from '@/component/layout';

/** The panel of a `FloorShopView`. */
export const FLOOR_SHOP = 452;

/** What lies on it. The line at its foot goes as far as `end`. */
export const floorShopParts = (end = 640) =>
  [
    node('Box', { var: 'floorBox', x: 34, y: 12, width: 430, height: 40 }),
    node('Box', { var: 'wareBox', x: 8, y: 52, width: 676, height: 348 }),
    node('Box', { var: 'bottomView', x: 30, y: 404, width: end - 80, height: 36 }),
    iconButton('rule', { var: 'detailBtn', width: 40, height: 40, x: end - 40, y: 402 }),
  ] as const;

/** The layout of one that is a page of a hub. */
export const floorShopPage = activityPage({ height: FLOOR_SHOP }, floorShopParts());
