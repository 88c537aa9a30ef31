import { emptyNote, label, list, node, onPaper, popupFrame, rowOwn, smallButton, title } from '@/component/layout';

export default popupFrame({ title: '排行榜', mark: '榜', height: 1114 }, [
  node('Image', { skin: 'ui/bg/rank_top3_bg.jpg', x: 20, y: 48, width: 632, height: 362 }),
  node('Sprite', { var: 'podium', x: 20, y: 48 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', x: 588, y: 60, width: 52, height: 52 }),
  list({ var: 'rankList', x: 22, y: 418, width: 628, height: 572, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '暫無更多排名', centerX: 0, y: 560 }),
  rowOwn({ x: 24, y: 1004, width: 624, height: 76 }),
  label({ text: '我的排名', fontSize: 24, color: onPaper.soft, x: 48, y: 1004, height: 76 }),
  title({ var: 'ownLabel', fontSize: 28, x: 164, y: 1004, width: 240, height: 76 }),
  smallButton({ var: 'goalBtn', label: '衝榜獎勵', width: 140, x: 490, y: 1017 }),
]);
