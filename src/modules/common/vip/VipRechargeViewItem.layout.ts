import { node, skin, smallButton } from '@/component/layout';

export default node('View', { width: 206, height: 296 }, [
  skin('wareCard', { left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'titleBox', left: 12, right: 12, y: 0, height: 46 }),
  node('Image', { var: 'heap', x: 3, y: 48, width: 200, height: 172 }),
  smallButton({ var: 'button', left: 22, right: 22, bottom: 18, height: 52, labelSize: 26 }),
]);
