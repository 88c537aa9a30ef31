import { button, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '入隊戰力', mark: '限', height: 350 }, [
  list({ var: 'limitList', x: 56, y: 62, width: 560, height: 134, repeatX: 3, spaceX: 10, spaceY: 10, scroll: 'none' }),
  button({ var: 'createBtn', label: '確定', centerX: 0, bottom: 42 }),
]);
