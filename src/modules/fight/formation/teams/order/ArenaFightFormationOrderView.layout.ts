import { button, gold, node, onDark, popupFrame, rowHead, title } from '@/component/layout';

const side = <const Var extends string>(name: Var, text: string, color: string, x: number) =>
  node('Box', { x, y: 60, width: 306, height: 600 }, [
    rowHead({ x: 0, y: 0, width: 306, height: 46 }),
    title({ text, color, fontSize: 26, centerX: 0, y: 0, height: 46 }),
    node('Box', { var: name, x: 0, y: 56, width: 306, height: 540 }),
  ]);

export default popupFrame({ title: '場次調整', mark: '陣', height: 770 }, [
  side('defView', '敵方', onDark.bad, 20),
  side('attView', '我方', gold[100], 346),
  node('Image', { skin: 'ui/areaarena/vs.png', x: 308, y: 55, width: 56, height: 56 }),
  button({ var: 'saveBtn', label: '保存', centerX: 0, y: 668 }),
]);
