import { rect } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { ground, landscape, moods } from '../../../art/scene';
import { bamboo, pine, plum, stone } from '../../../art/scenery';

/** Where the heroes drill: open ground below the hills. The sheet covers its foot, and short stages its top. */
function drillGround() {
  const [width, height] = [720, 1580];
  const mood = moods.dawn;
  const body =
    rect(0, 0, width, height, mood.ground) +
    landscape(width, 920, mood, 'drill', 0.68, { x: 230, y: 380, r: 120 }) +
    ground(
      width,
      610,
      height,
      mood,
      [
        [-80, 1330],
        [200, 1290],
        [520, 1240],
        [810, 1150],
      ],
      'drill',
    ) +
    pine(40, 770, 1.3, mood, 4) +
    plum(520, 730, 0.9, 6) +
    stone(660, 1190, 0.9, 2) +
    bamboo(690, 1120, 1.2, mood, 9);
  return { width, height, body };
}

export default pictures({ files: { 'ui/bg/formation_keep_bg.jpg': drillGround } });
