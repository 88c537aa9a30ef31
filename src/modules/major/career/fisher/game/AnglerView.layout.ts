import { node } from '@/component/layout';

/** The jetty with whoever fishes from it. Its middle is that of the stage. */
export default node('View', { width: 720, height: 1280, mouseEnabled: false }, [
  node('Image', { skin: 'ui/bg/fish_game_jetty.png', x: 0, y: 560, width: 480, height: 460 }),
  node('Sprite', { var: 'figureView', x: 332, y: 738 }),
  node('Image', { var: 'lineView', skin: 'ui/fish/fish_line.png', width: 64, height: 4, anchorY: 0.5 }),
  node('Sprite', { var: 'floatView' }, [
    node('Sprite', { var: 'waveView' }),
    node('Image', { var: 'floatImg', skin: 'ui/fish/float.png', x: -16, y: -46, width: 32, height: 60 }),
  ]),
]);
