import { button, node, plate, title } from '@/component/layout';

export default node('View', { width: 672, height: 830 }, [
  node('Image', { skin: 'ui/bg/favor_level_bg.png', x: 12, y: 12, width: 648, height: 400 }),
  node('Box', { var: 'bodyBox', x: 12, y: 12, width: 648, height: 400 }),
  plate({ centerX: 0, y: 382, width: 330, height: 62 }),
  node('Box', { var: 'heartView', x: 158, y: 374, width: 76, height: 69 }),
  title({ var: 'levelLabel', fontSize: 30, color: '#F6E3AF', x: 250, y: 384, width: 220, height: 58 }),
  node('Box', { var: 'rowsBox', x: 56, y: 470, width: 560, height: 200 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, y: 712 }),
]);
