import { activityPage, list, node, rowHead, smallButton, title } from '@/component/layout';
import { gold } from '@/component/layout/tokens';

const column = (text: string, x: number, width: number) =>
  title({ text, x, y: 0, width, height: 42, align: 'center', fontSize: 22, color: gold[100] });

/** The best player's awards, a band of places to each row, and where the player stands himself. */
export default activityPage({ height: 800 }, [
  title({ text: '榜首獎勵', x: 30, y: 20, height: 36, fontSize: 24 }),
  node('Box', { var: 'baseAwardBox', x: 28, y: 60, width: 386, height: 88 }),
  title({ text: '榜首加贈', x: 446, y: 20, height: 36, fontSize: 24 }),
  node('Box', { var: 'extraAwardBox', x: 444, y: 60, width: 220, height: 88 }),
  node('Box', { x: 24, y: 164, width: 644, height: 42 }, [
    rowHead({ left: 0, right: 0, top: 0, bottom: 0 }),
    column('名次', 14, 154),
    column('排名獎勵', 180, 300),
    column('現居榜首', 480, 160),
  ]),
  list({ var: 'rankList', x: 24, y: 214, width: 644, height: 464, spaceY: 4, margin: '2,2,2,2' }),
  node('Box', { var: 'ownBox', x: 24, bottom: 14, width: 388, height: 76 }),
  smallButton({ var: 'detailBtn', label: '詳細排名', kind: 'secondary', x: 424, bottom: 28, width: 118 }),
  smallButton({ var: 'upBtn', label: '我要提升', x: 550, bottom: 28, width: 118 }),
]);
