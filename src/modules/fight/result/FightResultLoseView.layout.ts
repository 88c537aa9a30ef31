import { button, list, node } from '@/component/layout';
import { bar, boardBg, footButton, ground, hero, replayButton } from './parts';

const loseBar = { ...bar, skin: 'ui/fight/result/lose_title_bg.png' };

export default node('View', { width: 720, height: 1580 }, [
  ground('lose'),
  node('View', { var: 'mainView', width: 720, height: 1145, centerX: 0, centerY: -60 }, [
    node('Image', { var: 'loseBg', skin: 'ui/bg/fight_result_lose.png' }),
    hero(),
    boardBg(),
    node('Sprite', { var: 'notClickSp', x: 142, y: 142, width: 436, height: 436, mouseEnabled: true }),
    node('Image', { var: 'infoImg', ...loseBar, y: 620 }, [
      node('Image', { skin: 'ui/fight/result/details.png', centerX: 0, centerY: 0 }),
      node('Sprite', { var: 'infoView' }),
    ]),
    node('Image', {
      var: 'loseTip',
      skin: 'ui/fight/result/lose_encourage.png',
      y: 686,
      centerX: 0,
      mouseEnabled: true,
    }),
    node('Image', { var: 'strongerImg', ...loseBar, bottom: 330 }, [
      node('Image', { skin: 'ui/fight/result/become_stronger.png', centerX: 0, centerY: 0 }),
    ]),
    list({ var: 'strongerList', scroll: 'none', height: 110, spaceX: 44, repeatY: 1, centerX: 0, bottom: 196 }),
    node('Sprite', { var: 'countDownView' }),
    node('Sprite', { var: 'contentView' }),
    button({ var: 'confirmBtn', label: '確定', ...footButton, centerX: 0 }),
    replayButton(),
  ]),
]);
