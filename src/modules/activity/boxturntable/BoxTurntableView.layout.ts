import { button, iconButton, node, title, veil } from '@/component/layout';
import { gold, ink } from '@/component/layout/tokens';

export default node('View', { width: 640, height: 860 }, [
  node('Image', { var: 'bg', x: 0, y: 90, width: 640, height: 640 }),
  title({
    var: 'titleLabel',
    centerX: 0,
    y: 0,
    height: 76,
    fontSize: 52,
    color: gold[100],
    stroke: 9,
    strokeColor: ink[900],
  }),
  node('Box', { var: 'wheelBox', x: 70, y: 160, width: 500, height: 500 }),
  veil({ var: 'countGround', centerX: 0, y: 734, width: 220, height: 38 }),
  node('Box', { var: 'countBox', centerX: 0, y: 735, width: 200, height: 36 }),
  button({ var: 'tenBtn', label: '開啟十個', pays: true, centerX: 0, y: 780, width: 240 }),
  iconButton('close', { var: 'closeBtn', right: 20, y: 96 }),
]);
