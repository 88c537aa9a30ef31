import { button, checkBox, comboBox, input, label, node, onPaper, popupFrame, smallButton } from '@/component/layout';

const text = { height: 50, fontSize: 22, color: onPaper.text } as const;
const digits = { height: 50, text: '0', align: 'center' } as const;

export default popupFrame({ title: '修改', width: 680, height: 960 }, [
  node('Box', { var: 'wuweiBox', x: 40, y: 66, width: 600, height: 36 }),
  node('Box', { var: 'qiHb', x: 40, y: 112, width: 220, height: 50 }, [
    label({ text: '初始氣：', x: 0, y: 0, ...text }),
    input({ var: 'qiInput', x: 96, y: 0, width: 110, restrict: '0123456789', ...digits }),
  ]),
  label({ text: '初始神：', x: 290, y: 112, ...text }),
  input({ var: 'moraleInput', x: 386, y: 112, width: 110, restrict: '01234', ...digits }),
  checkBox({ var: 'debugMoraleCb', label: '不耗藍模式', disabled: true, x: 512, y: 124 }),
  label({ text: '基礎屬性倍率：', x: 40, y: 176, ...text }),
  input({ var: 'rateInput', x: 206, y: 176, width: 110, restrict: '0123456789.', ...digits, prompt: '1' }),
  smallButton({ var: 'resetBtn', label: '重置', kind: 'secondary', x: 336, y: 176 }),
  smallButton({ var: 'exportBtn', label: '生成配置數據', kind: 'secondary', x: 464, y: 176, width: 180 }),
  label({ text: '五行屬性：', x: 40, y: 240, ...text }),
  comboBox({ var: 'elementCb', x: 166, y: 240, width: 110, disabled: true }),
  label({ text: '改了倍率，生成的配置數據會有偏差！！', x: 296, y: 240, ...text, fontSize: 20, color: onPaper.bad }),
  node('Box', { var: 'attrPanel', x: 40, y: 306, width: 600, height: 540 }),
  button({ var: 'okBtn', label: '確定修改', centerX: 0, bottom: 32 }),
]);
