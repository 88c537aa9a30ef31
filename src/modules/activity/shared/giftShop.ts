import { activityPage, activityScreen, emptyNote, node } from '@/component/layout';

/** Two whole lines of packs. */
const PAGE = { height: 828 };
const parts = [
  node('Box', { var: 'giftBox', x: 0, y: 12, width: 692, height: 804 }),
  emptyNote({ text: '暫無禮包', centerX: 0, centerY: 0 }),
] as const;

/** The layout of a `GiftShopView` that is a page of a hub. */
export const giftPage = activityPage(PAGE, parts);
/** And of one that a button opens. */
export const giftScreen = activityScreen(PAGE, parts);
