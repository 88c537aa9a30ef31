import { button, heading, list, node, popupFrame, title, well } from '@/component/layout';

export default popupFrame({ title: '殘魂', mark: '魂', height: 510 }, [
  node('Box', { var: 'bandView', x: 22, y: 52, width: 628, height: 136 }),
  title({ var: 'nameLabel', fontSize: 32, x: 48, y: 70, height: 44 }),
  node('Box', { var: 'descBox', x: 48, y: 120, width: 440, height: 58 }),
  node('Box', { var: 'itemBox', x: 530, y: 66, width: 104, height: 104 }),
  heading({ text: '可凝聚為以下禦魂之一', centerX: 0, y: 208, width: 400 }),
  well({ x: 30, y: 250, width: 612, height: 136 }),
  list({ var: 'awardList', x: 85, y: 274, width: 502, height: 88, repeatY: 1, spaceX: 50, scroll: 'none' }),
  button({ var: 'backBtn', kind: 'secondary', label: '返回', centerX: 0, y: 408 }),
]);
