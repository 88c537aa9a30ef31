/** Heads: their faces, and how the hair lies. Around the middle of the head, which looks to the right. */
import { at, blob, circle, type Point, pts, ribbon, shape, stroked } from './draw';
import { type Hairdo, hairdos } from './hair';
import type { Look } from './look';
import { ink, seal } from './tokens';

/** Draws on the head, wherever its figure holds it. */
export interface HeadPen {
  look: Look;
  /** Robe, lining, trim. */
  robe: readonly string[];
  outline: string;
  /** How far hair flies behind. */
  wind: number;
  /** Belongs to the silhouette. It has the colour of the hair, if no other. */
  part(d: string, fill?: string): void;
  /** Lies on top of a part. */
  detail(...markup: string[]): void;
}

interface Features {
  /** Of the eyes, from closed to wide open. */
  open: number;
  /** The brow: its inner end, how it is lifted, its strength. */
  brow: [inner: number, lift: number, thick: number];
  mouth: string;
  lips: string;
  lashes?: boolean;
  beard?: Look['beard'];
}

const plain = '#8A4A3A';
const SMILE = 'M5 13Q7.6 14.8 10.4 12.6';
const FLAT = 'M4.6 13.6Q8 12.6 10.6 13.4';
export const faces = {
  calm: { open: 1, brow: [-5.4, 0, 2.1], mouth: SMILE, lips: seal[500] },
  steady: { open: 0.86, brow: [-4.4, -0.8, 3.2], mouth: 'M4.6 13.4Q8 14.6 11 12.8', lips: plain },
  stern: { open: 0.78, brow: [-2.8, -2, 3.2], mouth: FLAT, lips: plain },
  sly: { open: 0.55, brow: [-5, -1.4, 2], mouth: 'M4 13Q8.4 15.4 11.6 11.4', lips: seal[500] },
  gentle: { open: 1.08, brow: [-6.4, 1, 1.6], mouth: SMILE, lips: seal[500], lashes: true },
  proud: { open: 0.8, brow: [-3.6, -1.6, 2.2], mouth: FLAT, lips: seal[700], lashes: true },
  bright: { open: 1.4, brow: [-7.6, -1, 1.8], mouth: 'M4.4 12.4Q7.6 17.4 11 12Z', lips: seal[700] },
  elder: { open: 0.6, brow: [-6, 2.4, 4], mouth: 'M5 13.4H10', lips: plain, beard: 'long' },
  rough: { open: 0.8, brow: [-3.4, -1, 4.2], mouth: 'M4.4 13.8Q8 12.4 11 13.8', lips: plain, beard: 'goatee' },
  veiled: { open: 0.9, brow: [-4, -1, 2.2], mouth: '', lips: '' },
} satisfies Record<string, Features>;

/** By his own choice, or as it belongs to his face. */
export const beardOf = ({ face, beard }: Look) => beard ?? (faces[face] as Features).beard;

const skull = '-13 -6, -9 -19, 6 -21, 17.6 -10, 17.8 3, 13.4 12.4, 7 19.6, -2 16.4, -10 9';
const broadSkull = '-14 -6, -9 -19, 6 -21, 18.6 -10, 19.4 5, 17 15, 8 21.4, -4 19, -13 10';
const roundSkull = '-14 -6, -9 -19, 6 -21, 18.4 -10, 20 5, 16.4 15, 7 18.6, -4 17.4, -13.4 10';
const skullOf = ({ size = 1 }: Look) => (size < 0.8 ? roundSkull : size > 1 ? broadSkull : skull);
const cap =
  '-13 14, -21 4, -21.5 -12, -10 -26, 7 -28, 18.5 -20, 20.5 -6, 16.5 -11, 9 -16.5, 0 -15.6, -6.4 -9, -8.6 -1, -12 -1, -13.4 5';

export const hairBehind = (pen: HeadPen) => (hairdos[pen.look.hair] as Hairdo).behind?.(pen);

export function drawHead(pen: HeadPen) {
  const { look, outline, wind } = pen;
  const hairdo: Hairdo = hairdos[look.hair];
  const soft = (points: string) => blob(pts(points));
  pen.part(soft(skullOf(look)), look.skin);
  face(pen);
  hairdo.under?.(pen);
  if (hairdo.cap !== '') pen.part(soft(hairdo.cap ?? cap));
  pen.detail(shape(soft('-13.6 3, -10.6 -1.6, -7.6 2, -9.6 8.6'), look.skin, outline));
  if (hairdo.cap === undefined) {
    pen.detail(stroked('M-17 -8Q-13 -20 -1 -23M-15 -1Q-11 -14 3 -19', '#9AA1B4', 1.1, 'opacity=".55"'));
  }
  const locks = hairdo.locks ?? 'both';
  if (look.fringe && locks === 'both') {
    pen.part(ribbon(pts('5 -25, 13 -17, 19.5 1'), [5, 7.6, 0.5]));
    pen.part(ribbon(pts('5 -25, -3 -16, -8 3'), [5, 9, 0.5]));
  }
  if (locks !== 'none' && !beardOf(look)) {
    pen.part(ribbon(pts(`-10.6 -4, -11.6 10, ${-8 - wind * 0.25} 27`), [4.4, 5, 0.4]));
  }
  hairdo.over?.(pen);
}

