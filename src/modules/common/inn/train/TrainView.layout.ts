import { backButton, bottomBar, iconButton, node, scrollPanel, titleBar, veil } from '@/component/layout';
import { skins } from '@/component/layout/skins';

export default node('View', { width: 720 }, [
  scrollPanel({ var: 'yardPanel', left: 0, right: 0, top: 0, bottom: skins.lacquerBottom.height }, [
    node('Image', { skin: 'ui/bg/train_bg.jpg', x: 0, y: 0, width: 720, height: 1580 }),
    node('Sprite', { var: 'roomBox', x: 0, y: 0, width: 720, height: 1580 }),
  ]),
  titleBar({ title: '練功房', mark: '武' }),
  veil({ x: 100, top: 94, width: 520, height: 46 }),
  node('Box', { var: 'useBox', x: 110, top: 94, width: 500, height: 46 }),
  iconButton('rule', { var: 'ruleBtn', right: 20, top: 92 }),
  bottomBar([backButton()]),
]);
