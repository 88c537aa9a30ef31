import { label, node, onPaper, row, title } from '@/component/layout';

const half = <const Var extends string>(name: Var, text: string, x: number) =>
  node('Box', { x, y: 46, width: 300, height: 160 }, [
    label({ text, fontSize: 20, color: onPaper.soft, align: 'center', x: 0, y: 0, width: 300, height: 32 }),
    node('Box', { var: name, x: 8, y: 40, width: 284, height: 104 }),
  ]);

export default node('View', { width: 624, height: 208 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  title({ var: 'titleLabel', fontSize: 24, centerX: 0, y: 8, height: 38 }),
  half('winBox', '支持玩家獲得勝利', 8),
  half('loseBox', '支持玩家未獲得勝利', 316),
]);
