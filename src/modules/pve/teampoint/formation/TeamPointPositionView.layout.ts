import { button, node, popupFrame, rowHead, title } from '@/component/layout';

const column = (text: string, x: number) =>
  node('Box', { x, y: 60, width: 196, height: 46 }, [
    rowHead({ x: 0, y: 0, width: 196, height: 46 }),
    title({ text, fontSize: 25, color: '#F6E3AF', centerX: 0, y: 0, height: 46 }),
  ]);

export default popupFrame({ title: '陣列調整', mark: '陣', height: 690 }, [
  column('左列', 24),
  column('中列', 238),
  column('右列', 452),
  node('Box', { var: 'playSp', x: 24, y: 116, width: 624, height: 440 }),
  node('Button', {
    var: 'leftMiddlePosBtn',
    skin: 'ui/areaarena/button_swap.png',
    rotation: 90,
    x: 257,
    y: 300,
    width: 56,
    height: 56,
  }),
  node('Button', {
    var: 'middleRightPosBtn',
    skin: 'ui/areaarena/button_swap.png',
    rotation: 90,
    x: 471,
    y: 300,
    width: 56,
    height: 56,
  }),
  button({ var: 'siveBtn', label: '保存', centerX: 0, y: 582 }),
]);
