import { button, label, node, onDark, skin, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'backdrop', skin: 'ui/bg/chapter_bg.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Box', { var: 'shelf', width: 720, height: 1080, centerY: -10 }, [
    skin('discHalo', { var: 'halo', x: 360, y: 104, width: 200, height: 200, anchorX: 0.5, anchorY: 0.5 }),
    node('Image', { var: 'titleName', skin: 'chapter/title.png', x: 140, y: 40, width: 440, height: 122 }),
    node('Box', { var: 'infoView', y: 196, width: 720, height: 660 }),
    veil({ x: 24, y: 866, width: 672, height: 196 }),
    node('Box', { var: 'nameBox', x: 48, y: 884, width: 400, height: 56 }),
    label({
      var: 'summaryLabel',
      x: 48,
      y: 956,
      width: 624,
      color: onDark.text,
      leading: 8,
      wordWrap: true,
      valign: 'top',
    }),
    button({ var: 'awardBtn', label: '章節獎勵', labelSize: 26, x: 490, y: 882, width: 186, height: 60 }),
  ]),
  node('Box', { var: 'bgView', left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false }),
]);
