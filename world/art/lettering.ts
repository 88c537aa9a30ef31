/** Characters as pictures: number art, titles, banners, stamps. */
import { GameResource } from '@/utils/GameResource';
import { at, type Drawing, pts, ribbon, shape, text, wash } from './draw';
import { gold, ink, lacquer, onDark, paper, seal } from './tokens';
import { doneMark } from './ui';
import { caption } from './words';

const colors: Record<string, [light: string, deep: string]> = {
  yellow: ['#FFF0A8', '#FFC93C'],
  orange: ['#FFD08A', '#F08B2E'],
  red: ['#FF8C74', '#D9341F'],
  white: ['#FFFDF4', '#EBDDBF'],
  green: ['#D2F7A0', '#7BC84A'],
  brown: ['#8A5A34', '#5A3418'],
  blue: ['#C2E4FF', '#5FA3DA'],
  pink: ['#FFD3D6', '#EE8797'],
  purple: ['#E3C8FF', '#AE7FDB'],
};
const rims: Record<string, string> = {
  white: '#FFF6E2',
  red: seal[700],
  yellow: '#7A5410',
  green: '#1F4A24',
  brown: '#4B2A14',
  pink: '#8E2F45',
  orange: '#7A3A12',
  blue: '#1B3650',
};

/** These are larger than their boxes. */
const squeezed: Record<string, number> = { '%': 0.72, '/': 0.8, ',': 0.86, x: 0.94 };

/**
 * "yellow_brown_34_small": yellow digits with a brown rim, 34 high. "…_wan" and "…_yi" are the units beside
 * them. The characters stand in boxes of the same width.
 */
export function numberArt(name: string): Drawing | null {
  const [, style, size, rest = ''] = /^([a-z_]+?)_(\d+)(.*)$/.exec(name) ?? [];
  if (!style) return null;
  const height = Number(size);
  const [fill, rim = fill === 'brown' ? 'white' : ''] = style.split('_');
  const [light, deep] = colors[fill] ?? colors.white;
  const look = {
    size: height * 0.94,
    align: 'middle' as const,
    color: wash([0, light], [1, deep]),
    rim: rims[rim] ?? ink[900],
    rimWidth: Math.max(3, height / 8),
  };
  const unit = { _wan: '萬', _yi: '億', _yuan: '元' }[rest.replace('_small', '')];
  const box = Math.round(unit ? height * 1.1 : height * 0.7);
  const body = [...(unit ?? GameResource.NUM_LINKAGE)]
    .map((c, i) => at((i + 0.5) * box, height * 0.5, text(0, 0, c, look), squeezed[c] ?? 1))
    .join('');
  return { width: box * (unit ? 1 : GameResource.NUM_LINKAGE.length), height, body };
}

const widthOf = (value: string, size: number) =>
  [...value].reduce((sum, c) => sum + (c > '\u2e80' ? size : size * 0.62), 0);

/** A word over whatever lies below: caption of a value, a column, a part of a screen. */
export function label(value: string, size = 28): Drawing {
  const width = Math.ceil(widthOf(value, size + 2) + 12);
  const height = Math.round(size * 1.4);
  const style = { size, align: 'middle' as const, color: onDark.text, rim: ink[900], rimWidth: size / 5, gap: 2 };
  return { width, height, body: text(width / 2 + 1, height / 2, value, style) };
}

/** Title of a popup or a full screen, for a lacquer ground. */
export function title(value: string, size = 38): Drawing {
  const width = Math.ceil(widthOf(value, size + 4) + 8);
  const height = Math.round(size * 1.35);
  const color = wash([0, '#FFF3CB'], [1, gold[300]]);
  return {
    width,
    height,
    body: text(width / 2 + 2, height / 2, value, { size, align: 'middle', color, rim: lacquer[900], gap: 4 }),
  };
}

/** Good news in the middle of the stage: large characters on one stroke of the brush. */
export function banner(value: string, size = 76, ground: string = seal[500]): Drawing {
  const length = widthOf(value, size + 6);
  const width = Math.ceil(length + 160);
  const height = Math.round(size * 1.9);
  const y = height / 2;
  const stroke = pts(`6 ${y + 16}, ${width * 0.24} ${y + 6}, ${width * 0.62} ${y - 2}, ${width - 8} ${y + 4}`);
  const tail = pts(
    `${width * 0.3} ${y + size * 0.62}, ${width * 0.6} ${y + size * 0.5}, ${width * 0.9} ${y + size * 0.56}`,
  );
  return {
    width,
    height,
    body:
      shape(ribbon(stroke, [4, size * 1.12, size * 1.2, 6]), ground, 'opacity=".94"') +
      shape(ribbon(tail, [1, 9, 1]), ground, 'opacity=".8"') +
      text(width / 2 + 3, y, value, {
        size,
        align: 'middle',
        color: wash([0, paper[50]], [1, gold[100]]),
        rim: ink[900],
        rimWidth: size / 6,
        gap: 6,
      }),
  };
}

const stampWords =
  /(^|_)(received|activated|actived|active_tip|unactive|used|exchanged|sold|bought|finished|reached?|recruited|accepted|passed|prized|guessed|due|dead|die|lack|none|item_pos|on_battle)(_|$)/;
/** Stamps say that something is done; a grey one that it isn't to be had. */
export function stamped(value: string, off = false, isOnDark = false): Drawing {
  const width = value.length * 27 + 40;
  const [done, undone] = isOnDark ? [seal[300], '#B5AB9C'] : [seal[500], '#7B7368'];
  return { width, height: 84, body: doneMark(width / 2, 42, value, { color: off ? undone : done }) };
}
/** Stamps on the dark notes that a press opens. */
const noteWords = /^(not_)?activated$/;
export const isStamp = (name: string) => stampWords.test(name);

/** Title set top to bottom beside a picture. */
export function upright(value: string, size = 56): Drawing {
  const lead = size * 1.12;
  const width = Math.round(size * 1.4);
  const style = { size, align: 'middle' as const, color: gold[100], rim: ink[900], rimWidth: size / 7 };
  const body = [...value].map((c, i) => text(width / 2, (i + 0.55) * lead, c, style)).join('');
  return { width, height: Math.ceil(lead * value.length + size * 0.2), body };
}

/** A picture of words by its key, in the manner that the key asks for. */
export function wordArt(key: string): Drawing | null {
  const value = caption(key);
  if (!value) return null;
  if (/succ|update$|_open$|_bomb$/.test(key)) return banner(value);
  if (isStamp(key)) return stamped(value, /not_|un_?activ|lack/.test(key), noteWords.test(key));
  if (/title/.test(key)) return title(value);
  return label(value);
}
