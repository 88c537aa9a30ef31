/** What stands in the places of the trials. Each has its foot at the given point. */
import { at, circle, column, edge, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { rock, times, wood } from '../../../art/places/land';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';

/**
 * The posts of the pagoda use the same colour from a constant of their own in resonance.ts, so a
 * change here leaves those as they were.
 */
const PILLAR = '#8A3324';
/**
 * Made once on loading and shared by `roof` and `wall`. Since the archway and the storeys of the
 * pagoda call `roof`, a change here recolours their tiles too.
 */
const TILE = wash([0, '#46525E'], [1, '#20262F']);

/**
 * Drawn with its foot at the origin, then moved and scaled as a whole, so the tip ends 166 ×
 * `size` above `y`. The pole is stroked twice, the narrower wood leaving a line of ink on both
 * sides. A single character such as 武 starts at -108 and a pair such as 潛龍 at -123, which keeps
 * both near the middle of the cloth; a longer text would run down out of it.
 */
export const flag = (x: number, y: number, size: number, words: string, color: string = seal[500]) =>
  at(
    x,
    y,
    stroked('M0 0V-150', ink[900], 6) +
      stroked('M0 -2V-148', wood.plain, 2.6) +
      shape('M2 -142H38Q33 -105 41 -66L21 -77L3 -64Z', color, edge(2)) +
      column(20, words.length > 1 ? -123 : -108, words, { size: 23, color: paper[50] }) +
      shape('M0 -166L6 -150H-6Z', gold[300], edge(1.6)),
    size,
  );

/**
 * The studs sit at radius 26, halfway between the skin at 22 and the rim at 30. Dividing by 1.91
 * spaces them: 12 / 1.91 is about 6.283, one full turn, so another number of studs needs another
 * divisor. The crossed legs are painted first, because their upper ends at -40 have to disappear
 * behind the drum, which reaches down to -22.
 */
export const drum = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    stroked('M-22 0L10 -40M22 0L-10 -40', ink[900], 8) +
      stroked('M-22 0L10 -40M22 0L-10 -40', wood.plain, 4) +
      circle(0, -52, 30, seal[700], edge()) +
      circle(0, -52, 22, paper[200], edge(1.6)) +
      times(12, (i) => circle(Math.cos(i / 1.91) * 26, -52 + Math.sin(i / 1.91) * 26, 1.7, gold[300])).join('') +
      stroked('M0 -64A12 12 0 1 1 -12 -52A7 7 0 1 1 2 -52', seal[500], 3.4),
    size,
  );

/** A roof with turned-up eaves, which lie at y. */
export const roof = (x: number, y: number, half: number, rise = 30) =>
  at(
    x,
    y,
    shape(
      `M${-half - 14} -14Q${-half + 8} 4 ${-half * 0.5} 4H${half * 0.5}Q${half - 8} 4 ${half + 14} -14Q${half * 0.8} ${-rise * 0.45} ${half * 0.66} ${-rise}H${-half * 0.66}Q${-half * 0.8} ${-rise * 0.45} ${-half - 14} -14Z`,
      TILE,
      edge(2),
    ) +
      times(11, (i) =>
        stroked(`M${(i - 5) * half * 0.12} ${2 - rise}L${(i - 5) * half * 0.16} 1`, '#9AA6A8', 1.1, 'opacity=".45"'),
      ).join('') +
      stroked(`M${-half * 0.7} ${-rise}H${half * 0.7}`, ink[900], 7) +
      stroked(`M${-half * 0.68} ${-rise}H${half * 0.68}`, gold[500], 2.2),
  );

/** A gate of honour with a board over its passage. */
/** `hung`: its board hangs so far below the lintel. */
export const archway = (x: number, y: number, size: number, words: string, hung = 0) =>
  at(
    x,
    y,
    [-92, -50, 50, 92]
      .map((px) => {
        // The outer posts at ±92 are 92 high and the inner ones at ±50 are 132. The side roofs lie
        // at -92 and the middle one at -132, so a new height here means moving the roof above it.
        // The roofs are painted later and cover the tops of the posts.
        const high = Math.abs(px) > 60 ? 92 : 132;
        return rect(px - 5, -high, 10, high, PILLAR, 0, edge(2)) + rect(px - 9, -12, 18, 12, rock.light, 2, edge(2));
      })
      .join('') +
      [-96, 50].map((px) => rect(px, -86, 46, 12, '#3F6383', 0, edge(1.6))).join('') +
      rect(-56, -128, 112, 14, '#3F6383', 0, edge(1.6)) +
      roof(-76, -92, 28, 20) +
      roof(76, -92, 28, 20) +
      roof(0, -132, 64, 30) +
      (hung ? stroked(`M-24 -116v${hung}M24 -116v${hung}`, ink[900], 2) : '') +
      rect(-34, hung - 120, 68, 26, lacquer[900], 2, `stroke="${gold[300]}" stroke-width="1.8"`) +
      text(0, hung - 107, words, { size: 19, align: 'middle', color: gold[100], gap: 3 }),
    size,
  );

