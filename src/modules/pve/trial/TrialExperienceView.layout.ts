import { node, skin, tabBar } from '@/component/layout';

const cloud = <const Var extends string>(name: Var, skin: string, x: number, centerY: number) =>
  node('Image', { var: name, skin, x, centerY, width: 380, height: 110 });

export default node('View', { width: 720 }, [
  cloud('farCloud', 'ui/bg/trial_cloud_1.png', 330, -130),
  cloud('nearCloud', 'ui/bg/trial_cloud_2.png', -40, 400),
  node('Sprite', { var: 'trailView' }),
  node('Sprite', { var: 'itemView' }),
  // They stand on the navigation bar.
  tabBar({ x: 14, bottom: 104 }),
  // The player's head and his resources lie on it.
  skin('lacquerTop', { left: 0, right: 0, top: 0, height: 104 }),
]);
