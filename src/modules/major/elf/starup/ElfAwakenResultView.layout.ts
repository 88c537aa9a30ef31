import { button, node } from '@/component/layout';

export default node('View', { width: 600, height: 760 }, [
  node('Sprite', { var: 'figureBox', x: 300, y: 290 }),
  node('Box', { var: 'rowsBox', x: 40, y: 382, width: 520, height: 230 }),
  button({ var: 'okBtn', label: '確定', centerX: 0, bottom: 40 }),
]);
