import { checkBox, heading, node, popupFrame, slider, smallButton, well } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

const line = (y: number, name: string, check: 'musicChk' | 'soundChk', volume: 'musicSlider' | 'soundSlider') => [
  checkBox({ var: check, x: 70, y, label: name, labelColors: onPaper.text }),
  slider({ var: volume, x: 230, y: y + 2, width: 350, min: 0, max: 100, showLabel: false }),
];

const way = <const Var extends string>(name: Var, text: string) =>
  smallButton({
    var: name,
    kind: 'secondary',
    label: text,
    width: 92,
    height: 50,
    labelSize: 19,
    labelPadding: '0,6,6,6',
  });

/** The player's card, switches, and ways out. */
export default popupFrame({ title: '設定', mark: '設', width: 680, height: 790 }, [
  well({ x: 40, y: 70, width: 600, height: 190 }),
  node('Sprite', { var: 'cardView', x: 40, y: 82 }),
  smallButton({
    var: 'renameBtn',
    kind: 'secondary',
    label: '改名',
    y: 98,
    width: 64,
    height: 32,
    labelSize: 18,
    labelPadding: '0,4,4,4',
  }),
  smallButton({
    var: 'copyBtn',
    kind: 'secondary',
    label: '複製',
    width: 64,
    height: 32,
    labelSize: 18,
    labelPadding: '0,4,4,4',
  }),
  smallButton({ var: 'decorateBtn', label: '更換裝飾', x: 56, y: 206, width: 130, height: 44, labelSize: 22 }),
  node('Sprite', { var: 'decorateTip', x: 56, y: 206, mouseEnabled: false }),
  node('Box', { var: 'panelView', x: 0, y: 276, width: 680, height: 430 }, [
    well({ var: 'soundBox', x: 40, y: 0, width: 600, height: 190 }),
    heading({ text: '聲音設定', y: 14, x: 140, width: 400, fontSize: 24 }),
    ...line(62, '音樂', 'musicChk', 'musicSlider'),
    ...line(122, '音效', 'soundChk', 'soundSlider'),
    node('Sprite', { var: 'noteView', x: 340, y: 196 }),
    node('Box', { var: 'otherBox', x: 0, y: 206, width: 680, height: 120 }, [
      well({ x: 40, y: 0, width: 600, height: 110 }),
      heading({ text: '其他設定', y: 14, x: 140, width: 400, fontSize: 24 }),
      checkBox({ var: 'hideChk', x: 70, y: 56, label: '隱藏玩家', labelColors: onPaper.text }),
    ]),
  ]),
  node('Box', { var: 'footView', x: 0, bottom: 34, width: 680, height: 52 }, [
    way('giftCodeBtn', '禮包碼'),
    way('kefuBtn', '客服'),
    way('switchBtn', '換帳號'),
    way('escapeBtn', '脫離卡死'),
    way('destroyBtn', '註銷帳號'),
  ]),
]);
