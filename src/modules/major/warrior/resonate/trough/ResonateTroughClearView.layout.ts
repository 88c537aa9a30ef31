/*
 * Sets the hero's present state on the left and the later one on the right, with an arrow between,
 * the warning below them and the two buttons at the foot.
 */
import { button, node, popupFrame, skin, well } from '@/component/layout';

export default popupFrame({ title: '卸下夥伴', width: 600, height: 590 }, [
  well({ var: 'innBg', x: 36, y: 66, width: 528, height: 216 }),
  node('Box', { var: 'nowBox', x: 100, y: 88, width: 140, height: 180 }),
  skin('riseArrow', { centerX: 0, y: 124, width: 45, height: 33 }),
  node('Box', { var: 'afterBox', x: 360, y: 88, width: 140, height: 180 }),
  node('Box', { var: 'descBox', x: 36, y: 296, width: 528, height: 150 }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消', x: 60, bottom: 44 }),
  button({ var: 'okBtn', label: '確定', x: 320, bottom: 44 }),
]);
