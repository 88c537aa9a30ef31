import { checkBox, heading, label, node, popupFrame, slider, smallButton, well } from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';

const WIDTH = 600;

const toggle = <const Var extends string>(name: Var, text: string, y: number) =>
  checkBox({ var: name, x: 36, y, label: text, labelSize: 24, labelColors: onPaper.text });

const volume = <const Var extends string>(name: Var, y: number) => slider({ var: name, x: 214, y: y - 8, width: 356 });

const round = <const Var extends string>(name: Var, skin: string) =>
  node('Button', { var: name, skin, width: 50, height: 50 });

const way = <const Var extends string>(name: Var, skin: string, text: string) =>
  node('Button', {
    var: name,
    skin,
    bottom: 34,
    width: 88,
    height: 104,
    label: text,
    labelSize: 21,
    labelColors: onPaper.text,
    labelPadding: '78,0,0,0',
  });

export default popupFrame({ title: '設定', mark: '設', width: 680, height: 800 }, [
  node('Box', { var: 'cardView', x: 40, y: 66, width: WIDTH, height: 208 }, [
    well({ x: 0, y: 0, width: WIDTH, height: 208 }),
    node('Sprite', { var: 'textView' }),
    smallButton({ var: 'avatarBtn', label: '更換', x: 32, y: 146, width: 104, height: 44, labelSize: 22 }),
    node('Sprite', { var: 'avatarBtnTip', x: 32, y: 146, mouseEnabled: false }),
    round('renameBtn', 'ui/setting/button_modify.png'),
    round('copyBtn', 'ui/setting/button_copy.png'),
  ]),
  node('Box', { var: 'soundBox', x: 40, y: 290, width: WIDTH, height: 204 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    heading({ text: '聲音設定', y: 18, x: 0, width: WIDTH, fontSize: 24 }),
    toggle('musicChk', '場景音樂', 76),
    volume('musicHS', 76),
    toggle('soundChk', '遊戲音效', 142),
    volume('soundHS', 142),
    label({
      var: 'iosNote',
      text: '（IOS用戶請通過手機音量鍵調節場景音樂大小）',
      x: 0,
      y: 186,
      width: WIDTH,
      height: 30,
      align: 'center',
      color: onPaper.good,
      visible: false,
    }),
  ]),
  node('Box', { var: 'otherBox', x: 40, y: 510, width: WIDTH, height: 124 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    heading({ text: '其他設定', y: 18, x: 0, width: WIDTH, fontSize: 24 }),
    toggle('hidePlayerChk', '隱藏玩家', 66),
  ]),
  label({ var: 'versionLabel', fontSize: 18, color: onDark.soft, right: 60, y: -30 }),
  way('exchangeBtn', 'ui/setting/button_gift_exchange.png', '禮包碼'),
  way('callBtn', 'ui/setting/button_call.png', '客服'),
  way('changeBtn', 'ui/setting/button_change_accout.png', '切換帳號'),
  way('escapeBtn', 'ui/setting/button_escape.png', '脫離卡死'),
  way('destroyBtn', 'ui/setting/button_destory.png', '註銷帳號'),
]);
