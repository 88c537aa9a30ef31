/*
 * Lays out the real-name form: the rules and the time played above, the two inputs below them and
 * the confirm button at the foot.
 */
import { button, input, label, node, popupFrame, row, well } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

/**
 * The const type parameter keeps each name as a literal, so that Named can offer authNameInput and
 * authIdInput as fields. The label ends at 30 + 120 = 150, which leaves 16 before the input.
 */
const field = <const Var extends string>(name: Var, text: string, y: number) =>
  node('Box', { x: 0, y, width: 588, height: 50 }, [
    label({ text, fontSize: 26, color: onPaper.warn, x: 30, width: 120, align: 'right', height: 50 }),
    input({ var: name, x: 166, y: 0, width: 376, height: 50, fontSize: 24, prompt: '點擊輸入' }),
  ]);

export default popupFrame({ title: '防沉迷認證', width: 680, height: 700 }, [
  node('Box', { x: 46, y: 76, width: 588, height: 492 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'textArea', x: 20, y: 24, width: 548, height: 190 }),
    label({ var: 'timeLabel', fontSize: 24, color: onPaper.good, centerX: 0, y: 222, height: 40 }),
    node('Box', { x: 8, y: 278, width: 572, height: 206 }, [
      row({ left: 0, right: 0, top: 0, bottom: 0 }),
      field('authNameInput', '姓  名：', 42),
      field('authIdInput', '身份證：', 112),
    ]),
  ]),
  button({ var: 'authBtn', label: '確認認證', labelSize: 28, width: 200, centerX: 0, bottom: 30 }),
]);
