import { button, node, onPaper, popupFrame, title, well } from '@/component/layout';

const figure = <const Var extends string>(name: Var, x: number) =>
  node('Box', { x, y: 62, width: 250, height: 290 }, [
    well({ x: 0, y: 0, width: 250, height: 290 }),
    node('Image', { var: name, x: 34, y: 22, width: 182, height: 216 }),
  ]);

export default popupFrame({ title: '培育邀約', mark: '蠱', height: 600 }, [
  figure('ownView', 50),
  figure('otherView', 372),
  node('Box', { var: 'ownBox', x: 56, y: 300, width: 238, height: 42 }),
  node('Box', { var: 'otherBox', x: 378, y: 300, width: 238, height: 42 }),
  title({ text: '合', fontSize: 44, color: onPaper.warn, centerX: 0, y: 180, height: 60 }),
  node('Box', { var: 'textBox', x: 50, y: 368, width: 572, height: 100 }),
  button({ var: 'noBtn', kind: 'secondary', label: '再想想', x: 82, y: 484 }),
  button({ var: 'yesBtn', label: '培育', pays: true, x: 370, y: 484 }),
]);
