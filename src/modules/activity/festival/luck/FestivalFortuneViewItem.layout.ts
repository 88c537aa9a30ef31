import { node, smallButton } from '@/component/layout';

export default node('View', { width: 216, height: 270 }, [
  node('Box', { var: 'ground', x: 0, y: 0, width: 216, height: 270 }),
  node('Box', { var: 'nameBox', x: 12, y: 0, width: 192, height: 46 }),
  node('Box', { var: 'awardBox', x: 60, y: 62, width: 96, height: 96 }),
  node('Box', { var: 'infoBox', x: 6, y: 164, width: 204, height: 34 }),
  smallButton({ var: 'joinBtn', label: '參與', pays: true, centerX: 0, y: 204 }),
  node('Sprite', { var: 'joined', x: 108, y: 226 }),
]);
