import { node, panel, skin } from '@/component/layout';

/** Above the bar at the foot. On higher stages peaks show over it. */
const [FOOT, PANEL] = [122, 1052];

export default node('View', { width: 720 }, [
  node('Image', { skin: 'clan/bg/rank.jpg', bottom: FOOT + PANEL - 40 }),
  skin('page', { left: 0, right: 0, bottom: 0, height: FOOT + PANEL - 30 }),
  panel({ x: 14, bottom: FOOT, width: 692, height: PANEL }),
  node('Box', { var: 'pageBox', x: 34, bottom: FOOT + 20, width: 652, height: PANEL - 40 }),
]);
