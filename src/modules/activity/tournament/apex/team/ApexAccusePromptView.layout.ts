import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '申請隊長', mark: '隊', width: 600, height: 360 }, [
  node('Sprite', { var: 'textBox', x: 40, y: 76, width: 520, height: 90 }),
  node('Sprite', { var: 'countBox', x: 40, y: 172, width: 520, height: 36 }),
  button({ var: 'refuseBtn', kind: 'secondary', label: '拒絕', x: 66, bottom: 40 }),
  button({ var: 'agreeBtn', label: '同意', x: 314, bottom: 40 }),
]);
