import { iconButton, list, node, panel } from '@/component/layout';
import { FOOT, HEAD } from './layoutParts';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { skin: 'ui/bg/artifact_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  iconButton('rule', { var: 'ruleBtn', left: 20, top: HEAD + 14 }),
  node('Box', { var: 'challengeBox', right: 24, top: HEAD + 8, width: 400, height: 34 }),
  node('Box', { var: 'forceBox', right: 84, top: HEAD + 46, width: 340, height: 34 }),
  iconButton('plus', { var: 'addChallengeBtn', right: 24, top: HEAD + 40, width: 44, height: 44 }),
  panel({ left: 14, right: 14, top: HEAD + 100, bottom: FOOT + 4 }),
  list({ var: 'listView', left: 34, right: 34, top: HEAD + 122, bottom: FOOT + 26, spaceY: 10 }),
]);
