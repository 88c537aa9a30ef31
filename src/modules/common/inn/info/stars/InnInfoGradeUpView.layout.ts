import { button, heading, node, popupFrame, skin, title } from '@/component/layout';

const house = <const Var extends string>(name: Var, x: number) =>
  node('Image', { var: name, x, y: 42, width: 274, height: 240 });
const name = <const Var extends string>(label: Var, x: number) =>
  title({ var: label, fontSize: 30, x, width: 274, align: 'center', y: 284, height: 42 });

export default popupFrame({ title: '客棧升星', mark: '棧', height: 1030 }, [
  house('leftHouse', 40),
  house('rightHouse', 358),
  skin('riseArrow', { x: 316, y: 172, scaleX: 1.4, scaleY: 1.4 }),
  name('leftLabel', 40),
  name('rightLabel', 358),
  node('Box', { var: 'leftContent', x: 177, y: 328, width: 0, height: 32 }),
  node('Box', { var: 'rightContent', x: 495, y: 328, width: 0, height: 32 }),
  node('Box', { var: 'rowsBox', x: 36, y: 368, width: 600, height: 190 }),
  heading({ text: '夥伴五維加成', fontSize: 24, x: 36, width: 600, y: 574 }),
  node('Box', { var: 'attrBox', x: 36, y: 612, width: 600, height: 130 }),
  node('Box', { var: 'noteBox', x: 36, y: 752, width: 600, height: 32 }),
  node('Box', { var: 'costBox', x: 36, y: 790, width: 600, height: 120 }),
  button({ var: 'upGradeBtn', label: '升星', pays: true, centerX: 0, y: 924 }),
]);
