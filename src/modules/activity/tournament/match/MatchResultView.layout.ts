import { node, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'topBox', width: 720 }, [
    node('Image', { var: 'topImg', skin: 'ui/dragon/match_top.png', width: 720, height: 900 }),
    node('Sprite', { var: 'topFigures' }),
  ]),
  node('Sprite', { var: 'bottomBox', width: 720 }, [
    node('Image', { var: 'bottomImg', skin: 'ui/dragon/match_btm.png', width: 720, height: 900 }),
    node('Sprite', { var: 'bottomFigures' }),
  ]),
  node('Image', {
    var: 'light',
    skin: 'ui/dragon/match_light.png',
    width: 720,
    height: 260,
    anchorX: 0.5,
    anchorY: 0.5,
  }),
  node('Sprite', { var: 'topInfo', x: 24, y: 40 }, [
    veil({ x: 0, y: 0, width: 440, height: 104 }),
    node('Sprite', { var: 'topName', x: 24, y: 8, width: 392, height: 46 }),
    node('Sprite', { var: 'topLine', x: 24, y: 56, width: 392, height: 36 }),
  ]),
  node('Sprite', { var: 'bottomInfo', x: 256 }, [
    veil({ x: 0, y: 0, width: 440, height: 104 }),
    node('Sprite', { var: 'bottomName', x: 24, y: 8, width: 392, height: 46 }),
    node('Sprite', { var: 'bottomLine', x: 24, y: 56, width: 392, height: 36 }),
  ]),
  node('Sprite', { var: 'countBox', x: 60, width: 600, height: 50 }),
]);
