import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '當前使用', mark: '技', width: 600, height: 464 }, [
  node('Box', { var: 'infoBox', x: 36, y: 66 }),
  button({ var: 'unequipBtn', kind: 'secondary', label: '卸下', x: 60, bottom: 40 }),
  button({ var: 'replaceBtn', label: '替換', x: 320, bottom: 40 }),
]);
