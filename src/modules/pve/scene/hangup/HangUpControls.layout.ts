import {
  backButton,
  bar,
  bottomBar,
  button,
  gold,
  iconButton,
  ink,
  node,
  onDark,
  sealMark,
  skin,
  smallButton,
  title,
  veil,
} from '@/component/layout';

const onPicture = { color: onDark.text, stroke: 3, strokeColor: ink[900] };

export default node('View', { width: 720, height: 330 }, [
  veil({ x: 196, y: 150, width: 512, height: 62, mouseEnabled: false }),
  node('Sprite', { var: 'rateSp', x: 212, y: 150, width: 424, height: 62 }),
  smallButton({ var: 'receiveBtn', label: '領取', x: 520, y: 156 }),
  iconButton('rule', { var: 'ruleBtn', x: 652, centerY: 16 }),

  node('Box', { var: 'tableImg', x: 10, y: 20, width: 176, height: 160 }, [
    node('Sprite', { var: 'awardEffect', x: 88, y: 62 }),
    node('Image', { skin: 'ui/hangup/table.png', x: 0, y: 60, width: 176, height: 100 }),
    node('Image', { var: 'boxImg', x: 88, y: 98, width: 108, height: 108, anchorX: 0.5, anchorY: 1 }),
  ]),
  bar({ var: 'bar', x: 16, y: 184, width: 164, height: 28 }),

  node('Box', { var: 'switchBtn', x: 612, y: 40, width: 96, height: 100 }, [
    skin('featureRound', { x: 8, y: 0, width: 80, height: 80 }),
    node('Image', { skin: 'ui/hangup/switch.png', x: 18, y: 8, width: 60, height: 60 }),
    title({ text: '切換場景', fontSize: 22, ...onPicture, centerX: 0, y: 68, height: 30 }),
    node('Box', { var: 'newImg', x: 82, y: 8, width: 34, height: 34, anchorX: 0.5, anchorY: 0.5 }, [
      sealMark({ text: '新', size: 34 }),
    ]),
  ]),

  bottomBar([
    backButton(),
    node('Box', { var: 'skipConsumeBg', x: 116, y: 18, width: 130, height: 76 }),
    button({ var: 'skipBtn', kind: 'secondary', label: '跳過掛機', x: 254, y: 18, width: 204 }),
    title({ var: 'sceneLabel', fontSize: 32, color: gold[100], x: 136, y: 18, height: 76 }),
    button({ var: 'startBtn', x: 474, y: 18 }),
  ]),
]);
