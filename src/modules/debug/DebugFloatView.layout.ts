import { board, node, smallButton } from '@/component/layout';

const [WIDTH, STEP] = [78, 82];

const tool = <const Var extends string>(place: number, name: Var, label: string) =>
  smallButton({ var: name, label, x: 14 + place * STEP, y: 17, width: WIDTH });

export default node('View', { width: 680, height: 84 }, [
  board({ var: 'bg', x: 0, y: 0, width: 680, height: 84 }),
  tool(0, 'shopBtn', '商店'),
  tool(1, 'toolBtn', '工具'),
  tool(2, 'disconnectBtn', '斷線'),
  tool(3, 'fpsBtn', '幀率'),
  tool(4, 'debugFormationBtn', '模擬'),
  tool(5, 'boneBtn', '骨骼'),
  tool(6, 'fightRecordBtn', '戰報'),
  tool(7, 'gmBtn', '後台'),
]);
