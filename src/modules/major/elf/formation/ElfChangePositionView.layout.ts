import { button, gold, node, popupFrame, skin, title } from '@/component/layout';

const [TOP, STEP] = [62, 122];

const round = (i: number) => [
  skin('plate', { x: 28, y: TOP + i * STEP + 4, width: 48, height: 108 }),
  title({
    text: `${'一二三四五'[i]}\n回\n合`,
    fontSize: 23,
    color: gold[100],
    align: 'center',
    x: 28,
    y: TOP + i * STEP,
    width: 48,
    height: 116,
  }),
];

const upButton = <const Var extends string>(name: Var, row: number) =>
  node('Button', { var: name, skin: 'ui/elf/button_up.png', x: 582, y: TOP + row * STEP + 26, width: 64, height: 64 });

export default popupFrame({ title: '禦靈出手', mark: '靈', height: 864 }, [
  ...[0, 1, 2, 3, 4].flatMap(round),
  node('Sprite', { var: 'rowBox', x: 84, y: TOP }),
  upButton('oneBtn', 1),
  upButton('twoBtn', 2),
  upButton('threeBtn', 3),
  upButton('fourBtn', 4),
  node('Box', { var: 'totalBox', x: 36, y: 682, width: 600, height: 40 }),
  button({ var: 'readBtn', kind: 'secondary', label: '查看禦靈', x: 92, bottom: 44 }),
  button({ var: 'yesBtn', label: '確定', x: 360, bottom: 44 }),
]);
