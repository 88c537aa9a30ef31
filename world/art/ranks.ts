/** The kit's skins for ranks and records. */
import { at, circle, edge, rect, shape, stroked, text, wash } from './draw';
import { gold, ink, lacquer, paper, seal } from './tokens';
import { bitten, sealMark, stamp } from './ui';

/** A coin with a scalloped edge over two ribbons. Digits, since it is shown very small, too. */
const medal = (place: number, light: string, deep: string, dark: string) => (): string => {
  const scallops = Array.from({ length: 16 }, (_, i) => {
    const angle = ((i + 1) / 16) * 2 * Math.PI;
    return `A8 8 0 0 1 ${(Math.sin(angle) * 31).toFixed(1)} ${(-Math.cos(angle) * 31).toFixed(1)}`;
  });
  const ribbons = [-1, 1].map((s) =>
    shape(`M${s * 22} 12L${s * 33} 42L${s * 20} 39L${s * 12} 48L0 18Z`, seal[500], edge(2.4)),
  );
  return at(
    44,
    37,
    ribbons.join('') +
      shape(`M0 -31${scallops.join('')}Z`, wash([0, light], [1, deep]), edge(2.6)) +
      circle(0, 0, 24, wash([0, light], [0.6, light], [1, deep]), edge(1.6, dark)) +
      text(0, 0, place, { size: 39, align: 'middle', color: dark }),
  );
};

const podiumStand = (w: number, h: number) =>
  rect(4, 22, w - 8, h - 22, wash([0, lacquer[700]], [1, lacquer[900]]), 0, edge(3)) +
  stroked(bitten(11, 32, w - 22, h - 39, 7), gold[500], 1.4) +
  shape(`M16 0H${w - 16}L${w} 19H0Z`, wash([0, '#8A4A42'], [1, '#A8604E']), edge(2.5)) +
  rect(0, 19, w, 6, gold[300], 0, edge(2));

export const rankSkins = {
  medal1: medal(1, '#FFE79A', '#D89A26', '#6B3F0C'),
  medal2: medal(2, '#F1F3F0', '#97A3A9', '#39434C'),
  medal3: medal(3, '#F0B98A', '#A8622F', '#54260E'),
  podiumStand,
  stripHandle: (w: number) =>
    circle(w / 2, w / 2, w / 2 - 3, lacquer[700], edge(2, gold[300])) + stroked('M17 12L25 20L17 28', gold[100], 3.4),
  markWon: (w: number) => sealMark(w / 2, w / 2, '勝'),
  markLost: (w: number) =>
    at(
      w / 2,
      w / 2,
      shape(stamp(40, 40, 'lost'), ink[500]) +
        stroked(stamp(33, 33, 'l'), ink[300], 1.6) +
        text(0, 0.5, '敗', { size: 22, align: 'middle', color: paper[50] }),
      1,
      3,
    ),
};
