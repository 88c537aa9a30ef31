import { backButton, bottomBar, fontSize, gold, node, sealMark, title } from '@/component/layout';

/** The map lies below. */
export default node('View', { width: 720 }, [
  bottomBar([
    backButton(),
    title({ text: '山河圖', fontSize: fontSize.title, color: gold[100], x: 276, y: 12, height: 88 }),
    sealMark({ text: '行', size: 34, x: 412, y: 40 }),
  ]),
]);
