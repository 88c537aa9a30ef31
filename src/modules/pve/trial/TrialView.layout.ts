/*
 * Lays the map at the bottom, a full-size layer above it and the tabs on top.
 */
import { node, tabBar } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/trial_map.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  tabBar({ centerX: 0, y: 112 }),
]);
