import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '猜大小', height: 610 }, [
  node('Image', { skin: 'ui/bg/favor_dice_bg.png', x: 40, y: 62, width: 592, height: 300 }),
  node('Box', { var: 'diceBox', x: 40, y: 62, width: 592, height: 300 }),
  node('Box', { var: 'textBox', x: 40, y: 380, width: 592, height: 48 }),
  label({ var: 'restLabel', fontSize: 21, color: onPaper.soft, centerX: 0, y: 428, height: 32 }),
  button({ var: 'selectBigBtn', label: '大', pays: true, x: 96, bottom: 46 }),
  button({ var: 'selectSmallBtn', kind: 'secondary', label: '小', pays: true, x: 356, bottom: 46 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 46 }),
]);
