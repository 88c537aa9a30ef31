import { bar, iconButton, ink, node, onDark, title, veil } from '@/component/layout';

const BUTTON = 184;
const RING = 236;
/** Of the thumb's button, from the foot of the stage. */
const THUMB = 56;
const rimmed = { color: onDark.text, stroke: 4, strokeColor: ink[900] };

/** A round button at the right edge, with its name across its foot. */
const sceneButton = <const Var extends string>(name: Var, skin: string, text: string, top: number) =>
  node('Button', { var: name, skin: `ui/fish/${skin}.png`, right: 16, top, width: 76, height: 76 }, [
    title({ text, fontSize: 21, ...rimmed, centerX: 0, y: 54, height: 28 }),
  ]);

const thumb = { centerX: 0, bottom: THUMB, width: BUTTON, height: BUTTON };

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/fish_game_bg.jpg', x: 0, centerY: 0, width: 720, height: 1580 }),
  // What stands in the scene keeps its place around the middle of the stage.
  node('Box', { var: 'sceneBox', x: 0, centerY: 0, width: 720, height: 1280 }, [
    node('Sprite', { var: 'shadowView' }),
    node('Image', { skin: 'ui/bg/fish_game_jetty.png', x: 0, y: 560, width: 480, height: 460 }),
    node('Sprite', { var: 'figureView', x: 332, y: 738 }),
    node('Image', { var: 'lineView', skin: 'ui/fish/fish_line.png', width: 64, height: 4, anchorY: 0.5 }),
    node('Sprite', { var: 'floatView' }, [
      node('Sprite', { var: 'waveView' }),
      node('Image', { var: 'floatImg', skin: 'ui/fish/float.png', x: -16, y: -46, width: 32, height: 60 }),
    ]),
    node('Sprite', { var: 'waitView', x: 556, y: 860 }),
  ]),
  node('Box', { var: 'infoBg', x: 16, top: 18, width: 330, height: 150, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'groundLabel', fontSize: 28, color: onDark.number, x: 20, y: 12, height: 40 }),
    node('Box', { var: 'levelBox', x: 20, y: 54, width: 296, height: 34 }),
    node('Box', { var: 'vitalityBox', x: 20, y: 96, width: 296, height: 40 }),
  ]),
  // Below the dragon fish, wherever the stage has it, and between team mates and buttons.
  node('Box', { var: 'timeBg', right: 16, centerY: -311, height: 46, width: 372, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'timeBox', left: 8, right: 8, top: 6, bottom: 6 }),
  ]),
  sceneButton('bagBtn', 'btn_bag', '魚簍', 18),
  sceneButton('photoBtn', 'btn_photo', '圖鑑', 118),
  node('Image', {
    var: 'newImg',
    skin: 'ui/custom/new.png',
    right: 8,
    top: 108,
    width: 38,
    height: 38,
    mouseEnabled: false,
  }),
  sceneButton('groundBtn', 'btn_ground', '漁場', 218),
  node('Box', { var: 'bottomBg', centerX: 0, bottom: THUMB - 26, width: 640, height: 410 }, [
    node('Box', { var: 'hintBg', x: 100, y: 10, width: 440, height: 44 }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Box', { var: 'hintBox', left: 0, right: 0, top: 0, bottom: 0 }),
    ]),
    node('Image', { var: 'forceBarBg', skin: 'ui/fish/force_bar_bg.png', x: 0, y: 64, width: 640, height: 64 }),
    node('Image', {
      var: 'zoneImg',
      skin: 'ui/fish/force_bar.png',
      sizeGrid: '14,16,14,16',
      y: 75,
      width: 60,
      height: 42,
    }),
    node('Image', { var: 'hookImg', skin: 'ui/fish/fish_gou.png', y: 58, width: 56, height: 76 }),
    bar({ var: 'restBar', x: 150, y: 134, width: 340, height: 14, color: 'Red' }),
    node('Box', { var: 'fishBarBg', centerX: 0, bottom: 0, width: RING, height: RING }),
    node('Button', { var: 'playBtn', skin: 'ui/fish/btn_reel.png', ...thumb, bottom: 26 }),
  ]),
  node('Button', { var: 'startBtn', skin: 'ui/fish/btn_start.png', ...thumb }),
  iconButton('back', { var: 'closeBtn', x: 23, bottom: 40 }),
]);
