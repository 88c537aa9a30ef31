import { label, node, onPaper, skin, smallButton, title, veil } from '@/component/layout';

const picture = { x: 16, y: 16, width: 640, height: 230 };

export default node('View', { width: 672, height: 352 }, [
  skin('wareSlip', { x: 0, y: 0, width: 672, height: 352 }),
  node('Image', { var: 'picture', ...picture }),
  node('Box', { var: 'lockBox', ...picture }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    skin('lock', { centerX: 0, centerY: 0, width: 48, height: 54 }),
  ]),
  title({ var: 'nameLabel', fontSize: 28, x: 28, y: 258, height: 40 }),
  label({ var: 'descLabel', fontSize: 20, color: onPaper.soft, x: 28, y: 300, height: 32 }),
  node('Box', { var: 'awardBox', x: 444, y: 262, width: 78, height: 70 }),
  smallButton({ var: 'button', x: 532, y: 272 }),
]);
