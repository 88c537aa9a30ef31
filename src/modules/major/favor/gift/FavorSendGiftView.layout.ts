import { button, iconButton, label, list, node, onPaper, panel, roundButton, title, veil } from '@/component/layout';

const HEIGHT = 404;
const FOOT = 118;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Box', { var: 'showBox', left: 0, right: 0, top: 0, bottom: FOOT + HEIGHT - 18 }),
  node('Box', { x: 14, bottom: FOOT, width: 692, height: HEIGHT }, [
    panel({ x: 0, y: 0, width: 692, height: HEIGHT }),
    node('Box', { var: 'heartView', x: 24, y: 22, width: 68, height: 61, mouseEnabled: false }),
    title({ var: 'levelLabel', fontSize: 27, x: 104, y: 18, width: 150, height: 40 }),
    node('Box', { var: 'barView', x: 104, y: 56, width: 470, height: 28 }),
    node('Button', { var: 'awardBtn', skin: 'ui/kit/chest.png', x: 592, y: 14, width: 76, height: 76 }),
    node('Box', { var: 'additionView', x: 28, y: 98, width: 420, height: 32 }),
    node('Box', { var: 'likeBg', right: 24, y: 96, width: 200, height: 40 }, [
      label({ text: '喜歡', fontSize: 21, color: onPaper.soft, x: 0, y: 0, height: 40 }),
      list({ var: 'likeList', scroll: 'none', x: 56, y: 0, height: 40, repeatY: 1, spaceX: 6 }),
    ]),
    iconButton('arrow', { var: 'giftLeftBtn', x: 50, y: 170, scaleX: -0.8, scaleY: 0.8 }),
    list({
      var: 'giftList',
      scroll: 'x',
      x: 66,
      y: 140,
      width: 560,
      height: 116,
      margin: '14,6,14,6',
      repeatY: 1,
      spaceX: 27,
    }),
    iconButton('arrow', { var: 'giftRightBtn', x: 642, y: 170, scaleX: 0.8, scaleY: 0.8 }),
    node('Box', { var: 'emptyView', x: 66, y: 150, width: 560, height: 100, visible: false }, [
      label({ text: '沒有可贈送禮物', fontSize: 24, color: onPaper.soft, centerX: 0, y: 0, height: 100 }),
    ]),
    button({ var: 'fillBtn', kind: 'secondary', label: '一鍵選擇', x: 106, y: 288 }),
    button({ var: 'affirmBtn', label: '贈送', pays: true, x: 366, y: 288 }),
  ]),
  node('Box', { var: 'sideBox', right: 14, top: 24, width: 88, height: 480 }, [
    node('Button', { var: 'btnCredit', x: 4, y: 0, width: 80, height: 88 }, [
      node('Box', { var: 'heartBg', x: 9, y: 2, width: 62, height: 56, mouseEnabled: false }),
      label({
        text: '信譽',
        font: 'title',
        fontSize: 21,
        color: '#F7ECD2',
        stroke: 4,
        strokeColor: '#1A1D26',
        centerX: 0,
        y: 58,
      }),
    ]),
    roundButton({ var: 'talkBtn', skin: 'ui/favor/round_talk.png', label: '互動', x: 4, y: 104 }),
    roundButton({ var: 'propertyBtn', skin: 'ui/favor/round_bonus.png', label: '加成', x: 4, y: 208 }),
    roundButton({ var: 'supplementBtn', skin: 'ui/favor/round_supple.png', label: '贈菜', x: 4, y: 312 }),
  ]),
  // On the panel's edge, below his feet.
  node('Box', { var: 'supplementView', centerX: 0, bottom: FOOT + HEIGHT - 14, width: 330, height: 40 }, [
    veil({ x: 0, y: 0, width: 330, height: 40 }),
    node('Box', { var: 'supplementText', x: 0, y: 0, width: 330, height: 40 }),
  ]),
]);