/** A stage of stone with a carpet on it; its floor lies 38 above the foot. */
export const ring = (x: number, y: number, size: number, carpet: string) =>
  at(
    x,
    y,
    shape('M-104 -26L-84 -56H84L104 -26Z', rock.light, edge(2)) +
      shape('M-88 -31L-74 -52H74L88 -31Z', carpet, `stroke="${gold[300]}" stroke-width="2"`) +
      rect(-104, -26, 208, 26, rock.plain, 0, edge(2)) +
      stroked('M-104 -13H104M-78 -26v13M-52 -13v13M78 -26v13M52 -13v13', rock.dark, 1.4) +
      times(3, (i) => rect(-24 - i * 4, -26 + i * 10, 48 + i * 8, 10, rock.light, 0, edge(1.6))).join(''),
    size,
  );

/** A sword that stands on its point. */
export const blade = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    shape('M-11 0V-140H11V0Z', wash([0, '#F2F5F1'], [1, '#9DB3B6']), edge(2)) +
      shape('M0 0V-140H10V0Z', '#5C7780', 'opacity=".4"') +
      rect(-6, -190, 12, 44, lacquer[500], 2, edge(2)) +
      stroked('M-5 -180l10 5M-5 -170l10 5M-5 -160l10 5', gold[300], 1.6) +
      shape('M-30 -152Q-14 -146 0 -152Q14 -146 30 -152L25 -138Q10 -138 0 -130Q-10 -138 -25 -138Z', gold[300], edge(2)) +
      circle(0, -195, 8, gold[300], edge(2)) +
      stroked('M6 -196Q26 -196 30 -176T44 -150', seal[500], 4),
    size,
    turn,
  );

/** A post with arms, on which blows are practised. */
export const dummy = (x: number, y: number, size: number, color: string) =>
  at(
    x,
    y,
    oval(0, 0, 30, 7, ink[900], 'opacity=".22"') +
      ['M0 -74L-34 -84', 'M0 -74L34 -84', 'M0 -52L30 -46']
        .map((arm) => stroked(arm, ink[900], 11) + stroked(arm, color, 7))
        .join('') +
      rect(-13, -96, 26, 96, color, 5, edge(2)) +
      rect(3, -92, 7, 88, ink[900], 3, 'opacity=".18"') +
      rect(-14, -40, 28, 8, seal[500], 2, edge(1.6)) +
      circle(0, -108, 15, color, edge(2)) +
      stroked('M-8 -110h5M3 -110h5', ink[900], 2.2),
    size,
  );

/** Flagstones from `top` down, across the picture. */
export const yard = (width: number, top: number, bottom: number, color: string) =>
  rect(0, top, width, bottom - top, wash([0, color], [1, rock.plain])) +
  times(Math.ceil((bottom - top) / 30), (row) => {
    // The number of rows is rounded up, so the last may pass `bottom`. From 168 to 202 there are
    // two, at 168 and 198, and the joints of the second run on to 228. Small pictures cut this off
    // by clipping.
    const y = top + row * 30;
    // Odd rows are shifted by 48, half a stone, so that joints do not meet from row to row. Nine
    // joints reach 768 in even rows and 720 in odd ones; a yard wider than 720 would need more.
    const joints = times(9, (i) => `M${i * 96 - (row % 2) * 48} ${y}v30`).join('');
    // The line and its joints form one path, so the opacity applies to them together and their
    // crossings do not come out darker.
    return stroked(`M0 ${y}H${width}${joints}`, rock.dark, 1.5, 'opacity=".4"');
  }).join('');

/** A whitewashed wall under tiles. */
export const wall = (width: number, foot: number, high: number) =>
  rect(-4, foot - high, width + 8, high, paper[200], 0, edge(2)) +
  rect(-4, foot - 14, width + 8, 14, rock.plain, 0, edge(2)) +
  rect(-4, foot - high - 16, width + 8, 18, TILE, 0, edge(2)) +
  stroked(times(width / 12, (i) => `M${i * 12} ${foot - high - 13}v12`).join(''), '#9AA6A8', 1.1, 'opacity=".45"');
