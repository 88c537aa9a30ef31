import { button, node, onPaper, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '升級傢俱', mark: '棧', height: 860 }, [
  node('Box', { var: 'pictureBox', x: 36, y: 62, width: 600, height: 250 }),
  title({ var: 'nameLabel', fontSize: 30, centerX: 0, y: 322, height: 44 }),
  node('Box', { var: 'rowsBox', x: 36, y: 376, width: 600, height: 160 }),
  well({ x: 36, y: 556, width: 600, height: 56 }),
  node('Box', { var: 'expBox', x: 56, y: 556, width: 560, height: 56 }),
  node('Box', { var: 'costBox', x: 36, y: 628, width: 600, height: 110 }),
  button({ var: 'upgradeBtn', label: '升級', pays: true, centerX: 0, y: 752 }),
  title({ var: 'maxLabel', text: '已滿級', fontSize: 30, color: onPaper.warn, centerX: 0, y: 676, height: 60 }),
  node('Box', { var: 'clockBox', centerX: 0, y: 690, width: 0, height: 0 }),
]);
