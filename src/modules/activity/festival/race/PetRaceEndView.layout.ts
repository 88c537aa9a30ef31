import { node, title } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';

export default node('View', { width: 720, height: 700 }, [
  node('Box', { var: 'petBox', x: 0, y: 0, width: 720, height: 500 }, [
    node('Sprite', { var: 'petBoxView' }),
    node('Box', { var: 'timeBox', left: 20, right: 20, y: 414, height: 34 }),
    node('Box', { var: 'guessBox', left: 20, right: 20, y: 450, height: 34 }),
  ]),
  node('Box', { var: 'awardBg', x: 0, y: 500, width: 720, height: 200 }, [
    title({ text: '獲得獎勵', fontSize: 28, color: onDark.number, centerX: 0, y: 8, height: 40 }),
    node('Sprite', { var: 'awardList', y: 62 }),
  ]),
]);
