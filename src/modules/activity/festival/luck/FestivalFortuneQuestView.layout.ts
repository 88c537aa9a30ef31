import { button, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '每日任務', mark: '福', height: 760 }, [
  node('Box', { var: 'countBg', x: 40, y: 76, width: 300, height: 40 }),
  list({ var: 'questList', x: 26, y: 126, width: 620, height: 500, spaceY: 8 }),
  button({ var: 'btnRecharge', label: '前往儲值', centerX: 0, bottom: 40 }),
]);
