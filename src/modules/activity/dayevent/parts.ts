import { list, node, tabBar } from '@/component/layout';

const LIST = { x: 170, y: 212, width: 500, height: 492 };

/** The points and their awards, the days at the left, and what the chosen one has. */
export const dayParts = [
  node('Box', { var: 'barBox', x: 24, y: 22, width: 644, height: 110 }),
  node('Box', { var: 'daysBox', x: 14, y: 142, width: 150, height: 560 }),
  tabBar({ x: 180, width: 480, y: 146 }),
  list({ var: 'questsList', ...LIST, spaceY: 8, margin: '2,2,2,2' }),
  list({ var: 'giftList', ...LIST, repeatX: 2, spaceX: 24, spaceY: 12, margin: '8,0,2,14' }),
] as const;
