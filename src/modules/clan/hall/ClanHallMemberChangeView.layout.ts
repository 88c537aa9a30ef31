import { board, button, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '成員調整', mark: '盟', height: 780 }, [
  board({ x: 28, y: 60, width: 616, height: 184 }),
  node('Sprite', { var: 'headView', x: 48, y: 76 }),
  node('Box', { var: 'nameBox', x: 220, y: 76, width: 400, height: 42 }),
  node('Box', { var: 'posBox', x: 220, y: 122, width: 400, height: 32 }),
  node('Box', { var: 'weekBox', x: 220, y: 156, width: 400, height: 32 }),
  node('Box', { var: 'fcBox', x: 220, y: 190, width: 400, height: 32 }),
  list({ var: 'posList', x: 26, y: 262, width: 620, height: 380, margin: '2,2,2,2', spaceY: 8 }),
  button({ var: 'returnBtn', label: '返回', kind: 'secondary', x: 92, y: 664 }),
  button({ var: 'outBtn', label: '踢出仙盟', x: 360, y: 664 }),
]);
