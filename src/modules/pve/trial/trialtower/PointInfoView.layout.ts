import {
  button,
  checkBox,
  emptyNote,
  heading,
  label,
  list,
  node,
  onPaper,
  popupFrame,
  title,
} from '@/component/layout';

export default popupFrame({ title: '關卡', mark: '試', height: 850 }, [
  heading({ text: '關卡資訊', centerX: 0, y: 52, width: 300 }),
  node('Box', { var: 'sceneBox', x: 30, y: 100, width: 200, height: 202 }, [
    node('Image', { var: 'sceneImg', width: 200, height: 202 }),
  ]),
  node('Image', {
    var: 'bossIcon',
    skin: 'ui/main/icon_boss.png',
    x: 176,
    y: 106,
    width: 48,
    height: 48,
    visible: false,
  }),
  title({ var: 'guardLabel', fontSize: 30, x: 252, y: 100, width: 380, height: 42 }),
  label({ text: '關卡主題：', color: onPaper.soft, x: 252, y: 146, height: 32 }),
  node('Sprite', { var: 'themeBox', x: 370, y: 146, width: 270, height: 32 }),
  label({ text: '通關獎勵：', color: onPaper.soft, x: 252, y: 180, height: 32 }),
  node('Sprite', { var: 'awardBox', x: 252, y: 216 }),
  heading({ text: '關卡戰報', centerX: 0, y: 322, width: 300 }),
  list({ var: 'recordList', x: 24, y: 362, width: 624, height: 324, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '還沒有人通關', centerX: 0, y: 394 }),
  node('Box', { var: 'footBox', left: 0, right: 0, bottom: 26, height: 120 }, [
    checkBox({ var: 'checkBox', label: '自動挑戰下一關', centerX: 0, y: 4 }),
    button({ var: 'attackBtn', label: '挑戰', centerX: 0, y: 44 }),
  ]),
]);
