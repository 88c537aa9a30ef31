import { list, node, panel, plate } from '@/component/layout';

const SHEET = 768;
const FOOT = 106;

export default node('View', { width: 720 }, [
  node('Image', { var: 'hallImg', width: 720, height: 660, bottom: SHEET + FOOT - 16 }),
  node('Box', { left: 0, right: 0, height: SHEET, bottom: FOOT }, [
    panel({ left: 8, right: 8, top: 0, bottom: 8, ridge: false }),
    list({ var: 'stageList', x: 26, y: 32, width: 668, height: 710, spaceY: 8, margin: '2,2,2,2' }),
    plate({ width: 260, height: 50, centerX: 0, y: -26 }),
    node('Sprite', { var: 'cdBox', y: -18 }),
  ]),
]);
