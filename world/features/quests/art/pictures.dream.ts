/** The dreams: their nights, titles and poems, and the ornaments of a stage's disc. */
import {
  at,
  between,
  circle,
  clipped,
  column,
  type Drawing,
  glow,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { banner, upright } from '../../../art/lettering';
import { count, turn, wings } from '../../../art/marks';
import { thing } from '../../../art/named';
import { pictures } from '../../../art/pictures';
import { fog, mistBand, mountains } from '../../../art/scene';
import { gold, ink, paper } from '../../../art/tokens';
import { diamond, sealMark } from '../../../art/ui';
import { row } from '../../../sheets';
import { dreaming, framed, isMoment, type MomentName, painting } from './paintings';

const VIOLET = '#4B3069';

/**
 * Keyed by the dream's number, which arrives as text from a file name. An id without an entry
 * gives undefined, and the guards in the table of files pass that on instead of drawing. A poem
 * needs two lines, since poem() sets two columns.
 */
const dreams: Record<string, { moment: MomentName; poem: string[] }> = {
  1: { moment: 'lantern', poem: ['若教燈火不曾滅', '渡口何人識此身'] },
  2: { moment: 'mill', poem: ['石上光陰磨作雪', '一宵停處聽蟲鳴'] },
  3: { moment: 'goose', poem: ['十年舊帳無人問', '半是人情半是霜'] },
  4: { moment: 'town', poem: ['摺得孤城三萬戶', '天明都在袖中眠'] },
};
/** Previews tell of the dreams from the second on. */
const previewed = (id: string) => dreams[Number(id) + 1];

/**
 * Moves the origin to the middle, so that bodies can be drawn around 0,0. With size 520 it lies at
 * 260,260, and a circle of radius 246 keeps 14 units to the edge.
 */
const square = (size: number, body: string): Drawing => ({
  width: size,
  height: size,
  body: at(size / 2, size / 2, body),
});

/**
 * A star draws four numbers from the seeded generator in turn: across, down, radius and opacity.
 * Another order of these calls would move the whole sky.
 */
function stars(width: number, height: number, seed: string): string {
  const r = random(`stars${seed}`);
  const star = () =>
    circle(r() * width, r() * height, between(r, 0.8, 2.2), gold[100], `opacity="${between(r, 0.3, 0.9).toFixed(2)}"`);
  // The number is fixed, whatever the area: 720 by 420 has one star to 4320 square units, 720 by
  // 1100 one to about 11300.
  return count(70, star).join('');
}

function night(id: string): Drawing {
  const { width, height, body } = painting(dreams[id].moment, 720, 1580, { scale: 1.2, foot: 590, mood: dreaming });
  // Laid over painting and stars to darken the foot: clear at 1080, 0.85 at 1080 + 0.6 * 500 =
  // 1380, and held from there down to 1580.
  const deep = rect(0, 1080, width, 500, wash([0, dreaming.sky[0], 0], [0.6, dreaming.sky[0], 0.85]));
  return { width, height, body: body + stars(width, 420, id) + deep };
}

/** Only sky, hills and mist: the stages hang in it. */
function openNight(width = 720, height = 1580): Drawing {
  const { sky, mist, hill } = dreaming;
  // Later parts cover earlier ones, so the order runs from back to front: mist and fog veil the
  // far hills, and the near hills stand before them all.
  const body =
    rect(0, 0, width, height, wash([0, sky[0]], [0.45, '#2E2A52'], [0.9, sky[1]])) +
    stars(width, 1100, 'stages') +
    mountains(width, 1330, 420, hill, 'far', { alpha: 0.4, peaks: 4, steep: 0.9 }) +
    mistBand(-70, 560, 300, mist, 2, 0.25) +
    mistBand(470, 440, 320, mist, 5, 0.25) +
    fog(width, 1150, 280, mist, 0.4) +
    mountains(width, 1560, 380, hill, 'near', { alpha: 0.9 });
  return { width, height, body };
}

/**
 * The columns read from right to left: the first line stands at 82, the second at 32 and starts 36
 * units lower. The seal closes the right column.
 */
function poem(id: string): Drawing {
  const style = { size: 30, color: paper[100], rim: ink[900], lead: 1.22 };
  const [first, second] = dreams[id].poem;
  return {
    width: 110,
    height: 340,
    body: column(82, 24, first, style) + column(32, 60, second, style) + sealMark(82, 304, '夢', 32),
  };
}

/**
 * A name that is no moment falls back to the mill. The path joins two half circles of radius 172
 * around 172,172, which just fill the square of 344.
 */
function stageDisc(name: string): Drawing {
  const view = painting(isMoment(name) ? name : 'mill', 344, 344, { scale: 0.82, foot: 74 });
  return { ...view, body: clipped('M0 172a172 172 0 1 0 344 0a172 172 0 1 0 -344 0Z', view.body) };
}

/** Spokes and a broken outer line, which turn around the disc. */
const lines = () =>
  square(
    520,
    circle(0, 0, 246, 'none', `stroke="${gold[300]}" stroke-width="1.6" stroke-dasharray="90 14 4 14" opacity=".7"`) +
      count(48, (i) =>
        at(0, 0, stroked(`M0 -212V${i % 4 ? -222 : -234}`, gold[300], 1.6, 'opacity=".65"'), 1, i * 7.5),
      ).join(''),
  );

/**
 * The dark band, 22 wide around 180, covers 169 to 191 and must come first, as the gold lines at
 * 173 and 190 lie on its edges. Twelve diamonds follow, 30 degrees apart; those at 0, 3, 6 and 9
 * are the large ones.
 */
const ring = () =>
  square(
    420,
    circle(0, 0, 180, 'none', `stroke="${ink[900]}" stroke-width="22"`) +
      circle(0, 0, 173, 'none', `stroke="${gold[300]}" stroke-width="4"`) +
      circle(0, 0, 190, 'none', `stroke="${gold[500]}" stroke-width="3"`) +
      count(12, (i) =>
        shape(
          diamond(...turn((i * Math.PI) / 6, 182), i % 3 ? 5 : 11),
          gold[100],
          `stroke="${ink[900]}" stroke-width="1.5"`,
        ),
      ).join(''),
  );

/** A slip of paper with words that were said in the dream. */
const slip = (words: string): Drawing => ({
  width: 52,
  height: 176,
  body:
    rect(6, 8, 44, 166, ink[900], 2, 'opacity=".35"') +
    rect(2, 2, 44, 166, paper[100], 2, `stroke="${gold[500]}" stroke-width="2"`) +
    circle(24, 13, 3.5, gold[500]) +
    column(24, 42, words, { size: 26, lead: 1.26 }),
});

const twinkle = (color: string) =>
  square(
    40,
    circle(0, 0, 18, glow([0, color, 0.6], [1, color, 0])) +
      shape('M0 -18Q2 -2 18 0Q2 2 0 18Q-2 2 -18 0Q-2 -2 0 -18Z', color),
  );

const cloud = (seed: number): Drawing => ({ width: 240, height: 72, body: mistBand(4, 2, 230, '#CFC6E8', seed, 0.85) });

/**
 * Fades to nothing at its lower edge, so that it ends without a seam over whatever lies behind.
 */
const sky = (): Drawing => ({
  width: 720,
  height: 420,
  body:
    rect(0, 0, 720, 420, wash([0, VIOLET, 0.9], [1, VIOLET, 0])) +
    stars(720, 380, 'end') +
    mistBand(-60, 250, 300, dreaming.mist, 3, 0.4),
});

/**
 * No backdrop is drawn, so the space above the ridges stays transparent.
 */
const hills = (): Drawing => ({
  width: 720,
  height: 420,
  body:
    mountains(720, 400, 380, dreaming.mist, 'far', { alpha: 0.45 }) +
    mountains(720, 440, 240, VIOLET, 'near', { alpha: 0.95, peaks: 4 }),
});

/**
 * Titles come from the sheet and so do not depend on the dreams above. Previews look one ahead:
 * preview_1 shows dream 2, while preview_4 finds no dream 5 and gives nothing. openNight is
 * wrapped so that no argument of the table can land in its width.
 */
export default pictures({
  files: {
    'dream/*.jpg': (id) => dreams[id] && night(id),
    'dream/quests/title_*.png': (id) => banner(row('dreamInfo', id)?.name ?? '', 68, VIOLET),
    'dream/quests/poem_*.png': (id) => dreams[id] && poem(id),
    'dream/quests/cell_*.png': (id) =>
      dreams[id] && framed(painting(dreams[id].moment, 160, 196, { scale: 0.38, foot: 60, mood: dreaming })),
    'dream/quests/letter_*.png': (id) =>
      dreams[id] && framed(painting(dreams[id].moment, 600, 240, { scale: 0.66, foot: 36, mood: dreaming })),
    'dream/quests/preview_*.png': (id) =>
      previewed(id) && framed(painting(previewed(id).moment, 616, 300, { scale: 0.62, foot: 78, mood: dreaming })),
    'dream/stage/*.png': stageDisc,
    'dream/disc/light.png': () => square(640, circle(0, 0, 320, glow([0.45, '#AE7FDB', 0.7], [1, VIOLET, 0]))),
    'dream/bead.png': () => square(18, circle(0, 0, 8, '#FFFFFF')),
    'dream/disc/cover.png': () => square(160, circle(0, 0, 80, ink[900], 'opacity=".8"')),
    'dream/disc/lines.png': lines,
    'dream/disc/ring.png': ring,
    'dream/disc/part_1.png': () => cloud(1),
    'dream/disc/part_2.png': () => square(96, wings(0.1, '#7FB6D9')),
    'dream/disc/part_3.png': () => cloud(4),
    'dream/disc/part_4.png': () => thing('lantern', 84),
    'dream/disc/say_1.png': () => slip('似曾相識'),
    'dream/disc/say_2.png': () => slip('夢裡不知'),
    'dream/title.png': () => upright('憶夢', 60),
    'dream/closed.png': () => banner('敬請期待', 46, ink[700]),
    'dream/finish_title.png': () => banner('結局達成', 76),
    'dream/finish_top.png': sky,
    'dream/finish_bottom.png': hills,
    'ui/bg/dream_stages_bg.jpg': () => openNight(),
    'ui/bg/dream_finish_bg.jpg': () => ({
      width: 72,
      height: 158,
      body: rect(0, 0, 72, 158, wash([0, dreaming.sky[0]], [1, ink[900]])),
    }),
    'ui/quest/star_1.png': () => twinkle(gold[100]),
    'ui/quest/star_2.png': () => twinkle('#E4CFF7'),
    'ui/quest/star_3.png': () => twinkle(gold[300]),
    'ui/quest/star_4.png': () => twinkle('#AE7FDB'),
  },
});
