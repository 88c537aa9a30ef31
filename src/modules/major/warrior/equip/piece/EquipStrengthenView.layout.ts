import { button, node, popupFrame, roundButton } from '@/component/layout';
import { slotBoard, smithy } from './layoutParts';

export default popupFrame({ title: '裝備強化', mark: '鍛', height: 880 }, [
  slotBoard(),
  smithy(222),
  roundButton({ var: 'chainBtn', skin: 'ui/warrior/round_strengthen.png', x: 556, y: 234 }),
  roundButton({ var: 'pathBtn', skin: 'ui/warrior/round_story.png', label: '詳情', x: 36, y: 234 }),
  roundButton({ var: 'resetBtn', skin: 'ui/warrior/round_reset.png', label: '重置', x: 556, y: 380 }),
  node('Box', { var: 'bottomBg', x: 56, y: 500, width: 560, height: 200 }),
  node('Box', { var: 'noteBox', x: 56, y: 716, width: 560, height: 36 }),
  node('Box', { var: 'leftBox', x: 80, y: 716, width: 220, height: 36 }),
  node('Box', { var: 'rightBox', x: 372, y: 716, width: 220, height: 36 }),
  button({ var: 'strengthenTenBtn', kind: 'secondary', pays: 'each', x: 80, y: 762 }),
  button({ var: 'strengthenBtn', label: '強化', pays: 'each', x: 372, y: 762 }),
]);
