import { button, gold, node, roundButton, title, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', width: 720, height: 1580, bottom: 0 }),
  node('Image', { var: 'sword', centerX: 0, width: 180 }),
  node('Sprite', { var: 'sunBox', x: 360 }),
  title({
    var: 'titleLabel',
    fontSize: 40,
    color: gold[100],
    stroke: 6,
    strokeColor: '#1A1D26',
    centerX: 0,
    top: 94,
    height: 52,
  }),
  veil({ centerX: 0, top: 150, width: 480, height: 38 }),
  node('Sprite', { var: 'timeView', centerX: 0, top: 150, width: 460, height: 38 }),
  node('Sprite', { var: 'tableBox', top: 198, height: 54 }),
  node('Box', { var: 'treeInfoBg', left: 9, right: 9, bottom: 250 }),
  node('Sprite', { var: 'content', left: 20, right: 20, bottom: 206, height: 40 }),
  button({ var: 'cheerBtn', label: '前往競猜', centerX: 0, bottom: 120 }),
  roundButton({ var: 'recordBtn', skin: 'ui/battle/round_scroll.png', label: '戰績', left: 18, bottom: 116 }),
  roundButton({ var: 'awardBtn', skin: 'ui/battle/round_box.png', label: '排名獎', left: 108, bottom: 116 }),
  roundButton({ var: 'ruleBtn', skin: 'ui/battle/round_question.png', label: '規則', right: 108, bottom: 116 }),
  roundButton({ var: 'inspireBtn', skin: 'ui/battle/round_drum.png', label: '鼓舞', right: 18, bottom: 116 }),
]);
