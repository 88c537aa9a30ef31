import { activityPage, button, gold, node, scrollPanel, skin, smallButton, title, well } from '@/component/layout';

/** What a kind of awards shows off, on a card with its name. */
const showcase = <const Var extends string>(box: Var, y: number, text: string) =>
  node('Box', { x: 22, y, width: 604, height: 170 }, [
    skin('wareCard', { left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text, color: gold[100], x: 0, width: 604, y: 0, height: 46, align: 'center' }),
    node('Box', { var: box, x: 16, y: 62, width: 572, height: 92 }),
  ]);

export default activityPage({ height: 760 }, [
  well({ x: 22, top: 82, width: 648, bottom: 20 }),
  smallButton({ var: 'showAllBtn', label: '全部獎勵', kind: 'secondary', right: 30, y: 22, width: 146 }),
  node('Box', { var: 'previewBox', x: 22, top: 82, width: 648, height: 658 }, [
    node('Box', { var: 'yieldBox', x: 24, y: 18, width: 600, height: 50 }),
    showcase('chooseBox', 80, '超值道具4選1'),
    showcase('showBox', 264, '每日必得'),
    node('Box', { var: 'promiseBox', x: 24, y: 452, width: 600, height: 40 }),
    button({ var: 'buyBtn', centerX: 0, width: 340, height: 84, y: 516 }),
  ]),
  scrollPanel({ var: 'dayPanel', x: 22, top: 96, width: 648, height: 640 }),
]);
