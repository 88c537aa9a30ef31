import { at, clipped, type Drawing, rect, stroked, wash } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { lookOf } from '../../../art/look';
import { object } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { landscape, mistBand, moods, mountains } from '../../../art/scene';
import { house, lamp, pine, plum, shadow } from '../../../art/scenery';
import { ink } from '../../../art/tokens';
import { bitten, sealMark } from '../../../art/ui';
import { crane } from '../../clan/art/buildings';

const mood = moods.dawn;

/** A crane on its way, with a letter at its feet. */
const carrier = (x: number, y: number, size: number, beat: number) =>
  at(x, y, stroked('M4 10L2 40', ink[700], 1.6) + object('letter', 2, 52, 0.5) + at(0, 0, crane(beat)), size);

/** The post by the road: letters come and go on the wing, and on foot. */
function postStation(): Drawing {
  const [width, height, road] = [720, 240, 196];
  return {
    width,
    height,
    body:
      landscape(width, 250, mood, 'post', 0.58, { x: 250, y: 112, r: 68 }) +
      rect(0, 152, width, 88, wash([0, mood.ground, 0], [0.4, mood.ground])) +
      mistBand(-60, 70, 260, mood.mist, 'post') +
      pine(52, road + 6, 0.9, mood, 2) +
      house(560, road, 0.92, 'post', { sign: '驛站', lit: true }) +
      plum(686, road + 10, 0.8, 7) +
      lamp(430, road + 4, 0.86, true) +
      shadow(262, road, 60) +
      at(262, road, hero('courier', { look: { ...lookOf('courier'), weapon: 'none' } }), 0.6) +
      object('chest', 330, road - 12, 0.62) +
      object('letter', 330, road - 42, 0.5) +
      carrier(146, 86, 0.66, 0) +
      carrier(392, 76, 0.54, 1),
  };
}

/** At the foot of a letter: far hills, a plum branch, and the post's seal. */
function letterFoot(): Drawing {
  const [width, height] = [580, 130];
  const foot = bitten(0, 0, width, height, 9);
  return {
    width,
    height,
    body: clipped(
      foot,
      mountains(width, height, 84, '#3C5A62', 'letter', { alpha: 0.2, peaks: 4 }) +
        at(width - 58, height + 6, plum(0, 0, 0.74, 5)) +
        sealMark(36, height - 58, '驛', 40),
    ),
  };
}

export default pictures({ files: { 'ui/bg/mail_top_bg.jpg': postStation, 'ui/bg/mail_letter_foot.png': letterFoot } });
