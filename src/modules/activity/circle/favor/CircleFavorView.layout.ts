import { activityPage, button, itemCell, node, title } from '@/component/layout';

export default activityPage({ height: 376 }, [
  itemCell({ var: 'selectBg', x: 30, y: 26 }),
  title({ var: 'nameLabel', fontSize: 30, x: 156, y: 26, height: 44 }),
  node('Box', { var: 'expBox', x: 156, y: 84, width: 504, height: 40 }),
  node('Box', { var: 'favorBg', x: 30, y: 148, width: 632, height: 110 }),
  node('Box', { var: 'hintBox', x: 30, y: 150, width: 632, height: 100 }),
  node('Box', { var: 'cdBg', x: 30, y: 288, width: 290, height: 50 }),
  button({ var: 'selectBtn', label: '選擇夥伴', kind: 'secondary', x: 226, y: 274, width: 200 }),
  button({ var: 'lockBtn', label: '指定', x: 440, y: 274 }),
  button({ var: 'interactBtn', label: '互動', x: 440, y: 274 }),
]);
