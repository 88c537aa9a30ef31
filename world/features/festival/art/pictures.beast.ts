import { at, circle, edge, glow, pts, ribbon, shape, stroked, wash } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { arenaEntry } from '../../trial/art/arena';
import { nian, nianBody, nianHead } from './nian';
import * as raid from './raid';
import * as squares from './squares';

const EDGE = edge(2.4);

/** Red paper around powder, with a gold band. */
const stick = (x: number, y: number, turn: number, length: number, width: number): string =>
  at(
    x,
    y,
    shape(
      `M${-width / 2} ${-length / 2}H${width / 2}V${length / 2}H${-width / 2}Z`,
      wash([0, '#EC5A41'], [1, '#A92310']),
      EDGE,
    ) +
      shape(`M${-width / 2} ${length / 6}H${width / 2}V${length / 3}H${-width / 2}Z`, gold[300], EDGE) +
      stroked(`M0 ${-length / 2}q5 -6 1 -12`, paper[200], 2.4) +
      circle(1, -length / 2 - 13, 3.6, '#FFE27A'),
    1,
    turn,
  );

const snowball =
  circle(0, 3, 25, wash([0, '#FFFFFF'], [1, '#B8CBD4']), EDGE) +
  stroked('M-14 14Q-2 24 13 15', '#8FA7B3', 2.4) +
  circle(-9, -6, 5, '#FFFFFF') +
  [-24, 0, 22].map((x, i) => circle(x, -24 + (i % 2) * -5, 2.6, '#FFFFFF', `stroke="${ink[500]}"`)).join('');

const rocket =
  stroked('M-20 30L14 -14', '#C9975B', 4.4) +
  at(
    8,
    -6,
    shape('M-9 16V-8H9V16Z', wash([0, '#EC5A41'], [1, '#A92310']), EDGE) +
      shape('M-13 -8L0 -28L13 -8Z', gold[300], EDGE) +
      shape('M-9 3H9V9H-9Z', gold[300], EDGE),
    1,
    38,
  ) +
  circle(-14, 12, 12, glow([0, '#FFF0A8'], [0.4, '#FFB04A', 0.8], [1, '#FF7A2A', 0]));

const lock = (path: string, widths: number[], color: string) => shape(ribbon(pts(path), widths), color, EDGE);
const mane =
  lock('-14 26, -22 4, -16 -18, -4 -28', [16, 17, 12, 1], '#D9472C') +
  lock('14 26, 20 6, 26 -12, 18 -24', [14, 15, 10, 1], '#F0913C') +
  lock('0 28, 2 6, 0 -16, 8 -30', [18, 19, 13, 1], '#EC6A3C') +
  shape('M-22 20H22V29H-22Z', gold[300], EDGE) +
  circle(0, 24.5, 4, seal[500]);

export default pictures({
  files: {
    'bones/nian_*.json': (id) => (id.endsWith('.parts') ? null : { json: nian(id).file }),
    'body/62510*.png': nianBody,
    'ui/bg/festival/beast.jpg': () => squares.beastGround(),
    'ui/bg/festival/beast_gifts.jpg': () => squares.beastGifts(),
    'ui/bg/festival/beast_exchange.jpg': () => squares.beastExchange(),
    'ui/bg/festival/beast_rank.jpg': () => squares.beastSky(),
    'ui/bg/festival/raid.jpg': () => raid.raidGround(),
    'ui/bg/festival/raid_gifts.jpg': () => raid.raidGifts(),
    'ui/bg/festival/raid_exchange.jpg': () => raid.raidExchange(),
    'ui/bg/festival/raid_quests.jpg': () => raid.raidQuests(),
    'ui/festival/cloud_stand.png': squares.cloudStand,
    'ui/festival/entry_*.png': (thing) => arenaEntry(thing, 88),
    'head/*/62510*.png': (_, id) => nianHead(id),
  },
  atlases: { 'bones/nian_*.parts': (id) => nian(id).parts(`nian_${id}.parts`) },
  things: {
    snowball,
    smallBanger: stick(0, 6, 18, 40, 16),
    largeBanger: stick(-13, 6, -14, 40, 15) + stick(13, 6, 16, 40, 15) + stick(0, 8, 0, 44, 16),
    rocket,
    mane,
  },
});
