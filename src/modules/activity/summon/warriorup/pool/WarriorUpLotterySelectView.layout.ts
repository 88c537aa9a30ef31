import { bottomBar, button, gold, ink, node, onDark, painting, title } from '@/component/layout';

/** Taps count between these edges of the stage. */
export const [TOP, FOOT] = [50, 300];

export default node('View', { width: 720 }, [
  painting(),
  node('Box', { var: 'bodySp', x: 0, width: 720, height: 1280, centerY: 0, mouseEnabled: false }),
  node('Box', { var: 'bottomSp', centerX: 0, top: 64, width: 640, height: 130, mouseEnabled: false }, [
    title({
      var: 'headline',
      fontSize: 52,
      color: gold[100],
      stroke: 8,
      strokeColor: ink[900],
      width: 640,
      height: 76,
      align: 'center',
    }),
    title({ var: 'noteLabel', fontSize: 26, color: onDark.text, y: 82, width: 640, height: 36, align: 'center' }),
  ]),
  bottomBar([button({ var: 'confirmBtn', label: '確定', centerX: 0, y: 17, width: 280 })]),
]);
