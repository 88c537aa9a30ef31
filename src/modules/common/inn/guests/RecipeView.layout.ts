import { iconButton, list, node, panel } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  panel({ left: 14, right: 14, top: HEAD + 14, bottom: FOOT + 14, ridge: true }),
  list({
    var: 'listView',
    left: 24,
    right: 24,
    top: HEAD + 26,
    bottom: FOOT + 26,
    repeatX: 2,
    spaceX: 12,
    spaceY: 12,
    margin: '4,0,8,0',
  }),
  iconButton('rule', { var: 'ruleBtn', right: 24, top: 16 }),
]);
