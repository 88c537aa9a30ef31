import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '重置關卡', mark: '幻', height: 410 }, [
  node('Sprite', { var: 'txtView', x: 40, y: 72, width: 592, height: 80 }),
  label({ var: 'surviveLabel', fontSize: 22, color: onPaper.soft, x: 44, y: 172, height: 56 }),
  button({
    var: 'pathFight',
    label: '繼續挑戰',
    kind: 'secondary',
    labelSize: 24,
    right: 40,
    y: 170,
    width: 170,
    height: 58,
  }),
  button({ var: 'cancelBtn', label: '取 消', kind: 'secondary', x: 96, bottom: 74 }),
  button({ var: 'yesBtn', label: '重 置', right: 96, bottom: 74 }),
  node('Sprite', { var: 'countView', x: 340, bottom: 32, width: 292, height: 30 }),
]);
