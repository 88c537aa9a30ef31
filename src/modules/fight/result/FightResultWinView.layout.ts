import { button, checkBox, list, node } from '@/component/layout';

const middle = { anchorX: 0.5, anchorY: 0.5, centerX: 0, centerY: 0 };
const bar = { width: 642, height: 32, centerX: 0, mouseEnabled: true, skin: 'ui/fight/result/win_title_bg.png' };
const foot = { width: 186, height: 60, bottom: 20 };
const ground = { width: 720, bottom: 0 };

export default node('View', { width: 720, height: 1580 }, [
  node('Image', { var: 'bottomBg', skin: 'ui/bg/fight_result_win_bg.png', ...ground, height: 698, centerX: 0 }, [
    node('Image', { var: 'bottomFire', skin: 'ui/bg/fight_result_win_fire.png', ...ground, height: 200 }),
  ]),
  node('View', { var: 'mainView', width: 720, height: 1182, ...middle, centerY: -60 }, [
    node('Image', { var: 'titleImg', skin: 'ui/bg/fight_result_win_light.png', width: 720, height: 720 }, [
      node('Box', { var: 'titleContent', width: 720, height: 720 }, [
        node('Image', { var: 'titleCircle', skin: 'ui/bg/fight_result_win_circle.png', ...middle }),
        node('Image', { var: 'titleBg', skin: 'ui/bg/fight_result_win_img.png', mouseEnabled: true, ...middle }),
        node('Image', { var: 'titleText', skin: 'ui/bg/fight_result_win_text.png', ...middle }),
      ]),
    ]),
    node('Box', { var: 'bottomView', left: 0, right: 0, top: 0, bottom: 0 }, [
      button({ var: 'yesBtn', label: '下一關', ...foot, centerX: -138 }),
      button({ var: 'cancelBtn', label: '返回', kind: 'secondary', ...foot, centerX: 138 }),
      button({ var: 'confirmBtn', label: '確定', ...foot, centerX: 0 }),
      node('Sprite', { var: 'countDownView' }),
      node('Button', { var: 'replayBtn', skin: 'ui/fight/result/button_replay.png', y: 505, right: 20 }),
      node('Sprite', { var: 'textView' }),
      checkBox({ var: 'autoStartNextBox', x: 338, bottom: 100, width: 44, height: 44, visible: false }),
    ]),
    node('Image', { var: 'infoImg', ...bar, y: 620 }, [
      node('Image', { skin: 'ui/fight/result/details.png', centerX: 0, centerY: 0 }),
      list({ var: 'warriorList', scroll: 'x', y: 64, height: 100, spaceX: 24, repeatY: 1, centerX: 0 }),
      node('Sprite', { var: 'infoView' }),
    ]),
    node('Image', { var: 'awardImg', ...bar, bottom: 330 }, [
      node('Image', { var: 'awardText', skin: 'ui/fight/result/get_award.png', centerX: 0, centerY: 0 }),
      node('Sprite', { var: 'awardView' }),
    ]),
    list({ var: 'awardList', scroll: 'x', height: 112, spaceX: 12, repeatY: 1, centerX: 0, bottom: 188 }),
    node('Sprite', { var: 'contentView' }),
  ]),
]);
