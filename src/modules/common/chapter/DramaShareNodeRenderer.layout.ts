import { gold, node, onDark, skin, smallButton, title, veil, well } from '@/component/layout';

const picture = { x: 18, y: 70, width: 300, height: 366 };

export default node('View', { width: 336, height: 458 }, [
  skin('wareCard', { x: 4, y: 4, width: 328, height: 448 }),
  title({ var: 'descLabel', color: gold[100], centerX: 0, y: 4, height: 46 }),
  well(picture),
  skin('lock', { var: 'lockImg', centerX: 0, y: 220, width: 48, height: 54 }),
  node('Image', { var: 'picture', ...picture }),
  node('Box', { var: 'awardBox', ...picture }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0, alpha: 0.8 }),
    title({ var: 'awardLabel', fontSize: 24, color: onDark.text, centerX: 0, y: 222, height: 32 }),
  ]),
  smallButton({ var: 'shareBtn', label: '分享', centerX: 0, y: 370 }),
]);
