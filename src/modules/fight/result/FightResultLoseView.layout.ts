import { button, list, node } from '@/component/layout';

const bar = { width: 642, height: 32, centerX: 0, mouseEnabled: true, skin: 'ui/fight/result/lose_title_bg.png' };
const ground = { width: 720, bottom: 0 };

export default node('View', { width: 720, height: 1580 }, [
  node('Image', { var: 'bottomBg', skin: 'ui/bg/fight_result_lose_bg.png', ...ground, height: 698, centerX: 0 }, [
    node('Image', { var: 'bottomFire', skin: 'ui/bg/fight_result_lose_fire.png', ...ground, height: 200 }),
  ]),
  node('View', { var: 'mainView', width: 720, height: 1145, centerX: 0, centerY: -60 }, [
    node('Image', { var: 'loseBg', skin: 'ui/bg/fight_result_lose.png' }),
    node('Sprite', { var: 'notClickSp', x: 142, y: 142, width: 436, height: 436, mouseEnabled: true }),
    node('Image', { var: 'infoImg', ...bar, y: 620 }, [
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
    node('Image', { var: 'strongerImg', ...bar, bottom: 330 }, [
      node('Image', { skin: 'ui/fight/result/become_stronger.png', centerX: 0, centerY: 0 }),
    ]),
    list({ var: 'strongerList', scroll: 'none', height: 100, spaceX: 36, repeatY: 1, centerX: 0, bottom: 200 }),
    node('Sprite', { var: 'countDownView' }),
    node('Sprite', { var: 'contentView' }),
    button({ var: 'confirmBtn', label: '確定', width: 186, height: 60, centerX: 0, bottom: 20 }),
    node('Button', { var: 'replayBtn', skin: 'ui/fight/result/button_replay.png', y: 505, right: 20 }),
  ]),
]);
