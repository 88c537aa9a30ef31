/** The parts of the chat, and its faces: round masks cut from paper. */
import { at, circle, type Drawing, edge, oval, rect, shape, stroked, text, wash, washAcross } from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { skinAt } from '../../../art/skin';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const picture = (width: number, height: number, body: string): Drawing => ({ width, height, body });
const inked = (d: string, width = 3) => stroked(d, ink[900], width);

const STRAW = '#F6E0A8';
const WATER = quality[2].line;

// Faces are drawn in a box of 64 around (0, 0).
const both = (left: string) => left + at(0, 0, left, '-1 1');
const heart = (x: number) =>
  at(x, -5, shape('M0 8L-7 0A4 4 0 0 1 0 -4A4 4 0 0 1 7 0Z', seal[500], edge(1.5, seal[700])));
const drop = (x: number, y: number) => at(x, y, shape('M0 -9Q7 1 5 4A5.5 5.5 0 0 1 -5 4Q-7 1 0 -9Z', WATER, edge(1.8)));
const sign = (glyph: string, color: string) =>
  text(21, -19, glyph, { size: 26, align: 'middle', color, rim: paper[50] });

const eyes = {
  open: both(oval(-10, -5, 3, 4, ink[900])),
  glad: both(inked('M-16 -3Q-11 -11 -5 -3')),
  shut: both(inked('M-16 -5Q-11 1 -5 -5')),
  flat: both(inked('M-16 -4H-5')),
  squeezed: both(inked('M-16 -10L-7 -5L-16 -1')),
  wide: both(circle(-10, -6, 6.5, paper[50], edge(2)) + circle(-10, -6, 2.6, ink[900])),
  crossed: both(inked('M-15 -10L-6 -1M-6 -10L-15 -1')),
  wink: oval(-10, -5, 3, 4, ink[900]) + inked('M16 -9L7 -5L16 -2'),
  sly: both(inked('M-17 -7H-5')) + circle(-7, -4, 2.8, ink[900]) + circle(15, -4, 2.8, ink[900]),
};
const brows = { worried: both(inked('M-18 -12L-7 -16', 2.4)), angry: both(inked('M-18 -15L-5 -9')) };
const mouths = {
  smile: inked('M-10 9Q0 19 10 9'),
  laugh: shape('M-13 6H13Q12 21 0 21Q-12 21 -13 6Z', seal[700], edge(2.4)) + rect(-9, 7.4, 18, 4, paper[50], 1),
  tongue: shape('M-3 12H9V17A6 6 0 0 1 -3 17Z', seal[300], edge(2)) + inked('M-11 9Q0 15 12 9'),
  small: inked('M-5 12Q0 16 5 12'),
  sad: inked('M-9 17Q0 8 9 17'),
  wail: shape('M-9 20Q-9 7 0 7Q9 7 9 20Z', seal[700], edge(2.4)),
  round: oval(0, 14, 4.5, 6, seal[700], edge()),
  flat: inked('M-8 14H8'),
  smirk: inked('M-7 14Q5 17 12 7'),
  wavy: inked('M-11 15Q-7 10 -4 14T4 14T11 13', 2.6),
};
const cheeks = (alpha = 0.45) => both(oval(-18, 6, 5.5, 3.6, seal[300], `opacity="${alpha}"`));
const tears = both(stroked('M-14 1V22', WATER, 6));

const mask = (features: string, colors = ['#FBE7A6', '#EFC260']) =>
  circle(0, 0, 29, wash([0, colors[0]], [1, colors[1]]), edge(2.6)) + features;

const masks = [
  mask(cheeks() + eyes.open + mouths.smile),
  mask(cheeks() + eyes.glad + mouths.laugh),
  mask(cheeks() + eyes.wink + mouths.tongue),
  mask(heart(-11) + heart(11) + mouths.smile),
  mask(cheeks(0.95) + eyes.shut + mouths.small),
  mask(tears + eyes.squeezed + mouths.wail),
  mask(brows.worried + eyes.open + mouths.sad),
  mask(brows.angry + at(0, 2, eyes.open) + mouths.sad, ['#F29A7E', '#DE5A35']),
  mask(eyes.open + mouths.wavy + sign('?', seal[500])),
  mask(cheeks() + eyes.sly + mouths.smirk),
  mask(eyes.wide + mouths.round),
  mask(eyes.glad + mouths.wavy + drop(22, -15)),
  mask(eyes.shut + oval(0, 14, 3, 3.5, ink[900]) + sign('z', quality[2].text)),
  mask(eyes.crossed + mouths.wavy, ['#E3EBD3', '#A9C79A']),
  mask(cheeks(0.8) + eyes.glad + at(2, 15, object('fan', 0, 0, 0.62))),
  mask(eyes.flat + mouths.flat),
];
const things: ObjectName[] = ['lantern', 'tea', 'flower', 'heart', 'coin', 'swords', 'box', 'firework'];

