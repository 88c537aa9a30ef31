import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '場次調整', mark: '陣', height: 560 }, [
  node('Box', { var: 'groupView', x: 22, y: 66, width: 628, height: 370 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, y: 456 }),
]);
