import { heading, label, node, onPaper, skin, title } from '@/component/layout';

export default node('View', { width: 600, height: 520 }, [
  heading({ text: '獲得獎勵', left: 0, right: 0, y: 52 }),
  node('Image', { var: 'photoImg', x: 128, y: 106, width: 344, height: 204 }),
  skin('cardFrame0', { var: 'frameImg', x: 120, y: 98, width: 360, height: 220 }),
  node('Image', { var: 'newImg', skin: 'ui/custom/new.png', x: 452, y: 82, width: 48, height: 48 }),
  title({ var: 'nameLabel', fontSize: 32, centerX: 0, y: 330, height: 44 }),
  label({ var: 'weightLabel', fontSize: 24, color: onPaper.number, centerX: 0, y: 374, height: 34 }),
  node('Box', { var: 'barBox', x: 60, y: 426, width: 480, height: 28 }),
  label({ var: 'expLabel', fontSize: 22, color: onPaper.warn, right: 60, y: 458, height: 30 }),
]);
