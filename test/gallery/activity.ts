import { bar, label, list, panel, sealMark, tabFrame, title, veil } from '@/component/layout';
import { gold, onDark, seal } from '@/component/layout/tokens';

export const activity = tabFrame({ backdrop: 'ui/bg/activity.jpg', paperFrom: 520 }, [
  title({
    text: '秋\n燈\n會',
    fontSize: 78,
    leading: -6,
    color: gold[100],
    stroke: 10,
    strokeColor: '#1A1D26',
    x: 35,
    y: 140,
  }),
  sealMark({ text: '燈', size: 42, x: 53, y: 411 }),
  veil({ x: 130, y: 396, width: 230, height: 44 }),
  label({
    text: '剩餘 6天 12:40:08',
    fontSize: 21,
    color: onDark.good,
    x: 130,
    y: 396,
    width: 230,
    height: 44,
    align: 'center',
  }),
  panel({ left: 14, right: 14, top: 490, bottom: 122 }),
  title({ text: '累計登入', fontSize: 27, x: 44, y: 514 }),
  title({ var: 'dayLabel', text: '5', fontSize: 36, color: seal[500], x: 168, y: 509 }),
  title({ text: '天', fontSize: 27, x: 194, y: 514 }),
  bar({ value: 5 / 15, label: '5/15', x: 240, y: 518, width: 436 }),
  list({ var: 'stepList', left: 39, right: 30, top: 562, bottom: 140, margin: '4,0,4,0', spaceY: 10 }),
]);
