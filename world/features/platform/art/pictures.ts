/*
 * Paints the platform's pictures: the guide to the home page, the pass, and squares that look like
 * a code. Each function returns a width, a height and one string of markup, in which later pieces
 * cover earlier ones. The table at the end binds file names to these functions.
 */
import { at, circle, clipped, type Drawing, faded, rect, shape, stroked, text } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { each, pictures } from '../../../art/pictures';
import { landscape, moods } from '../../../art/scene';
import { plum } from '../../../art/scenery';
import { gold, ink, lacquer, onPaper, paper, seal } from '../../../art/tokens';
import { bitten, sealMark, stamp } from '../../../art/ui';
import { CODE_SIDE, codeSquares } from '../codes';

const SQUARE = 8;

function code(seed: string): Drawing {
  const side = SQUARE * CODE_SIDE;
  // Each dark square becomes a closed subpath and light ones vanish, so the whole code is a single
  // shape. The square at 3, 3 gives M24 24h8v8h-8Z.
  const squares = codeSquares(seed).flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? `M${x * SQUARE} ${y * SQUARE}h${SQUARE}v${SQUARE}h-${SQUARE}Z` : [])),
  );
  return { width: side, height: side, body: rect(0, 0, side, side, paper[50]) + shape(squares.join(''), ink[900]) };
}

/** A phone whose home page has the game among other things, and a seal that asks for a tap. */
function addHomeGuide(): Drawing {
  const [width, height] = [600, 708];
  const mood = moods.day;
  const others: ObjectName[] = ['coin', 'letter', 'map', 'tea', 'umbrella', 'bell', 'book', 'fan', 'ticket'];
  const apps = others.map((thing, i) => {
    // Three to a row: the app at index 5 falls in column 2 of row 1, at 384, 282.
    const [x, y] = [216 + (i % 3) * 84, 190 + Math.floor(i / 3) * 92];
    // Index 4 is the middle cell. It gets the ringed seal, at full strength, where the others are
    // faded.
    if (i !== 4) return faded(0.55, rect(x - 32, y - 32, 64, 64, paper[300], 14) + object(thing, x, y, 0.8));
    return circle(x, y, 52, 'none', `stroke="${seal[500]}" stroke-width="4"`) + sealMark(x, y, '霽', 68);
  });
  // The paper screen lies 10 inside the ink body on all sides, which leaves the phone's frame. The
  // apps must follow it or they would be covered.
  const phone =
    rect(156, 70, 288, 450, ink[900], 34) +
    rect(166, 80, 268, 430, paper[50], 26) +
    text(300, 120, '首頁', { size: 28, align: 'middle' }) +
    apps.join('') +
    text(300, 462, '下次一點就到', { size: 26, align: 'middle', color: onPaper.number });
  const view =
    landscape(width, height, mood, 'addHome', 0.62, { x: 470, y: 130, r: 80 }) +
    plum(570, 580, 1.2, 'addHome') +
    phone +
    at(100, 560, hero(5), 1.2) +
    at(300, 622, shape(stamp(360, 80, 'add'), seal[500]) + stroked(stamp(346, 66, 'add1'), '#F7D9C6', 2)) +
    text(300, 622, '點這裡，加到首頁', { size: 36, align: 'middle', color: paper[50] });
  // Inset by 1.5, half the width of the gold line, so that the line is not cut at the picture's
  // edge. The same outline clips the view.
  const outline = bitten(1.5, 1.5, width - 3, height - 3, 13);
  return { width, height, body: clipped(outline, view) + stroked(outline, gold[700], 3) };
}

/** A lacquered card with a gold rim, and who brings it. */
function passPicture(): Drawing {
  const [width, height] = [624, 340];
  // Drawn around 0, 0, so that the rotation below tilts the card about its own middle before it is
  // moved into place.
  const card =
    rect(-190, -104, 380, 208, ink[900], 18) +
    rect(-180, -94, 360, 188, lacquer[700], 12) +
    stroked(bitten(-168, -82, 336, 164, 10), gold[500], 3) +
    text(0, -22, '貴賓通行證', { size: 50, align: 'middle', color: gold[300] }) +
    text(0, 36, '憑此證，百店留座', { size: 26, align: 'middle', color: paper[300] }) +
    sealMark(142, 58, '賓', 40);
  const view =
    landscape(width, height, moods.dusk, 'pass', 0.66, { x: 110, y: 90, r: 62 }) +
    plum(590, 300, 1.1, 'pass') +
    at(110, 326, hero(110104), 1.1) +
    `<g transform="translate(392 176) rotate(-5)">${card}</g>`;
  return { width, height, body: view };
}

export default pictures({
  files: {
    'gift/add_home.png': addHomeGuide,
    'wx/*.png': each(code, ['code']),
    'vip/pass/code.png': () => code('pass'),
    'vip/pass/head.png': passPicture,
  },
});
