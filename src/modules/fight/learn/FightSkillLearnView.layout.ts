/*
 * Lays out the skill card. The picture is 560 high of 600, which leaves 40 below for the
 * countdown.
 */
import { node } from '@/component/layout';

export default node('View', { width: 400, height: 600 }, [
  node('Box', { var: 'contentView', width: 400, height: 600, centerX: 0, centerY: 0 }, [
    node('Image', { var: 'bg', skin: 'ui/bg/new_skill_bg.png', width: 400, height: 560 }, [
      node('Sprite', { var: 'infoSp' }),
    ]),
    node('Sprite', { var: 'timerSp' }),
  ]),
]);
