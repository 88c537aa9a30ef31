import { bar, button, heading, label, node, onDark, onPaper, popupFrame, veil } from '@/component/layout';

export default popupFrame({ title: '掛機獎勵', mark: '獵', height: 947 }, [
  node('Image', { var: 'picture', x: 24, y: 56, width: 624, height: 250 }),
  veil({ x: 40, y: 150, width: 592, height: 144 }),
  label({ text: '掛機可獲得裝備材料', fontSize: 24, color: onDark.text, centerX: 0, y: 154, height: 40 }),
  node('Box', { var: 'sceneAwardBox', x: 56, y: 196, width: 560, height: 88 }),
  node('Sprite', { var: 'infoSp', x: 36, y: 318, width: 600, height: 44 }),
  bar({ var: 'timeBar', x: 96, y: 368, width: 480, height: 18 }),
  label({ var: 'limitLabel', color: onPaper.soft, centerX: 0, y: 392, height: 36 }),
  heading({ text: '累積收益', x: 0, y: 446, width: 672 }),
  node('Box', { var: 'awardBox', x: 24, y: 492, width: 624, height: 323 }),
  button({ var: 'changeBtn', kind: 'secondary', label: '切換場景', x: 96, y: 837 }),
  button({ var: 'okBtn', x: 356, y: 837 }),
]);
