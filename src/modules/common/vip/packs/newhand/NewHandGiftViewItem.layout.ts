import { node, smallButton } from '@/component/layout';

export default node('View', { width: 680, height: 178 }, [
  node('Image', { var: 'ground', x: 0, y: 0, width: 680, height: 178 }),
  node('Box', { var: 'titleBox', x: 176, y: 16, width: 230, height: 44 }),
  node('Box', { var: 'limitBox', x: 176, y: 142, width: 290, height: 26 }),
  node('Box', { var: 'awardBox', x: 176, y: 66, width: 302, height: 72 }),
  node('Box', { var: 'rateBox', x: 500, y: 22, width: 160, height: 56, rotation: -6 }),
  smallButton({ var: 'button', x: 508, y: 96, width: 148, height: 56, labelSize: 26 }),
  node('Box', { var: 'stampBox', x: 582, y: 124 }),
]);
