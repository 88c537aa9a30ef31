import { backButton, bottomBar, button, iconButton, node, roundButton, titleBar } from '@/component/layout';
import { paperBox } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/form_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Box', { var: 'showBox', left: 0, right: 0, top: 330, bottom: 256 }),
  node('Box', { var: 'tabView', x: 0, y: 84, width: 720, height: 256 }),
  node('Box', { var: 'markBox', x: 604, y: 366 }),
  roundButton({ var: 'infoBtn', skin: 'ui/warrior/round_story.png', label: '生平', x: 618, y: 430 }),
  paperBox({ height: 140 }, [node('Box', { var: 'skillBox', x: 28, y: 25, width: 636, height: 90 })]),
  titleBar({ title: '形態', mark: '俠' }),
  bottomBar([
    backButton(),
    iconButton('rule', { var: 'ruleBtn', x: 122, y: 30 }),
    node('Sprite', { var: 'barView', x: 212, y: 44 }),
    button({ var: 'changeBtn', pays: true, x: 478, bottom: 12 }),
  ]),
]);
