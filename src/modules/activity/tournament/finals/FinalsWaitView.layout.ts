import { bottomBar, button, iconButton, label, node, onDark, roundButton, smallButton, veil } from '@/component/layout';

/** The board of the gate can be read beside the notes. */
const besideGate = { right: 8, width: 178 };

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'groundView' }),
  node('Sprite', { var: 'fieldView' }),
  node('Sprite', { var: 'titleBox', x: 60, top: 10 }),
  node('Box', { var: 'timeNote', ...besideGate, top: 108, height: 96 }, [
    veil({ x: 0, y: 0, width: besideGate.width, height: 96 }),
    node('Sprite', { var: 'timeBox', x: 12, width: besideGate.width - 24, height: 96 }),
  ]),
  node('Box', { var: 'rightNote', ...besideGate, top: 212, height: 92 }, [
    veil({ x: 0, y: 0, width: besideGate.width, height: 92 }),
    node('Sprite', { var: 'rightBox', x: 12, y: 10, width: besideGate.width - 24, height: 72 }),
  ]),
  node('Box', { var: 'leftNote', x: 14, bottom: 270, width: 270, height: 92 }, [
    veil({ x: 0, y: 0, width: 270, height: 92 }),
    node('Sprite', { var: 'leftBox', x: 10, y: 10, width: 250, height: 72 }),
  ]),
  node('Sprite', { var: 'memberBox', x: 14, bottom: 372, width: 270, height: 96 }),
  node('Sprite', { var: 'verdictView', centerX: 0, top: 14, width: 692, height: 110 }),
  node('Sprite', { var: 'scoreBox', x: 14, bottom: 122, width: 580, height: 212 }),
  button({ var: 'attFormBtn', label: '馬上佈陣', x: 24, bottom: 180, width: 250, height: 78, labelSize: 30 }),
  node('Box', { var: 'captainNote', x: 14, bottom: 126, width: 270, height: 46 }, [
    veil({ x: 0, y: 0, width: 270, height: 46 }),
    label({ var: 'captainLabel', text: '不是隊長無法進行佈陣', color: onDark.good, centerX: 0, centerY: 0 }),
  ]),
  roundButton({
    var: 'spireBtn',
    skin: 'ui/battle/round_drum.png',
    label: '鼓舞',
    pays: true,
    right: 112,
    bottom: 114,
  }),
  roundButton({ var: 'myRecordBtn', skin: 'ui/battle/round_scroll.png', label: '戰績', right: 18, bottom: 114 }),
  bottomBar([
    iconButton('back', { var: 'backBtn', x: 23, bottom: 11 }),
    node('Box', { var: 'cheerBox', x: 116, y: 12, width: 590, height: 90 }, [
      node('Sprite', { var: 'leftCheerBox', x: 0, y: 0, width: 290, height: 34 }),
      node('Sprite', { var: 'rightCheerBox', x: 300, y: 0, width: 290, height: 34 }),
      smallButton({ var: 'leftCheerBtn', label: '助威', x: 87, y: 36 }),
      smallButton({ var: 'rightCheerBtn', label: '助威', x: 387, y: 36 }),
    ]),
    node('Sprite', { var: 'noteBox', x: 116, y: 12, width: 590, height: 90 }),
  ]),
]);
