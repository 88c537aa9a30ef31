/*
 * Lays out the activity page with tabs, progress, final award and list, and then puts the bottom
 * bar behind the page's own children.
 */
import { activityPage, backButton, bar, bottomBar, list, node, tabBar } from '@/component/layout';

const page = activityPage({ height: 700 }, [
  tabBar({ x: 30, y: 22, width: 340 }),
  bar({ var: 'progressBar', x: 376, y: 38, width: 206 }),
  node('Sprite', { var: 'targetBox', x: 594, y: 16 }),
  list({ var: 'listView', x: 24, y: 94, width: 644, height: 584, spaceY: 8, margin: '2,2,2,2' }),
]);

export default { ...page, child: [...page.child!, bottomBar([backButton()])] };
