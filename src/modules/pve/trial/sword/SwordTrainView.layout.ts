import { iconButton, tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [
  titleBar({ title: '練劍', mark: '劍' }),
  iconButton('rule', { var: 'ruleBtn', right: 18, y: 100 }),
]);
