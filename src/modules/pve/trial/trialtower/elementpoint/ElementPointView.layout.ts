import { board, button, iconButton, label, node, onDark, roundButton, titleBar, veil } from '@/component/layout';

const [HEAD, FOOT, BAND] = [84, 106, 286];
const middle = { anchorX: 0.5, anchorY: 0.5, centerX: 0, centerY: 0 };
const cloud = { mouseEnabled: false } as const;

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/element_sky.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'cloud1', skin: 'ui/bg/trial_cloud_1.png', x: 40, top: 200, alpha: 0.4, ...cloud }),
  node('Image', { var: 'cloud2', skin: 'ui/bg/trial_cloud_2.png', x: 420, top: 560, alpha: 0.3, ...cloud }),
  node('Image', { var: 'cloud3', skin: 'ui/bg/trial_cloud_1.png', x: 260, top: 820, alpha: 0.4, ...cloud }),
  node('Box', { var: 'pointView', left: 0, right: 0, top: HEAD, bottom: FOOT + BAND }, [
    node('Image', { var: 'outCircle', skin: 'ui/bg/element_circle_out.png', width: 640, height: 640, ...middle }),
    node('Image', { var: 'innerCircle', skin: 'ui/bg/element_circle_in.png', width: 392, height: 392, ...middle }),
    node('Sprite', { var: 'boxSp' }),
    node('Sprite', { var: 'pointSp' }),
    button({ var: 'boxBtn', label: '開啟寶箱', centerX: 0, centerY: 270 }),
  ]),
  node('Box', { var: 'hintBox', centerX: 0, bottom: FOOT + BAND - 8, width: 240, height: 38 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    label({ text: '點擊頭像可進行挑戰', color: onDark.text, centerX: 0, height: 38 }),
  ]),
  node('Sprite', { var: 'rankBox', x: 12, bottom: FOOT + 16, height: 250 }),
  node('Box', { var: 'awardBg', x: 296, bottom: FOOT + 16, width: 412, height: 250 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'awardSp', x: 20, y: 22, width: 372, height: 36 }),
    node('Sprite', { var: 'itemBox', x: 206, y: 78 }),
    button({
      var: 'previewBtn',
      label: '大獎預覽',
      kind: 'secondary',
      labelSize: 24,
      centerX: 0,
      y: 180,
      width: 190,
      height: 54,
    }),
  ]),
  iconButton('rule', { var: 'ruleBtn', x: 18, top: HEAD + 18 }),
  roundButton({ var: 'awardBtn', skin: 'ui/trial/round_box.png', label: '全服獎勵', right: 14, top: HEAD + 14 }),
  titleBar({ title: '五靈法陣', mark: '靈' }),
]);
