import { board, gold, heading, iconButton, list, node, panel, scrollPanel, tabBar } from '@/component/layout';
import { ROOM } from '../room';

const STRIP = { height: 204, bottom: ROOM.bottom + 10 };
const PANEL = { height: 676, bottom: STRIP.bottom + STRIP.height + 12 };
const HEAD = PANEL.bottom + PANEL.height;
/** It ends behind the panel. On low stages it sinks there, so that one still sees who practises. */
export const PICTURE = { height: 560, bottom: HEAD - 70, leastTop: -36 };

export default node('View', { width: 720 }, [
  node('Image', {
    var: 'pictureView',
    skin: 'ui/bg/major_skill_head.png',
    x: 0,
    width: 720,
    height: PICTURE.height,
  }),
  tabBar({ x: 40, width: 340, bottom: HEAD - 3 }),
  iconButton('rule', { var: 'ruleBtn', x: 640, bottom: HEAD + 12 }),
  panel({ x: 14, width: 692, ...PANEL }),
  scrollPanel({ var: 'skillPanel', x: 26, width: 668, bottom: PANEL.bottom + 16, height: PANEL.height - 32 }),
  node('Box', { var: 'bottomView', x: 14, width: 692, ...STRIP }, [
    board({ x: 0, y: 0, width: 692, height: STRIP.height }),
    heading({ text: '當前使用', color: gold[100], left: 0, right: 0, y: 14 }),
    list({ var: 'usedSkillList', x: 26, y: 52, width: 640, height: 144, repeatY: 1, scroll: 'x' }),
  ]),
]);