/** By their names, in the order of the sheet. */
export const faces: Record<string, Drawing> = Object.fromEntries(
  [...masks, ...things.map((thing) => object(thing, 0, 0))].map((body, i) => [
    `face${i + 1}`,
    picture(48, 48, at(24, 24, body, 0.75)),
  ]),
);

const TABS: [word: string, thing: ObjectName][] = [
  ['世界', 'map'],
  ['仙盟', 'hall'],
  ['跨服', 'cloud'],
  ['私聊', 'letter'],
  ['系統', 'bell'],
  ['隊伍', 'swords'],
  ['戰隊', 'flag'],
  ['招募', 'scroll'],
];

const tabWords = (word: string, thing: ObjectName, color: string) =>
  picture(112, 84, object(thing, 56, 25, 0.62) + text(56, 64, word, { size: 25, align: 'middle', color, gap: 2 }));

/** The tail points to the left; it lies within the corner that isn't stretched. */
const bubble = (fill: string, line: string) =>
  shape('M19 1H61Q69 1 69 9V45Q69 53 61 53H19Q11 53 11 45V30L1.5 19L11 17V9Q11 1 19 1Z', fill, edge(1.8, line));

const partnerGround = (height: number, fill: string, line: string, width: number) =>
  picture(124, height, shape(bitten(2, 2, 120, height - 4, 9), fill, edge(width, line)));

const sexSign = (color: string, d: string, x: number, y: number) =>
  picture(
    30,
    30,
    circle(15, 15, 13, color, edge(2, paper[50])) +
      circle(x, y, 4.4, 'none', edge(2.2, paper[50])) +
      stroked(d, paper[50], 2.2),
  );

/** At the end of the ticker; it points to where the band will go. */
export const tickerHandle = (toLeft: boolean) =>
  picture(
    36,
    68,
    shape(bitten(6, 9, 28, 50, 6), lacquer[700], edge(2, gold[300])) +
      at(20, 34, stroked('M-4 -9L4 0L-4 9', gold[100], 3.4), toLeft ? '-1 1' : 1),
  );

/** Wine and tea, and nobody to share them with. */
const nothing = picture(
  200,
  160,
  circle(100, 72, 66, paper[50], 'opacity=".7"') +
    rect(6, 96, 90, 14, paper[50], 7, 'opacity=".9"') +
    rect(118, 52, 76, 14, paper[50], 7, 'opacity=".9"') +
    oval(100, 132, 70, 9, ink[900], 'opacity=".14"') +
    object('gourd', 78, 88, 1.5) +
    object('tea', 132, 110, 0.9),
);

export const chatParts: Record<string, Drawing> = {
  ...Object.fromEntries(
    TABS.flatMap(([word, thing], tab) => [
      [`chat_tab_on_${tab}`, tabWords(word, thing, seal[500])],
      [`chat_tab_off_${tab}`, tabWords(word, thing, gold[100])],
    ]),
  ),
  chat_selected: picture(
    136,
    90,
    shape('M134 1H20A10 10 0 0 1 10 11V77A10 10 0 0 1 20 87H134', paper[50], edge(2, gold[300])) +
      rect(130, 2, 6, 84, paper[50]),
  ),
  chat_tab_line: picture(
    124,
    4,
    rect(8, 1.4, 108, 1.2, washAcross([0, gold[500], 0], [0.5, gold[500], 0.6], [1, gold[500], 0])),
  ),
  bubble_other: picture(70, 54, bubble(paper[50], paper.line)),
  bubble_own: picture(70, 54, at(70, 0, bubble(STRAW, gold[500]), '-1 1')),
  private_tab_on_bg: partnerGround(140, STRAW, gold[500], 2.5),
  private_tab_off_bg: partnerGround(136, paper[50], jade[300], 1.5),
  chat_male: sexSign(quality[2].text, 'M16.5 13.5L21 9M16.5 9H21V13.5', 13, 17),
  chat_female: sexSign('#B8486A', 'M15 16.5V23.5M11.5 20.5H18.5', 15, 11.8),
  button_face: picture(56, 56, circle(28, 28, 26, lacquer[700], edge(2.5, gold[300])) + at(28, 28, masks[0], 0.6)),
  button_friend_list: picture(
    72,
    72,
    circle(36, 36, 33, paper[200], edge(3, gold[500])) +
      object('person', 35, 34, 0.72) +
      at(45, 45, skinAt('plus', 26, 26)),
  ),
  nothing,
};
