import { button, label, node, popupFrame, well } from '@/component/layout';
import { onPaper, seal } from '@/component/layout/tokens';

const line = (text: string, y: number, fontSize = 26) =>
  label({ text, fontSize, color: onPaper.text, centerX: 0, y: y + 66, height: 40 });

const link = <const Var extends string>(name: Var, text: string) =>
  node('Button', {
    var: name,
    label: text,
    labelFont: 'body',
    labelSize: 26,
    labelColors: seal[700],
    width: 160,
    height: 56,
  });

export default popupFrame({ title: '個人資訊保護提示', width: 680, height: 500 }, [
  well({ x: 40, y: 62, width: 600, height: 296 }),
  line('我們非常重視您的個人資訊和隱私保護，為了', 26),
  line('保障您的個人權益，在使用前，請務必閱讀', 74),
  node('HBox', { centerX: 0, y: 188, height: 56, space: 12, align: 'middle' }, [
    link('agreementBtn', '《用戶協議》'),
    label({ text: '和', fontSize: 26, height: 56 }),
    link('privacyBtn', '《隱私政策》'),
  ]),
  line('如果您同意此協議，請點擊「同意」按鈕', 206, 22),
  button({
    var: 'refuseBtn',
    kind: 'secondary',
    label: '不同意',
    centerX: -139,
    bottom: 46,
    width: 188,
    labelSize: 28,
  }),
  button({ var: 'agreeBtn', label: '同 意', centerX: 139, bottom: 46, width: 188, labelSize: 28 }),
]);
