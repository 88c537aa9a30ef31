import { button, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '冠軍競猜', mark: '猜', height: 690 }, [
  node('Sprite', { var: 'nameBox', x: 40, y: 50, width: 592, height: 44 }),
  list({ var: 'itemList', scroll: 'none', x: 24, y: 102, width: 624, height: 430, spaceY: 14 }),
  button({ var: 'freeBtn', label: '免費支持', kind: 'secondary', x: 74, bottom: 42 }),
  button({ var: 'consumeBtn', label: '靈玉支持', pays: true, x: 378, bottom: 42 }),
  node('Sprite', { var: 'txtView', x: 378, bottom: 122, width: 220, height: 34 }),
]);
