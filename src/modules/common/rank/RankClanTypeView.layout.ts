import { backButton, board, emptyNote, list, node, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '仙盟榜', mark: '盟', width: 720, height: 1094 }, [
  node('Image', { var: 'topImage', skin: 'ui/bg/rank_top3_bg.jpg', x: 32, y: 44, width: 656, height: 364 }),
  node('Sprite', { var: 'podium', x: 32, y: 44 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', x: 46, y: 58, width: 52, height: 52 }),
  list({ var: 'rankList', x: 46, y: 418, width: 628, height: 550, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無排名', centerX: 0, y: 560 }),
  backButton({ x: 40, bottom: 26 }),
  board({ x: 150, y: 982, width: 522, height: 76 }),
  node('Image', { var: 'ownImage', x: 176, y: 1004 }),
  title({
    var: 'ownLabel',
    fontSize: 22,
    color: '#FFFFFF',
    align: 'center',
    x: 330,
    y: 982,
    width: 320,
    height: 76,
  }),
]);
