import { button, checkBox, list, node } from '@/component/layout';
import { bar, boardBg, footButton, ground, hero, replayButton } from './parts';

const middle = { anchorX: 0.5, anchorY: 0.5, centerX: 0 };
const winBar = { ...bar, skin: 'ui/fight/result/win_title_bg.png' };

export default node('View', { width: 720, height: 1580 }, [
  ground('win'),
  node('View', { var: 'mainView', width: 720, height: 1182, ...middle, centerY: -60 }, [
    node('Image', { var: 'titleImg', skin: 'ui/bg/fight_result_win_light.png', width: 720, height: 720 }, [
      node('Box', { var: 'titleContent', width: 720, height: 720 }, [
        node('Image', { var: 'titleCircle', skin: 'ui/bg/fight_result_win_circle.png', ...middle, centerY: -30 }),
        node('Image', {
          var: 'titleBg',
          skin: 'ui/bg/fight_result_win_img.png',
          ...middle,
          centerY: -30,
          mouseEnabled: true,
        }),
        hero(),
        node('Image', {
          var: 'titleText',
          skin: 'ui/bg/fight_result_win_text.png',
          ...middle,
          centerX: 240,
          centerY: -181,
        }),
      ]),
    ]),
    boardBg(),
    node('Box', { var: 'bottomView', left: 0, right: 0, top: 0, bottom: 0 }, [
      button({ var: 'cancelBtn', label: '返回', kind: 'secondary', ...footButton, centerX: -138 }),
      button({ var: 'yesBtn', label: '下一關', ...footButton, centerX: 138 }),
      button({ var: 'confirmBtn', label: '確定', ...footButton, centerX: 0 }),
      node('Sprite', { var: 'countDownView' }),
      replayButton(),
      node('Sprite', { var: 'textView' }),
      checkBox({ var: 'autoStartNextBox', x: 338, bottom: 106, width: 28, height: 28, visible: false }),
    ]),
    node('Image', { var: 'infoImg', ...winBar, y: 620 }, [
      node('Image', { skin: 'ui/fight/result/details.png', centerX: 0, centerY: 0 }),
      list({ var: 'warriorList', scroll: 'x', y: 56, height: 124, spaceX: 24, repeatY: 1, centerX: 0 }),
      node('Sprite', { var: 'infoView' }),
    ]),
    node('Image', { var: 'awardImg', ...winBar, bottom: 330 }, [
      node('Image', { var: 'awardText', skin: 'ui/fight/result/get_award.png', centerX: 0, centerY: 0 }),
      node('Sprite', { var: 'awardView' }),
    ]),
    list({ var: 'awardList', scroll: 'x', height: 112, spaceX: 12, repeatY: 1, centerX: 0, bottom: 196 }),
    node('Sprite', { var: 'contentView' }),
  ]),
]);
