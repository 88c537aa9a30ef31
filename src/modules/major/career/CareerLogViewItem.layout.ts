import { node, skin } from '@/component/layout';

export default node('View', { width: 660, height: 128 }, [
  skin('row', { var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'photoImg', x: 22, y: 24, width: 142, height: 80 }),
  skin('cardFrame0', { var: 'frameImg', x: 14, y: 16, width: 158, height: 96 }),
  node('Image', { var: 'newImg', skin: 'ui/custom/new.png', x: 148, y: 4, width: 42, height: 42 }),
  node('Box', { var: 'textBox', x: 190, y: 10, width: 452, height: 70 }),
  node('Box', { var: 'lastBox', x: 190, y: 82, width: 452, height: 34 }),
]);
