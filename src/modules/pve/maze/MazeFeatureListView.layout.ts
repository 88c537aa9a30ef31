import { backButton, bottomBar, gold, node, titleBar } from '@/component/layout';

const entry = <const Var extends string>(name: Var, skin: string, text: string, right: number) =>
  node('Button', {
    var: name,
    skin,
    label: text,
    right,
    y: 9,
    width: 120,
    height: 96,
    labelFont: 'title',
    labelSize: 22,
    labelColors: gold[100],
    labelPadding: '58,0,0,0',
  });

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/maze_map.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'mazeBox', centerX: 0, top: 0, bottom: 0, width: 720, mouseThrough: true }),
  titleBar({ title: '迷宮', mark: '迷' }),
  bottomBar([
    backButton(),
    entry('ruleBtn', 'ui/maze/entry_question.png', '規則', 148),
    entry('shopBtn', 'ui/maze/entry_stall.png', '商店', 20),
  ]),
]);
