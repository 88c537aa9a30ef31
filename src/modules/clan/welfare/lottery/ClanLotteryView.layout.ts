import { board, button, gold, ink, label, node, onDark, title } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/clan_lottery_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Box', { x: 0, bottom: 940, width: 720, height: 240 }, [
    title({ text: '翻牌得俠客', fontSize: 56, color: gold[100], stroke: 8, strokeColor: ink[900], x: 34, y: 20 }),
    node('Box', { var: 'previewBtn', x: 38, y: 112, width: 300, height: 92 }, [
      title({
        var: 'heroLabel',
        fontSize: 28,
        color: onDark.warn,
        stroke: 5,
        strokeColor: ink[900],
        x: 104,
        y: 6,
        height: 40,
      }),
      label({ text: '獎勵預覽', color: onDark.text, stroke: 4, strokeColor: ink[900], x: 104, y: 50, height: 32 }),
    ]),
  ]),
  node('Box', { x: 20, bottom: 248, width: 680, height: 688 }, [
    board({ x: 0, y: 0, width: 680, height: 688 }),
    label({ text: '點擊卡牌開始抽獎', fontSize: 20, color: onDark.soft, x: 42, y: 586, height: 32 }),
    node('Sprite', { var: 'cdBox', x: 40, y: 624 }),
    button({ var: 'shuffleBtn', label: '洗牌', pays: true, x: 418, y: 586 }),
    node('Sprite', { var: 'cardArea', x: 41, y: 28 }),
  ]),
  node('Box', { var: 'recordBox', x: 20, bottom: 118, width: 680, height: 116 }),
]);
