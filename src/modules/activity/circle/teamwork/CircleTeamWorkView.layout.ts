/*
 * Puts the tabs and the pack button in one row above the award list. The list is 644 wide, as is a
 * CircleTeamWorkViewItem card.
 */
import { activityPage, emptyNote, list, node, smallButton, tabBar } from '@/component/layout';

export default activityPage({ height: 772 }, [
  tabBar({ x: 26, y: 16, width: 320 }),
  smallButton({ var: 'shopBtn', label: '同心禮包', right: 26, y: 20, width: 150, height: 52 }),
  node('Image', { skin: 'ui/kit/rowHead.png', sizeGrid: '10,10,10,10', x: 24, y: 76, width: 644, height: 4 }),
  list({ var: 'listView', x: 24, y: 84, width: 644, height: 672, repeatX: 1, spaceY: 10, margin: '6,0,6,0' }),
  emptyNote({ text: '暫無商品', centerX: 0, centerY: 0 }),
]);
