import { iconButton, ink, label, node, onPaper, panel, plate, row, skin, title, well } from '@/component/layout';

const option = (name: 'dialogueOption' | 'interactOption', y: number) =>
  node('Button', { var: name, x: 46, y, width: 580, height: 68 }, [
    row({ x: 0, y: 0, width: 580, height: 68, mouseEnabled: false }),
  ]);

const PANEL = 380;

export default node('View', { width: 672, height: 1060 }, [
  skin('discHalo', { x: 336, y: 220, anchorX: 0.5, anchorY: 0.5, scaleX: 2, scaleY: 2 }),
  skin('disc', { x: 336, y: 220, anchorX: 0.5, anchorY: 0.5, scaleX: 2, scaleY: 2 }),
  node('Image', { var: 'body', x: -34, y: -11, width: 734, height: 872 }),
  panel({ var: 'bg', width: 672, height: 1060 - PANEL, anchorX: 0.5, centerX: 0, y: PANEL }),
  plate({ centerX: 0, y: PANEL - 30, width: 300, height: 62 }),
  node('Box', { var: 'heartView', x: 170, y: PANEL - 36, width: 72, height: 65 }),
  title({
    var: 'nameLabel',
    fontSize: 30,
    color: '#F6E3AF',
    strokeColor: ink[900],
    x: 250,
    y: PANEL - 28,
    width: 220,
    height: 58,
  }),
  well({ x: 28, y: PANEL + 48, width: 616, height: 436 }),
  label({
    var: 'emptyLabel',
    text: '今天想聊些什麼？',
    fontSize: 24,
    color: onPaper.soft,
    centerX: 0,
    y: PANEL + 230,
    height: 60,
  }),
  node('Box', { var: 'talkBox', x: 40, y: PANEL + 56, width: 592, height: 420 }),
  option('dialogueOption', PANEL + 500),
  option('interactOption', PANEL + 580),
  iconButton('close', { var: 'closeBtn', x: 625, y: PANEL - 17 }),
]);
