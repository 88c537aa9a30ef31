import { button, label, node, onPaper, panel, titleBoard, well } from '@/component/layout';

const WIDTH = 680;
const HEIGHT = 440;

/** While the game tries by itself, a lantern swings from its hook in a turning ring. Its one picture is there before the line is lost. */
const spinner = node('Box', { var: 'frameView', width: WIDTH, height: HEIGHT }, [
  node('Image', {
    var: 'connectView',
    skin: 'ui/main/connect_circle.png',
    anchorX: 0.5,
    anchorY: 0.5,
    centerX: 0,
    centerY: 0,
  }),
  node('Image', { var: 'lantern', skin: 'ui/main/connect_lantern.png', anchorX: 0.5, anchorY: 0.186, x: 340, y: 164 }),
  node('Image', { var: 'word', skin: 'ui/main/connect_text.png', centerY: 62 }),
  node('Image', { var: 'dot1', skin: 'ui/main/connect_d.png', centerY: 68 }),
  node('Image', { var: 'dot2', skin: 'ui/main/connect_d.png', centerY: 68 }),
  node('Image', { var: 'dot3', skin: 'ui/main/connect_d.png', centerY: 68 }),
]);

/** Then the player decides. */
const dialog = node('Box', { var: 'dialog', width: WIDTH, height: HEIGHT, visible: false }, [
  panel({ var: 'bg', width: WIDTH, height: HEIGHT, x: 0, y: 0 }),
  titleBoard({ title: '斷線重連' }),
  well({ width: 588, height: 220, x: 46, y: 70 }),
  node('Image', { skin: 'ui/other/warning.png', x: 150, centerY: -40 }),
  label({ text: '您已斷開連接，請點擊重連！', fontSize: 26, color: onPaper.number, x: 210, centerY: -40 }),
  button({ var: 'reconnectBtn', label: '開始重連', centerX: 0, bottom: 46 }),
]);

export default node('View', { width: WIDTH, height: HEIGHT }, [spinner, dialog]);
