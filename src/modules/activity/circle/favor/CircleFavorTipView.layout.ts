import { button, node, plate, title } from '@/component/layout';

export default node('View', { width: 672, height: 720 }, [
  node('Image', { skin: 'ui/bg/favor_level_bg.png', x: 12, y: 12, width: 648, height: 400 }),
  node('Box', { var: 'bodyBox', x: 12, y: 12, width: 648, height: 400 }),
  plate({ centerX: 0, y: 382, width: 360, height: 62 }),
  title({ var: 'nameLabel', fontSize: 28, color: '#F6E3AF', centerX: 0, y: 384, height: 58 }),
  node('Box', { var: 'rowsBox', x: 56, y: 470, width: 560, height: 120 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, y: 608 }),
]);
