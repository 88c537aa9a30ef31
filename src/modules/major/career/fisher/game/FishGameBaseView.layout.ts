import { iconButton, ink, node, onDark, title, veil } from '@/component/layout';

const rimmed = { color: onDark.text, stroke: 4, strokeColor: ink[900] };

/** A round button at the right edge, with its name across its foot. */
const sceneButton = <const Var extends string>(name: Var, skin: string, text: string, top: number) =>
  node('Button', { var: name, skin: `ui/fish/${skin}.png`, right: 16, top, width: 76, height: 76 }, [
    title({ text, fontSize: 21, ...rimmed, centerX: 0, y: 54, height: 28 }),
  ]);

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', x: 0, centerY: 0, width: 720, height: 1580 }),
  // What stands in the scene keeps its place around the middle of the stage.
  node('Box', { var: 'sceneBox', x: 0, centerY: 0, width: 720, height: 1280 }, [node('Sprite', { var: 'shadowView' })]),
  node('Box', { var: 'infoBg', x: 16, top: 18, width: 330, height: 150, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'groundLabel', fontSize: 28, color: onDark.number, x: 20, y: 12, height: 40 }),
    node('Box', { var: 'levelBox', x: 20, y: 54, width: 296, height: 34 }),
    node('Box', { var: 'vitalityBox', x: 20, y: 96, width: 296, height: 40 }),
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
  node('Button', { var: 'startBtn', skin: 'ui/fish/btn_start.png', centerX: 0, bottom: 56, width: 184, height: 184 }),
  iconButton('back', { var: 'closeBtn', x: 23, bottom: 40 }),
]);