/** The red flick at the eye belongs to all people of this world. */
function face(pen: HeadPen) {
  const { look } = pen;
  const { open, brow, mouth, lips, lashes }: Features = faces[look.face];
  const [inner, lift, thick] = brow;
  const browColor = look.face === 'elder' ? '#DAD6CB' : ink[900];
  const eye = (x: number, wide: number) => {
    const near = wide > 0;
    const iris = look.eyes
      ? `<ellipse cx="${near ? 0.9 : -0.4}" cy="-0.2" rx="2.7" ry="3.1" fill="${look.eyes}"/>` +
        circle(near ? 1 : -0.4, 0, 1.3, ink[900])
      : `<ellipse cx="${near ? 0.9 : -0.4}" cy="-0.2" rx="2.5" ry="3" fill="${ink[900]}"/>`;
    const body =
      shape('M-4.6 1Q-1.4 -4.4 4.6 -0.8Q2 3.8 -4.6 1Z', '#FFFDF6') +
      iris +
      circle(near ? 1.7 : -1.2, -1.5, 0.9, '#FFF') +
      shape(ribbon(pts('-5.6 1.6, -1 -3.7, 5 -0.9'), [0.6, lashes ? 3.2 : 2.6, 0.8]), ink[900]) +
      (lashes ? stroked('M-5 1L-8 -1.6M-3.6 -1L-5.8 -4', ink[900], 1.1) : '');
    return at(x, 2.4, body, `${wide} ${open}`);
  };
  const hairs = (p: Point[], k: number) => shape(ribbon(p, [0.6, thick * k, thick * k * 0.6]), browColor);
  pen.detail(
    eye(0, 0.98),
    eye(13, -0.72),
    shape(ribbon(pts('-4.8 3, -8 0.6, -10 -2.6'), [2.6, 2, 0.3]), seal[500]),
    hairs(pts(`-7 ${-5.2 + lift}, -2 ${-8.4 + lift * 0.5}, 4 ${inner}`), 1),
    hairs(pts(`17.5 ${-6 + lift}, 14.5 ${-8 + lift * 0.5}, 10 ${inner}`), 0.8),
    shape(ribbon(pts('9.2 4, 11 8, 9 8.8'), [0.4, 1.3, 0.5]), '#B9785A'),
    circle(-3.4, 9, 4, seal[300], 'opacity=".2"'),
  );
  const beard = beardOf(look);
  if (beard) beards[beard](pen);
  if (mouth.endsWith('Z')) pen.detail(shape(mouth, lips));
  else if (mouth) pen.detail(stroked(mouth, lips, 1.6));
  if (look.face === 'veiled') {
    const veil = 'M-11 6Q4 3 18.4 5.4Q18 14 12 20Q8 27 4 30Q-4 22 -11 13Z';
    pen.part(veil, '#2C2F3A');
    pen.detail(stroked('M-6 12Q4 14 15 10M-2 19Q5 20 11 17', '#6B7180', 1));
  }
  if (look.face === 'rough') pen.detail(stroked('M15 -1L17 9', '#B9785A', 1.2));
}

const whiskers = (color: string) =>
  shape(
    ribbon(pts('8 10.8, 3 11.4, 0.4 14'), [1.6, 2.4, 0.4]) + ribbon(pts('8 10.8, 12.6 11, 14.6 13.4'), [1.6, 2.2, 0.4]),
    color,
  );

const beards: Record<NonNullable<Look['beard']>, (pen: HeadPen) => void> = {
  goatee: ({ look, detail }) =>
    detail(shape(blob(pts('2 15.5, 7 17, 13 14.4, 11 19, 6.5 23, 3 19')), look.hairColor), whiskers(look.hairColor)),
  thin: ({ look, part, detail }) => {
    part(ribbon(pts('8 16, 8.4 26, 6 38'), [4.4, 3.4, 0.4]));
    detail(whiskers(look.hairColor));
  },
  moustache: ({ look, detail }) =>
    detail(
      shape(
        ribbon(pts('8 11, 2 11.6, -3 17'), [2, 3, 0.4]) + ribbon(pts('8 11, 14 11.4, 19 16'), [2, 2.8, 0.4]),
        look.hairColor,
      ),
    ),
  /** All around the jaw, so that the mouth stands out. */
  full: ({ part, detail }) => {
    part(blob(pts('-12 0, -14 13, -9 27, 3 36, 13 31, 19.6 16, 19.4 4, 16 9, 8 8.8, -1 9.6, -7 6')));
    detail(shape('M4 12.6Q8 10.8 12.4 12.4Q10 17 7.6 16.6Q5 16.4 4 12.6Z', '#F0C6A4'));
    detail(stroked('M-6 16Q-3 25 3 30M12 21Q11 27 7 31', '#FFFFFF', 1, 'opacity=".22"'));
  },
  long: ({ part, detail, look }) => {
    const white = look.face === 'elder' ? '#EDEAE0' : look.hairColor;
    part(ribbon(pts('7.5 16, 8 30, 3 48'), [13, 13, 0.5]), white);
    detail(
      shape(ribbon(pts('8 11, 1 13, -3 21'), [3, 3.4, 0.4]) + ribbon(pts('8 11, 14 13, 16 20'), [3, 3, 0.4]), white),
      stroked('M8 18V38M4 20L3 34', '#A9A69C', 0.8),
    );
  },
};
