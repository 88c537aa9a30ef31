/*
 * Describes a disc with a halo, a line of text below it and a progress bar at the foot;
 * `LoadingView` takes the types of its named parts from here. The halo is anchored at its middle,
 * so it turns in place.
 */
import { bar, label, node, onDark, skin, title } from '@/component/layout';
import { paper } from '@/component/layout/tokens';

export default node('View', { width: 720 }, [
  node('Box', { centerX: 0, centerY: -90, width: 220, height: 220 }, [
    skin('discHalo', { var: 'halo', x: 110, y: 110, anchorX: 0.5, anchorY: 0.5 }),
    skin('disc', { centerX: 0, centerY: 0 }),
    title({ text: '候', fontSize: 84, color: paper[50], centerX: 0, centerY: -4 }),
  ]),
  label({ var: 'textLabel', fontSize: 24, color: onDark.text, align: 'center', centerX: 0, centerY: 66 }),
  bar({ var: 'bar', width: 420, height: 16, centerX: 0, centerY: 108 }),
]);
