import { node, skin, smallButton } from '@/component/layout';

export default node('View', { width: 212, height: 386 }, [
  skin('wareCard', { var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  skin('ridge', { left: 7, right: 7, bottom: 7, height: 56 }),
  node('Box', { var: 'titleBox', left: 14, right: 14, y: 0, height: 46 }),
  node('Box', { var: 'discBox', left: 0, right: 0, y: 0 }),
  node('Box', { var: 'limitBox', left: 12, right: 12, bottom: 76, height: 28 }),
  smallButton({ var: 'button', left: 26, right: 26, bottom: 22, height: 50, labelSize: 26 }),
]);
