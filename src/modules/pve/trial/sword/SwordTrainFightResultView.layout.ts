import { button, gold, label, node, onDark, title } from '@/component/layout';

export default node('View', { width: 720, height: 700 }, [
  node('Box', { var: 'infoBox', width: 720, height: 600 }, [
    node('Image', {
      var: 'discImg',
      skin: 'ui/bg/sword_wave_disc.png',
      width: 340,
      height: 340,
      x: 360,
      y: 160,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    title({ text: '戰勝波數', color: gold[100], centerX: 0, y: 86, height: 36 }),
    node('Sprite', { var: 'wonView', x: 312, y: 176 }),
    node('Sprite', { var: 'echoView', x: 312, y: 176 }),
    node('Sprite', { var: 'wavesView', x: 346, y: 186 }),
    node('Sprite', { var: 'trackBox', y: 474 }),
  ]),
  node('Sprite', { var: 'totalBox', y: 574 }),
  node('Box', { var: 'buttonBox', width: 720, y: 756, height: 180 }, [
    button({ var: 'againBtn', label: '重新挑戰', kind: 'secondary', centerX: -73, width: 212, y: 0 }),
    button({ var: 'receiveBtn', label: '領取獎勵', centerX: 173, width: 212, y: 0 }),
    label({ text: '（重新挑戰不消耗次數）', color: onDark.number, centerX: -73, y: 136, height: 32 }),
  ]),
]);
