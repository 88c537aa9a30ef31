import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '選擇號碼', mark: '數', height: 800 }, [
  node('Sprite', { var: 'numSp', x: 336, y: 92 }),
  node('Box', { var: 'keyBox', x: 141, y: 224, width: 390, height: 430 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 44 }),
]);
