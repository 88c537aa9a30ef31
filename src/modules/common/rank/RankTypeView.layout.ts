import { label, list, node, onPaper, popupFrame, rowOwn, smallButton, title } from '@/component/layout';

export default popupFrame({ title: '排行榜', mark: '榜', height: 1094 }, [
  node('Image', { skin: 'ui/bg/rank_top3_bg.jpg', x: 20, y: 48, width: 632, height: 350 }),
  node('Sprite', { var: 'podium', x: 20, y: 48 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', x: 34, y: 62, width: 52, height: 52 }),
  list({ var: 'rankList', x: 24, y: 412, width: 624, height: 560, spaceY: 8 }),
  label({ var: 'emptyLabel', text: '暫無更多排名', fontSize: 24, color: onPaper.soft, centerX: 0, y: 640 }),
  rowOwn({ x: 24, y: 988, width: 624, height: 76 }),
  label({ text: '我的排名', fontSize: 24, color: onPaper.soft, x: 48, y: 988, height: 76 }),
  title({ var: 'ownLabel', fontSize: 28, x: 164, y: 988, width: 240, height: 76 }),
  smallButton({ var: 'goalBtn', label: '衝榜獎勵', width: 140, x: 490, y: 1001 }),
  node('Sprite', { var: 'goalTip', x: 490, y: 1001, width: 140, height: 50, mouseEnabled: false }),
]);
