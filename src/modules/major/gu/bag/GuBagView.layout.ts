import { node, onPaper, panel, title } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

/** Below the shelf with the jars. */
const PAPER = HEAD + 178;

export default node('View', { width: 720 }, [
  node('Panel', { x: 0, y: HEAD, width: 720, height: PAPER + 26 - HEAD }, [
    node('Image', { skin: 'ui/bg/gu_garden_bg.jpg', x: 0, y: -14, width: 720, height: 360 }),
  ]),
  panel({ left: 14, right: 14, top: PAPER, bottom: FOOT, ridge: true }),
  node('Box', { var: 'filterBox', x: 42, y: PAPER + 20 }),
  title({ text: '點擊靈蠱可鎖定或展示', fontSize: 22, color: onPaper.soft, right: 44, y: PAPER + 28, height: 40 }),
  node('Box', { var: 'gridBox', x: 32, width: 656, top: PAPER + 88, bottom: FOOT + 18 }),
]);
