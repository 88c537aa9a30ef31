import { bottomBar, button, iconButton, node, roundButton, titleBar, veil } from '@/component/layout';
import { entry } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/dragon_battle.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Sprite', { var: 'standBox', left: 0, right: 0, bottom: 388, height: 260 }),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'infoBg', x: 14, top: 98, width: 580, height: 128 }, [
    veil({ x: 0, y: 0, width: 580, height: 128 }),
    node('Sprite', { var: 'descBox', x: 20, y: 10, width: 540, height: 72 }),
    node('Sprite', { var: 'timeBox', x: 20, y: 84, width: 540, height: 34 }),
  ]),
  roundButton({ var: 'gameNameBtn', skin: 'ui/battle/round_chart.png', label: '賽區', right: 16, top: 100 }),
  roundButton({ var: 'ruleBtn', skin: 'ui/battle/round_question.png', label: '規則', right: 16, top: 196 }),
  button({ var: 'enrollBtn', label: '報名', centerX: 0, bottom: 130, width: 260, height: 84, labelSize: 34 }),
  titleBar({ title: '潛龍會', mark: '龍' }),
  bottomBar([
    iconButton('back', { var: 'backBtn', x: 23, bottom: 11 }),
    node('Sprite', { var: 'btnBox', y: 9, height: 96 }, [
      entry('recruitBtn', 'talisman', '招募'),
      entry('strengBtn', 'hammer', '強化'),
      entry('teamBtn', 'flag', '佈陣'),
      entry('awardBtn', 'box', '獎勵'),
      entry('worshipBtn', 'censer', '膜拜'),
      entry('shopBtn', 'stall', '商店'),
    ]),
  ]),
]);
