import { activityScreen, button, gold, list, node, skin, title } from '@/component/layout';

export default activityScreen({ height: 790 }, [
  list({
    var: 'dayList',
    x: 24,
    y: 22,
    width: 644,
    height: 480,
    repeatX: 3,
    spaceX: 28,
    spaceY: 14,
    margin: '4,0,4,0',
  }),
  node('Box', { var: 'lastBox', x: 24, y: 514, width: 644, height: 254 }, [
    skin('rowGrand', { left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'heroBox', x: 10, y: 8, width: 250, height: 238 }),
    title({ text: '第七天', color: gold[100], fontSize: 30, x: 280, y: 22, height: 40 }),
    node('Box', { var: 'heroNameBox', x: 280, y: 68, width: 340, height: 40 }),
    node('Box', { var: 'heroNoteBox', x: 280, y: 108, width: 340, height: 40 }),
    button({ var: 'sevenDayBtn', label: '領取', x: 280, width: 240, bottom: 18 }),
    node('Box', { var: 'stampBox', x: 400, y: 198 }),
  ]),
]);
