import { bar, label, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '補充體力', mark: '力', height: 810 }, [
  title({ text: '當前體力', x: 44, y: 66, height: 40 }),
  bar({ var: 'staminaBar', x: 166, y: 71, width: 462, height: 30, color: 'Green' }),
  node('VBox', { var: 'wayBox', x: 30, y: 126, space: 8 }),
  label({ text: '每5分鐘恢復1體力', color: onPaper.soft, centerX: 0, bottom: 36, height: 34 }),
]);
