import { button, node, panel, skin, title, titleBoard } from '@/component/layout';

const sun = { x: 260, y: 180, anchorX: 0.5, anchorY: 0.5 };

export default node('View', { width: 520, height: 600 }, [
  node('Sprite', { var: 'raysView', x: 260, y: 40 }),
  panel({ var: 'bg', width: 520, height: 600, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
  titleBoard({ title: '習得技能', mark: '悟' }),
  skin('discHalo', { var: 'haloView', ...sun }),
  skin('disc', sun),
  node('Box', { var: 'iconBox', x: 207, y: 127 }),
  title({ var: 'nameLabel', fontSize: 36, centerX: 0, y: 300, height: 50 }),
  node('Box', { var: 'descTxt', x: 60, y: 366, width: 400 }),
  button({ var: 'okBtn', label: '確定', centerX: 0, bottom: 40 }),
]);
