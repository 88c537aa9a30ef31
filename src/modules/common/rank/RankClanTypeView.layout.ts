import { node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '仙盟榜', mark: '盟', height: 1142 }, [
  node('Box', { var: 'pageView', x: 20, y: 48 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', x: 588, y: 60, width: 52, height: 52 }),
]);
