import { bottomBar, iconButton, node, titleBar } from '@/component/layout';
import { entry } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/area_battle.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  titleBar({ title: '品劍大會', mark: '劍' }),
  bottomBar([
    iconButton('back', { var: 'returnBtn', x: 23, bottom: 11 }),
    node('Sprite', { var: 'btnBox', y: 9, height: 96 }, [
      entry('scoreRankBtn', 'podium', '排行'),
      entry('logBtn', 'scroll', '戰報'),
      entry('teamBtn', 'flag', '佈陣'),
      entry('worshipBtn', 'censer', '膜拜'),
      entry('shopBtn', 'stall', '商店'),
    ]),
  ]),
]);
