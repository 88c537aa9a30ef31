import { board, node } from '@/component/layout';

/** What the layouts of victory and defeat have in common. */
export const bar = { width: 642, height: 32, centerX: 0, mouseEnabled: true };

export const footButton = { width: 186, height: 60, bottom: 20 };

export const ground = (mood: 'win' | 'lose') => {
  const place = { width: 720, bottom: 0 };
  return node('Image', { var: 'bottomBg', skin: `ui/bg/fight_result_${mood}_bg.png`, ...place, height: 698 }, [
    node('Image', { var: 'bottomFire', skin: `ui/bg/fight_result_${mood}_fire.png`, ...place, height: 200 }),
  ]);
};

export const hero = () => node('Image', { var: 'heroImg', x: 40, y: 52, width: 640, height: 520 });

/** As wide as the longest row of awards needs it. */
export const boardBg = () => board({ var: 'boardBg', x: 4, y: 590, width: 712, height: 424 });

export const replayButton = () =>
  node('Button', {
    var: 'replayBtn',
    skin: 'ui/fight/result/button_replay.png',
    width: 76,
    height: 76,
    y: 505,
    right: 20,
  });
