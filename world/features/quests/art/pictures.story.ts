/** The bookshelf of the story: its chapters, their pages, and the pictures to share. */
import { at, circle, clipped, type Drawing, random, rect, shape, stroked, wash, washAcross } from '../../../art/draw';
import { banner, title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { tree } from '../../../art/places/plants';
import { fog, ground, landscape, mistBand, moods, mountains } from '../../../art/scene';
import { stone } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper } from '../../../art/tokens';
import { row } from '../../../sheets';
import { framed, isMoment, type MomentName, painting } from './paintings';
import { tales } from './tales';

const ofChapter: MomentName[] = ['ferry', 'reeds', 'mill', 'lantern', 'sail', 'pass', 'town', 'summit'];
const ofMemory: MomentName[] = ['ferry', 'mill', 'vigil'];
/**
 * Ids count from 1 and wrap around the list: chapter 8 takes the eighth moment, chapter 9 the
 * first again. An id of 0 would give index -1 and so no moment.
 */
const nth = (list: MomentName[], id: string) => list[(Number(id) - 1) % list.length];

/** A lacquered rod with a gold knob at each end; y is its middle. */
function rod(width: number, y: number, thick: number): string {
  const edge = `stroke="${ink[900]}" stroke-width="2"`;
  // Stands out above and below the rod: for a thickness of 12 the knob is 8.4 wide and 14.88 high,
  // with y at its middle.
  const knob = (x: number) =>
    rect(x, y - thick * 0.62, thick * 0.7, thick * 1.24, wash([0, gold[100]], [1, gold[500]]), 4, edge);
  const wood = wash([0, '#7A4038'], [0.35, lacquer[500]], [1, lacquer[900]]);
  // The knobs are drawn last to hide the ends of the wood. Both keep one unit to the border: at
  // width 212 and thickness 12 the right one runs from 202.6 to 211.
  return rect(6, y - thick / 2, width - 12, thick, wood, 3, edge) + knob(1) + knob(width - 1 - thick * 0.7);
}

/** A hanging scroll; the client writes the chapter's name on it. */
function scroll(id: string): Drawing {
  const view = painting(nth(ofChapter, id), 176, 500, { scale: 0.72, foot: 62 });
  // From back to front: cord, shadow, paper, picture, rods. The shadow lies 4 right and 6 down of
  // the paper. The picture is clipped to its 176 by 500, so nothing spills onto the paper, and it
  // ends at 548, which leaves the strip above the lower rod free.
  return {
    width: 212,
    height: 640,
    body:
      stroked('M60 28L106 4L152 28', gold[500], 2.5) +
      circle(106, 5, 4.5, gold[300]) +
      rect(12, 36, 196, 590, ink[900], 0, 'opacity=".3"') +
      rect(8, 30, 196, 590, wash([0, paper[100]], [1, paper[300]]), 0, `stroke="${lacquer[700]}" stroke-width="2"`) +
      at(
        18,
        48,
        clipped('M0 0H176V500H0Z', view.body) +
          rect(0, 0, 176, 500, 'none', 0, `stroke="${gold[700]}" stroke-width="2"`),
      ) +
      rod(212, 30, 12) +
      rod(212, 622, 18),
  };
}

function autumn(): Drawing {
  const [width, height, m] = [720, 1580, moods.dawn];
  const maple = (x: number, y: number, size: number) =>
    at(x, y, tree(random(x + y), ['#E9A552', '#C2602F']).body, size);
  // The maples are rooted just outside the two sides, at -10 and 730 of 720, so that they frame
  // the view. The fog comes last and veils their feet too.
  const body =
    rect(0, 0, width, height, m.ground) +
    landscape(width, 1300, m, 'chapters', 0.62, { x: -400, y: 0, r: 1 }) +
    ground(width, 1000, height, m, [], 'chapters') +
    mistBand(400, 470, 380, m.mist, 1, 0.8) +
    maple(-10, 1180, 1.5) +
    maple(730, 1230, 1.6) +
    stone(90, 1400, 1.3, 2) +
    fog(width, 1300, 400, m.mist, 0.7);
  return { width, height, body };
}

/**
 * Both sides get a green border of 14 with a gold line on its inner edge. The left border starts
 * at 0 and has its line at 14; at width 638 the right one starts at 624 and has its line at 621.
 */
const sheetOfPaper = (width = 638, height = 1240): Drawing => ({
  width,
  height,
  body:
    rect(0, 0, width, height, washAcross([0, paper[200]], [0.08, paper[50]], [0.92, paper[50]], [1, paper[200]])) +
    mountains(width, height, 260, jade[700], 'page', { alpha: 0.16 }) +
    [0, width - 14]
      .map((x) => rect(x, 0, 14, height, jade[700]) + rect(x ? x - 3 : 14, 0, 3, height, gold[500]))
      .join(''),
});

/**
 * Wider than the page of 638 by 23 on either side. Its knobs are 44.64 high and so fit into 52.
 */
const roller: Drawing = { width: 684, height: 52, body: rod(684, 26, 36) };

const leaf: Drawing = {
  width: 48,
  height: 48,
  body: at(
    24,
    24,
    shape(
      'M0 -21L6 -8L18 -12L13 1L20 7L5 10L0 14L-5 10L-20 7L-13 1L-18 -12L-6 -8Z',
      wash([0, '#E9A552'], [1, '#B8502A']),
      'stroke="#7A3A12" stroke-width="1.4" stroke-linejoin="round"',
    ) + stroked('M0 22V-12M0 7L11 -6M0 7L-11 -6', '#7A3A12', 1.4),
  ),
};

/**
 * The parts become lines of their own, indented by two full-width spaces. A quest without a tale
 * gets a single line in its place.
 */
const taleOf = (questId: string) => (tales[questId] ?? ['這一頁被雨打濕了。']).map((part) => `　　${part}`).join('\n');

/**
 * The text files give raw bytes instead of a drawing. A shared picture whose name is no moment
 * gives null, with no other painting in its stead.
 */
export default pictures({
  files: {
    'chapter/*.txt': (id) => ({ data: Buffer.from(taleOf(id)) }),
    'chapter/card_*.png': scroll,
    'chapter/tab_*.png': (id) => framed(painting(nth(ofChapter, id), 140, 200, { scale: 0.38, foot: 62 })),
    'chapter/view_*.png': (id) => painting(nth(ofChapter, id), 660, 620, { scale: 0.72, foot: 52 }),
    'chapter/wake_*.png': (id) => framed(painting(nth(ofMemory, id), 640, 230, { scale: 0.54, foot: 32 })),
    'chapter/quests_chapter_*.png': (id) => title(row('questsChapter', id)?.name ?? ''),
    'chapter/title.png': () => banner('江湖紀事', 64, ink[700]),
    'share/node/*.png': (name) => (isMoment(name) ? framed(painting(name, 300, 366, { scale: 0.76, foot: 70 })) : null),
    'ui/bg/chapter_bg.jpg': autumn,
    'ui/bg/next_journey.png': () => framed(painting('waiting', 560, 330, { scale: 0.72, foot: 70 })),
    'ui/bg/quests_chapter_info_bg.png': () => sheetOfPaper(),
    'ui/bg/quests_chapter_bg_bottom.png': () => roller,
    'ui/customother/chapter_leaf_brown.png': () => leaf,
  },
});
