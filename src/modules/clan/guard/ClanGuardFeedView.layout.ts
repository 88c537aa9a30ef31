import { button, iconButton, label, node, onPaper, panel, title } from '@/component/layout';

/** Above the bar at the foot. */
const [FOOT, PANEL] = [122, 340];

export default node('View', { width: 720, mouseThrough: true }, [
  node('Box', { var: 'recordBg', x: 14, bottom: FOOT + PANEL + 8, width: 692, height: 116, mouseEnabled: false }),
  node('Box', { x: 14, bottom: FOOT, width: 692, height: PANEL }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL }),
    title({ text: '餵養守護獸', fontSize: 28, x: 30, y: 20, height: 40 }),
    node('Box', { var: 'tipBg', x: 184, y: 16, width: 424, height: 48 }),
    iconButton('rule', { var: 'ruleBtn', x: 618, y: 12 }),
    node('Box', { var: 'itemBox', x: 26, y: 66, width: 640, height: 166 }),
    label({ var: 'emptyLabel', text: '沒有可餵養道具', color: onPaper.soft, centerX: 0, y: 116, height: 40 }),
    button({ var: 'feedBtn', label: '投餵', pays: 'each', x: 108, y: 240 }),
    button({ var: 'autoBtn', label: '自動投餵', pays: true, x: 372, y: 240 }),
  ]),
]);
