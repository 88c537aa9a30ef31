import { bar, button, gold, iconButton, node, roundButton, title, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  roundButton({ var: 'rankBtn', skin: 'ui/battle/round_podium.png', label: '排行', x: 12, bottom: 270 }),
  roundButton({ var: 'recordBtn', skin: 'ui/battle/round_scroll.png', label: '戰報', right: 12, bottom: 270 }),
  node('Box', { centerX: 0, bottom: 226, width: 500, height: 156 }, [
    veil({ x: 0, y: 0, width: 500, height: 156 }),
    node('Image', { var: 'tierImg', x: 16, y: 8, width: 120, height: 120 }),
    title({ var: 'tierLabel', fontSize: 34, color: gold[100], x: 150, y: 8, height: 50 }),
    node('Sprite', { var: 'scoreBox', x: 250, y: 12, width: 230, height: 44 }),
    bar({ var: 'scoreBar', x: 150, y: 62, width: 330, height: 22 }),
    node('Sprite', { var: 'cdBg', x: 150, y: 104 }),
    iconButton('plus', { var: 'addCdBtn', x: 430, y: 98, width: 42, height: 42 }),
  ]),
  button({ var: 'matchBtn', label: '匹配對手', centerX: 0, bottom: 128, width: 260, height: 84, labelSize: 34 }),
]);
