import { button, label, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '個人資訊保護提示', width: 680, height: 440 }, [
  well({ x: 40, y: 62, width: 600, height: 236 }),
  label({ text: '是否需要退出遊戲？', fontSize: 26, centerX: 0, y: 62, height: 236 }),
  button({
    var: 'exitBtn',
    kind: 'secondary',
    label: '退出遊戲',
    centerX: -139,
    bottom: 46,
    width: 188,
    labelSize: 28,
  }),
  button({ var: 'stayBtn', label: '我再想想', centerX: 139, bottom: 46, width: 188, labelSize: 28 }),
]);
