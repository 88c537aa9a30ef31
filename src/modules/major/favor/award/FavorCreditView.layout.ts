import { bar, label, list, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '信譽', mark: '情', height: 960 }, [
  node('Box', { var: 'gaugeBox', x: 40, y: 66, width: 93, height: 84, mouseEnabled: false }),
  title({ var: 'levelLabel', fontSize: 28, x: 150, y: 62, height: 40 }),
  bar({ var: 'creditBar', color: 'Red', x: 150, y: 112, width: 470, height: 28 }),
  label({ text: '夥伴的好感升級，會帶來信譽。', fontSize: 20, color: onPaper.soft, right: 50, y: 66, height: 34 }),
  list({ var: 'listView', x: 28, y: 166, width: 616, height: 760, spaceY: 8, margin: '2,2,2,2' }),
]);
