import { button, node, popupFrame, title } from '@/component/layout';

const line = <const Var extends string>(name: Var, y: number, height: number) =>
  node('Box', { var: name, x: 48, y, width: 524, height });

export default popupFrame({ title: '客人詳情', mark: '棧', width: 620, height: 800 }, [
  node('Image', { skin: 'ui/bg/inn_nook_bg.png', sizeGrid: '10,10,10,10', x: 32, y: 56, width: 556, height: 320 }),
  node('Box', { var: 'roleBox', x: 310, y: 346, width: 0, height: 0 }),
  title({ var: 'nameLabel', fontSize: 32, centerX: 0, y: 388, height: 48 }),
  line('descBox', 446, 76),
  line('likesBox', 530, 40),
  line('gainBox', 574, 40),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 44 }),
]);
