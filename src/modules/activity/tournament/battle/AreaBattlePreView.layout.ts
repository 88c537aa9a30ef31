import { backButton, bottomBar, gold, node, panel, title, titleBar } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/area_battle.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Box', { var: 'top3View', left: 0, right: 0, bottom: 352, height: 250 }),
  panel({ left: 14, right: 14, bottom: 122, height: 214 }),
  title({ text: '距下一屆開啟', fontSize: 30, centerX: 0, bottom: 278, height: 44 }),
  node('Sprite', { var: 'timeBox', centerX: 0, bottom: 208, width: 640, height: 70 }),
  node('Sprite', { var: 'dateBox', centerX: 0, bottom: 174, width: 640, height: 40 }),
  node('Sprite', { var: 'ruleBox', centerX: 0, bottom: 138, width: 640, height: 40 }),
  titleBar({ title: '品劍大會', mark: '劍' }),
  bottomBar([
    backButton(),
    node('Button', {
      var: 'rule',
      skin: 'ui/battle/entry_question.png',
      label: '規則',
      right: 24,
      y: 9,
      width: 96,
      height: 96,
      labelFont: 'title',
      labelSize: 22,
      labelColors: gold[100],
      labelPadding: '58,0,0,0',
    }),
  ]),
]);
