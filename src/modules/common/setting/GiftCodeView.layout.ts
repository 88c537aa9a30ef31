import { button, input, label, popupFrame } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

export default popupFrame({ title: '禮包兌換', mark: '禮', width: 600, height: 380 }, [
  label({ text: '輸入禮包碼，領取獎勵', x: 0, width: 600, y: 80, height: 30, align: 'center', color: onPaper.soft }),
  input({ var: 'txtInput', x: 90, y: 134, width: 420, height: 64, align: 'center', fontSize: 28, maxChars: 40 }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消', x: 60, bottom: 36 }),
  button({ var: 'okBtn', label: '兌換', x: 320, bottom: 36 }),
]);
