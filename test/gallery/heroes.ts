import {
  bar,
  bottomBar,
  featureTabs,
  fullFrame,
  label,
  list,
  node,
  skin,
  smallButton,
  tab,
  title,
  titleBar,
} from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';

export const heroCard = node('View', { width: 166, height: 284 }, [
  node('Image', { var: 'picture', width: 166, height: 284 }),
  skin('cardFrame0', { var: 'frame', x: 0, y: 0, width: 166, height: 284 }),
  label({
    var: 'levelLabel',
    fontSize: 21,
    bold: true,
    color: onDark.text,
    stroke: 4,
    strokeColor: '#1A1D26',
    right: 14,
    y: 11,
  }),
  title({ var: 'nameLabel', fontSize: 27, color: onDark.text, centerX: 0, y: 213 }),
  node('HBox', { var: 'stars', space: -9, centerX: 0, y: 246 }),
  bar({ var: 'pieces', x: 16, y: 248, width: 134, height: 22 }),
  skin('redDot', { var: 'dot', right: -6, y: -6 }),
]);

export const heroes = fullFrame({}, [
  titleBar({ title: '夥伴', mark: '俠' }, [
    tab({ label: '夥伴', selected: true, x: 392, y: 22, width: 150 }),
    tab({ label: '圖鑑', x: 548, y: 22, width: 150 }),
  ]),
  node('List', { var: 'elementList', x: 17, y: 109, repeatY: 1, spaceX: 8 }),
  label({ text: '已結識 13/16', fontSize: 20, bold: true, color: onPaper.text, x: 410, y: 112 }),
  bar({ value: 13 / 16, x: 410, y: 140, width: 158, height: 14 }),
  smallButton({ label: '陣容', kind: 'secondary', x: 584, y: 110 }),
  list({ var: 'heroList', left: 14, right: 0, top: 178, bottom: 106, margin: '8,0,14,0', spaceX: 9.5, spaceY: 13 }),
  bottomBar([featureTabs({ x: 12, spaceX: 13.5 })]),
]);
