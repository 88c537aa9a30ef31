import { activityPage, bar, button, heading, node } from '@/component/layout';

export default activityPage({ height: 396 }, [
  node('Box', { var: 'goalBox', x: 40, y: 28, width: 612, height: 44 }),
  bar({ var: 'goalBar', x: 126, y: 82, width: 440 }),
  heading({ text: '達成獎勵', fontSize: 24, x: 0, y: 124, width: 692 }),
  node('Box', { var: 'awardBox', x: 40, y: 166, width: 612, height: 104 }),
  node('Box', { var: 'stateBox', x: 236, y: 290, width: 220, height: 76 }, [
    button({ var: 'receiveBtn', label: '領取', x: 0, y: 0 }),
    button({ var: 'pathBtn', label: '前往', kind: 'secondary', x: 0, y: 0 }),
  ]),
]);
