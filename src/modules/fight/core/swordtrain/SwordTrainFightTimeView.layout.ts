/*
 * Arranges the countdown before a wave: discs and band behind, two empty sprites to draw the
 * numbers on, two buttons at the bottom. `SwordTrainFightTimeView` gets its fields from the `var`
 * names, so both must change together.
 */
import { button, node } from '@/component/layout';

/**
 * Anchored in the middle, so the parts grow and turn in place.
 */
const centred = { anchorX: 0.5, anchorY: 0.5, x: 360, y: 190 };

export default node('View', { width: 720, height: 480 }, [
  node('Image', { var: 'circleImg', skin: 'ui/bg/sword_wave_disc.png', width: 388, height: 388, ...centred }),
  node('Image', { var: 'lightCircle', skin: 'ui/bg/sword_wave_ring.png', width: 412, height: 412, ...centred }),
  node('Image', { var: 'bandImg', skin: 'ui/bg/sword_wave_band.png', width: 720, height: 170, ...centred }),
  node('Image', { var: 'pointImg', skin: 'ui/bg/sword_wave_sparks.png', width: 700, height: 240, ...centred }),
  node('Sprite', { var: 'info', x: 360, y: 190 }),
  node('Sprite', { var: 'actionSp', x: 360, y: 190 }),
  button({ var: 'formBtn', label: '佈陣', kind: 'secondary', width: 240, centerX: -138, bottom: 0 }),
  button({ var: 'starBtn', label: '立即戰鬥', width: 240, centerX: 138, bottom: 0 }),
]);
