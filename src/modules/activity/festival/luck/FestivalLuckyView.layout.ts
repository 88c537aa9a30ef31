import { button, heading, iconButton, node, panel, smallButton } from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

const PANEL = { bottom: TABS + 12, height: 262 };

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/festival/lucky.jpg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'titleSp', x: 360, y: 60 }),
  eventBoard('幸運數字'),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  node('Box', { var: 'lanternBox', x: 40, width: 640, height: 300 }),
  node('Box', { x: 14, ...PANEL, width: 692 }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    heading({ text: '今日號碼', x: 0, width: 692, y: 22 }),
    node('Box', { var: 'numberList', x: 36, y: 74, width: 312, height: 96 }),
    button({ var: 'inputBtn', label: '選擇號碼', x: 404, y: 84 }),
    node('Box', { var: 'timeBg', x: 36, y: 200, width: 400, height: 36 }),
    smallButton({ var: 'awardBtn', kind: 'secondary', label: '獲獎名單', x: 520, y: 192 }),
  ]),
]);
