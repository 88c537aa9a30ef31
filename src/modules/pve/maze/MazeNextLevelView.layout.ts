import { button, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '本層提示', mark: '迷', width: 640, height: 480 }, [
  node('Sprite', { var: 'questionSp', x: 30, y: 62, width: 580, height: 48 }),
  well({ x: 32, y: 118, width: 576, height: 234 }),
  node('Box', { var: 'rowBox', x: 42, y: 126, width: 556, height: 218 }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消', x: 82, y: 376 }),
  button({ var: 'yesBtn', label: '前往下一層', x: 338, y: 376 }),
]);
