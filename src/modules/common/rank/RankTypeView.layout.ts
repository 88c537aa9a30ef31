import { node, popupFrame, smallButton } from '@/component/layout';

export default popupFrame({ title: '排行榜', mark: '榜', height: 1142 }, [
  node('Box', { var: 'pageView', x: 20, y: 48 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', x: 588, y: 60, width: 52, height: 52 }),
  smallButton({ var: 'goalBtn', label: '衝榜獎勵', width: 140, x: 490, y: 1045 }),
]);
