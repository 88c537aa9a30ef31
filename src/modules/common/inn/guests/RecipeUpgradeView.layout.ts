import { button, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '食譜升級', mark: '棧', height: 800 }, [
  node('Box', { var: 'lightBox', x: 336, y: 160, width: 0, height: 0 }),
  node('Image', { var: 'picture', x: 226, y: 50, width: 220, height: 220 }),
  title({ var: 'nameLabel', fontSize: 32, centerX: 0, y: 272, height: 48 }),
  node('Box', { var: 'rowsBox', x: 36, y: 332, width: 600, height: 210 }),
  node('Box', { var: 'costBox', x: 36, y: 556, width: 600, height: 120 }),
  node('Box', { var: 'noteBox', x: 36, y: 600, width: 600, height: 50 }),
  button({ var: 'upgradeBtn', label: '升級', pays: true, centerX: 0, y: 692 }),
  title({ var: 'maxLabel', text: '已滿級', fontSize: 30, color: onPaper.warn, centerX: 0, y: 600, height: 60 }),
]);
