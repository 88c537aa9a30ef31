import {
  bottomBar,
  button,
  gold,
  iconButton,
  ink,
  node,
  plate,
  roundButton,
  title,
  titleBar,
  veil,
} from '@/component/layout';
import { entry } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/apex_battle.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Sprite', { var: 'standBox', left: 0, right: 0, bottom: 388, height: 260 }),
  node('Box', { var: 'teamBox', centerX: 0, bottom: 664, width: 300, height: 50 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'teamLabel', fontSize: 26, color: gold[100], centerX: 0, y: 4, height: 40 }),
  ]),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'infoBg', x: 14, top: 98, width: 580, height: 128 }, [
    veil({ x: 0, y: 0, width: 580, height: 128 }),
    node('Sprite', { var: 'descBox', x: 20, y: 10, width: 540, height: 72 }),
    node('Sprite', { var: 'timeBox', x: 20, y: 84, width: 540, height: 34 }),
  ]),
  roundButton({ var: 'ruleBtn', skin: 'ui/battle/round_question.png', label: '規則', right: 16, top: 100 }),
  button({ var: 'actBtn', label: '組建隊伍', centerX: 0, bottom: 130, width: 260, height: 84, labelSize: 34 }),
  title({
    var: 'noteLabel',
    fontSize: 28,
    color: gold[100],
    stroke: 5,
    strokeColor: ink[900],
    centerX: 0,
    bottom: 150,
    height: 44,
  }),
  titleBar({ title: '三才縱橫', mark: '才' }),
  bottomBar([
    iconButton('back', { var: 'backBtn', x: 23, bottom: 11 }),
    node('Sprite', { var: 'btnBox', y: 9, height: 96 }, [
      entry('teamBtn', 'person', '隊伍'),
      entry('recruitBtn', 'talisman', '招募'),
      entry('strengBtn', 'hammer', '強化'),
      entry('formationBtn', 'flag', '佈陣'),
      entry('awardBtn', 'box', '獎勵'),
      entry('worshipBtn', 'censer', '膜拜'),
      entry('shopBtn', 'stall', '商店'),
    ]),
  ]),
]);
