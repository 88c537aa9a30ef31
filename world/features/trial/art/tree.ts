/** The sacred tree, as high as its tiers: a trunk that goes on, with a branch for each guard. */
import {
  at,
  between,
  blob,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  type Point,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { object } from '../../../art/object';
import { times } from '../../../art/places/land';
import { disc, fog, landscape, type Mood, mistBand, moods, mountains, sky } from '../../../art/scene';
import { lamp, pine, stone } from '../../../art/scenery';
import { gold, ink, paper, seal } from '../../../art/tokens';

/**
 * Crown, trunk and foot share this WIDTH, so that they meet when set one above the other. HEIGHT
 * counts for the sky and the den alone.
 */
const [WIDTH, HEIGHT] = [720, 1580];
/** Two tiers. The trunk ends below as it begins above. */
const TRUNK = 676;
const MIDDLE = WIDTH / 2;

const bark = { light: '#8A5F40', plain: '#6B452F', dark: '#3C2519' };
const golden: [string, string] = ['#FFE28A', '#D48A2C'];
const withered: [string, string] = ['#6B4A5E', '#2B1D2C'];
const mood: Mood = { ...moods.dawn, sky: ['#8FB4AE', '#F7E6B8'], hill: '#3F6B5E', mist: '#FFF3D2', disc: '#FFF6DC' };
const gloom: Mood = { ...moods.night, sky: ['#140E1C', '#54304A'], hill: '#1B1222', mist: '#8A5A78', disc: '#D2452B' };

/** A cloud of leaves, with a fruit at one side. */
export function crown(x: number, y: number, size = 1, side = 1, leaves = golden): string {
  const outline = blob(pts('-50 8, -40 -14, -16 -18, 0 -28, 22 -18, 42 -12, 50 8, 20 17, -20 17'));
  // The comparison is with the array `golden` itself: a copy with the same colours would bear no
  // fruit. Side 1 hangs it at the right, -1 at the left.
  const fruit = leaves === golden ? circle(20 * side, 18, 6, seal[500], edge(1.5)) : '';
  // The outline's width is divided by size because at() enlarges the whole body afterwards. The
  // veins and the fruit's edge aren't divided and grow with the crown.
  const body =
    shape(outline, wash([0, leaves[0]], [1, leaves[1]]), edge(2 / size)) +
    stroked('M-30 4q10 -12 22 -3M4 -4q12 -11 26 2', leaves === golden ? gold[700] : ink[900], 1.6) +
    fruit;
  return at(x, y, body, size);
}

/**
 * The middle of the trunk at a height. It sways by 26 to both sides and is back after TRUNK: 360
 * at 0, 386 at 169, 334 at 507 and 360 again at 676. The period must stay the height of a segment,
 * or the trunk would jump where two of them meet.
 */
const bend = (y: number) => MIDDLE + 26 * Math.sin((2 * Math.PI * y) / TRUNK);

/** From above the picture to below it, so that its ends have no edge. */
function trunk(height: number, width: (y: number) => number, colors = bark): string {
  // A point every 26, from -52 to at least 52 below the height: 676 gives 31 points, the last at
  // 728. As 676 is 26 times 26, the points of one segment fall on the same places of the bend as
  // those of the next.
  const steps = times(Math.ceil(height / 26) + 5, (i) => (i - 2) * 26);
  const side = (share: number) => steps.map((y): Point => [bend(y) + share * width(y), y]);
  const run = (points: Point[]) => points.map(([x, y]) => `${Math.round(x)} ${Math.round(y)}`).join('L');
  const [left, right] = [side(-0.5), side(0.5)];
  // Down the left edge and up the right one; without the reversal the outline would cross itself.
  const body = `M${run(left)}L${run(right.toReversed())}Z`;
  const grain = times(7, (i) => `M${run(side(-0.4 + i * 0.13))}`).join('');
  // The shadow covers the shares 0.17 to 0.51 of the width, a little more than the body has, so
  // the strokes are clipped to it. Their thickness comes from the width at the top and stays the
  // same where the trunk spreads.
  return (
    shape(body, colors.plain, edge(2.6)) +
    clipped(
      body,
      stroked(`M${run(side(0.34))}`, colors.dark, width(0) * 0.34, 'opacity=".5"') +
        stroked(`M${run(side(-0.36))}`, colors.light, width(0) * 0.16, 'opacity=".8"') +
        stroked(grain, colors.dark, 1.8, 'opacity=".55" stroke-dasharray="70 18 32 12"'),
    )
  );
}

/** A rope with paper slips around the trunk. */
const rope = (y: number, half: number) => {
  const x = bend(y);
  // The same curve twice: the dark one is wider and stays visible as a border. The rope hangs
  // lowest in its middle, at y + 6, so the middle slip sits lower than the other two.
  return (
    stroked(`M${x - half} ${y - 8}Q${x} ${y + 20} ${x + half} ${y - 8}`, ink[900], 13) +
    stroked(`M${x - half} ${y - 8}Q${x} ${y + 20} ${x + half} ${y - 8}`, seal[500], 8.5) +
    times(3, (i) =>
      at(
        x - half * 0.55 + i * half * 0.55,
        y + (i === 1 ? 8 : 2),
        shape('M-6 0H6L2 12L9 14L-1 32L1 19L-7 17Z', paper[50], edge(1.6)),
      ),
    ).join('')
  );
};

/** One round of the trunk, between two others. */
export function yamaTrunk(): Drawing {
  const body = trunk(TRUNK, () => 126) + rope(250, 66) + rope(588, 66);
  return { width: WIDTH, height: TRUNK, body: clipped(`M0 0H${WIDTH}V${TRUNK}H0Z`, body) };
}

/** What a guard stands on. It grows out of the trunk at its right end. */
export function yamaBranch(): Drawing {
  const r = random('yama branch');
  const limb = ribbon(pts('430 128, 330 150, 220 144, 110 152, 30 132'), [58, 42, 34, 26, 6]);
  const twigs = ['300 148, 280 196, 240 214', '150 150, 120 106, 70 92', '250 144, 270 100, 316 84'];
  const cushion = blob(pts('44 132, 96 112, 180 106, 268 112, 322 130, 300 156, 186 166, 76 156'));
  // Painted from back to front: twigs and rear leaves, the limb, more leaves, the cushion with its
  // grass, then two crowns before it. The limb begins at x 430, the right border, with its full
  // width of 58.
  const body =
    twigs.map((twig) => shape(ribbon(pts(twig), [14, 9, 3]), bark.plain, edge(2))).join('') +
    crown(66, 90, 0.92, -1) +
    crown(318, 78, 0.78) +
    shape(limb, bark.plain, edge(2.6)) +
    stroked('M400 136Q300 148 214 142T60 140', bark.light, 4, 'opacity=".7"') +
    crown(238, 214, 0.7) +
    crown(30, 140, 0.86, -1) +
    shape(cushion, wash([0, '#C9D98A'], [1, '#6F9463']), edge(2.4)) +
    times(16, () => {
      const [x, y] = [between(r, 84, 288), between(r, 116, 150)];
      return stroked(`M${x} ${y}q3 -7 7 -8M${x + 4} ${y}q1 -5 -2 -9`, '#3F6B44', 1.5, 'opacity=".7"');
    }).join('') +
    crown(106, 172, 0.8, -1) +
    crown(322, 152, 0.72);
  return { width: 430, height: 250, body };
}

/** Above the highest tier. */
export function yamaCrown(): Drawing {
  const r = random('yama crown');
  const height = 460;
  const boughs = [
    '360 470, 330 320, 250 230, 130 190',
    '360 470, 390 310, 480 220, 610 190',
    '360 470, 350 300, 372 120',
  ];
  const rows = [
    [60, 5, 1.7],
    [130, 7, 1.9],
    [215, 8, 2],
    [300, 6, 1.7],
  ];
  const leaves = rows.map(([y, count, size]) =>
    times(count, (i) => {
      // Rows widen downwards: half is 170 at 60 and 410 at 300. The five crowns at 60 stand 68
      // apart, from 224 to 496, before r moves them by up to 16.
      const half = 110 + y;
      const x = MIDDLE - half + ((i + 0.5) * 2 * half) / count + between(r, -16, 16);
      // Only the lowest row lies below 250. There the crowns near the middle are left out, so that
      // the trunk stays visible. One that is left out takes no number from r for its height.
      return Math.abs(x - MIDDLE) < 70 && y > 250 ? '' : crown(x, y + between(r, -18, 18), size, i % 2 ? 1 : -1);
    }).join(''),
  );
  // The trunk piece is moved up by 216, so that its end at 676 lies on the lower border at 460 and
  // goes on in the segment below. Just the part under 300 is shown; above it the boughs take over.
  const body =
    circle(MIDDLE, 190, 330, glow([0, '#FFF6DC', 0.9], [0.5, '#FFE28A', 0.35], [1, '#FFE28A', 0])) +
    boughs.map((bough) => shape(ribbon(pts(bough), [100, 54, 30, 12]), bark.plain, edge(2.6))).join('') +
    clipped(
      `M0 300H${WIDTH}V${height}H0Z`,
      at(
        0,
        height - TRUNK,
        trunk(TRUNK, () => 126),
      ),
    ) +
    leaves.join('');
  return { width: WIDTH, height, body };
}

/** Below the lowest tier: the roots, or the mist over the last segment. */
export function yamaFoot(segment: string): Drawing {
  const height = 330;
  const mist =
    fog(WIDTH, 40, 420, mood.mist, 1) +
    times(4, (i) => mistBand(i * 190 - 90, 150 + (i % 2) * 60, 320, paper[50], `foot${i}`, 0.9)).join('');
  const roots = [
    '340 120, 270 200, 150 236, 30 262',
    '380 120, 460 200, 570 232, 690 256',
    '350 140, 300 230, 236 262, 176 300',
    '376 140, 424 230, 486 262, 546 298',
  ];
  // The trunk is 126 wide down to 20, to fit the segment above, and then spreads: 188 at 120,
  // about 262 at 240. It comes after the roots and hides their beginnings. Each step is 32 wider
  // than the one above and begins 16 further left, so all three are centred on 364.
  const ground =
    shape('M-4 210Q180 172 360 176T724 206V334H-4Z', wash([0, '#A9BC7C'], [1, '#5E8A5E']), edge(2.4)) +
    pine(76, 226, 0.8, mood, 'yama foot') +
    stone(640, 300, 0.9, 5) +
    roots.map((root) => shape(ribbon(pts(root), [90, 62, 34, 8]), bark.plain, edge(2.4))).join('') +
    clipped(
      `M0 0H${WIDTH}V240Q${MIDDLE} 290 0 240Z`,
      trunk(280, (y) => 126 + Math.max(0, y - 20) * 0.62),
    ) +
    shape(blob(pts('232 262, 300 240, 372 244, 440 240, 494 262, 440 280, 360 286, 280 280')), '#7FA068', edge(2.4)) +
    times(3, (i) => rect(312 - i * 16, 262 + i * 22, 104 + i * 32, 22, '#C9C6B2', 2, edge(2))).join('') +
    lamp(244, 306, 0.9, true) +
    lamp(484, 306, 0.9, true) +
    mistBand(-70, 296, 300, paper[50], 'yama foot left', 0.85) +
    mistBand(520, 302, 280, paper[50], 'yama foot right', 0.85);
  // The segment is compared as text: '1' gives the ground, anything else a trunk that goes on
  // under mist.
  return {
    width: WIDTH,
    height,
    body: clipped(`M0 0H${WIDTH}V${height}H0Z`, segment === '1' ? ground : trunk(height, () => 126) + mist),
  };
}

export function yamaSky(): Drawing {
  const r = random('yama sky');
  // From far to near: the ranges stand lower and lower with alpha 0.24, 0.36 and 0.48, and the fog
  // of one is painted before the next range.
  const body =
    sky(WIDTH, HEIGHT, mood, { x: 360, y: 520, r: 230 }) +
    [700, 1040, 1400]
      .map(
        (foot, i) =>
          mountains(WIDTH, foot, 340, mood.hill, `yama${i}`, { alpha: 0.24 + 0.12 * i, peaks: 3 + i }) +
          fog(WIDTH, foot - 200, 330, mood.mist, 0.9),
      )
      .join('') +
    times(5, (i) => mistBand(i % 2 ? 430 : -110, 300 + i * 230, 340, paper[50], `yama sky${i}`, 0.6)).join('') +
    times(46, () => {
      const [x, y, size] = [between(r, 10, 710), between(r, 60, 1540), between(r, 1.4, 3.2)];
      return circle(x, y, size * 4, glow([0, '#FFD65A', 0.5], [1, '#FFD65A', 0])) + circle(x, y, size, '#FFF6DC');
    }).join('');
  return { width: WIDTH, height: HEIGHT, body };
}

/** Low stages show none of the uppermost part. */
const DEN = 150;

/** The foot of the tree by night, eaten away, where the boss has settled. */
export function yamaDen(): Drawing {
  const r = random('yama den');
  const dead = { light: '#5A4257', plain: '#33232F', dark: '#150D16' };
  const roots = [
    '330 520, 250 640, 130 720, -30 760',
    '390 520, 470 640, 590 712, 760 750',
    '340 560, 270 700, 200 780, 90 850',
    '380 560, 450 700, 520 780, 640 846',
  ];
  const behind =
    disc(360, 430, 230, gloom, 'yama den') +
    mountains(WIDTH, 760, 320, gloom.hill, 'den far', { alpha: 0.6, peaks: 5 }) +
    roots.map((root) => shape(ribbon(pts(root), [150, 92, 54, 14]), dead.plain, edge(2.6))).join('');
  const before =
    [70, 190, 560, 660].map((x, i) => crown(x, 130 + (i % 2) * 60, 2, 1, withered)).join('') +
    fog(WIDTH, 560, 300, gloom.mist, 0.5) +
    oval(360, 800, 330, 84, '#150D16', 'opacity=".8"') +
    oval(360, 790, 280, 60, '#B0506A', 'opacity=".22"') +
    rect(0, 830, WIDTH, 720, wash([0, '#1B1222', 0], [0.25, '#1B1222', 0.92], [1, '#120B17'])) +
    times(4, (i) => mistBand(i % 2 ? 400 : -80, 680 + i * 70, 360, gloom.mist, `den${i}`, 0.3)).join('') +
    times(36, () => {
      const [x, y, size] = [between(r, 10, 710), between(r, 0, 960), between(r, 1.4, 3.6)];
      return circle(x, y, size * 4, glow([0, '#FF8A5A', 0.5], [1, '#FF8A5A', 0])) + circle(x, y, size, '#FFD9AE');
    }).join('');
  // Counted in heights of the whole picture: 150 wide down to 480, then spreading to 276 at 690,
  // about where the roots begin.
  const tree = trunk(910, (y) => 150 + Math.max(0, y - 330 - DEN) * 0.6, dead);
  // The tree isn't moved down by DEN like what is behind and before it, for it would begin at 98
  // and leave bare sky above. So its clip and its width add DEN themselves.
  const body =
    sky(WIDTH, HEIGHT, gloom) +
    at(0, DEN, behind) +
    clipped(`M0 0H${WIDTH}V${640 + DEN}Q${MIDDLE} ${780 + DEN} 0 ${640 + DEN}Z`, tree) +
    at(0, DEN, before);
  return { width: WIDTH, height: HEIGHT, body };
}

/** Over what the tree gives each day, and over the seat of an owner. */
export function yamaPoster(scene: string, width = 648, height = 300): Drawing {
  const shade = crown(60, 60, 2.2, -1) + crown(200, 24, 2) + crown(460, 20, 2.1, -1) + crown(596, 66, 2.2);
  const view =
    scene === 'seat'
      ? shape(ribbon(pts('-20 286, 160 262, 330 268, 480 258, 680 282'), [70, 56, 48, 56, 74]), bark.plain, edge(2.6)) +
        shape(
          blob(pts('196 256, 260 244, 330 242, 400 246, 452 258, 400 272, 256 272')),
          wash([0, seal[300]], [1, seal[700]]),
          edge(2.4),
        ) +
        stroked('M214 258Q326 246 436 258', gold[300], 2.4)
      : at(
          324,
          288,
          at(0, 0, shape(ribbon(pts('0 8, -8 -60, 6 -130, -2 -210'), [96, 54, 40, 20]), bark.plain, edge(2.4))),
          1,
        ) +
        crown(240, 118, 1.5, -1) +
        crown(410, 112, 1.5) +
        crown(326, 74, 1.9) +
        object('chest', 452, 258, 1.1) +
        object('jade', 196, 268, 0.8) +
        object('jade', 520, 272, 0.6);
  // Width and height reach just the landscape and the returned size. The view, the leaves and the
  // mist stand at fixed places that fit 648 by 300.
  const body =
    landscape(width, height * 1.3, mood, `yama ${scene}`, 0.66, { x: 324, y: 128, r: 96 }) +
    (scene === 'seat' ? shade : '') +
    view +
    mistBand(-40, 272, 300, paper[50], `yama ${scene}`, 0.8) +
    mistBand(420, 278, 280, paper[50], `yama ${scene} right`, 0.8);
  return { width, height, body };
}
