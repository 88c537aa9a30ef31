/** Pictures of the screens that show one player to another: friends and previews. */
import { at, circle, clipped, type Drawing, edge, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { hero } from '../../../art/hero';
import { type ObjectName, object } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { pine, plum } from '../../../art/scenery';
import { gold, ink, jade, lacquer, onPaper, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const HEART = 'M0 27C-34 4 -28 -24 -12 -23C-5 -23 -1 -18 0 -13C1 -18 5 -23 12 -23C28 -24 34 4 0 27Z';

const heart = (color: string): Drawing => ({
  width: 42,
  height: 40,
  body: at(21, 19, shape(HEART, color, edge(2.6)), 0.72),
});

/** A small round sign at the corner of a thing. */
const sign = (mark: string, color: string) =>
  at(20, 17, circle(0, 0, 11, color, edge(2, paper[50])) + stroked(mark, paper[50], 3));
const PLUS = 'M-5 0H5M0 -5V5';
const MINUS = 'M-5 0H5';
const TICK = 'M-5 0L-1 4L5 -4';
const OUT = 'M-5 0H5M1 -4L5 0L1 4';

/** A round button of a row, with its word below it. */
function action(word: string, thing: ObjectName, more = '', [light, deep] = [paper[100], paper[300]]): Drawing {
  const ground =
    circle(0, 3, 33, ink[900], 'opacity=".35"') +
    circle(0, 0, 33, wash([0, light], [1, deep]), edge(2.4, lacquer[500])) +
    circle(0, 0, 28.5, 'none', edge(1.4, gold[500]));
  const caption = text(38, 86, word, { size: 20, align: 'middle', color: onPaper.text });
  return { width: 76, height: 100, body: at(38, 36, ground + object(thing, 0, 0, 0.66) + more) + caption };
}

const icon = (thing: ObjectName): Drawing => ({ width: 40, height: 40, body: object(thing, 20, 20, 0.58) });

const relationParts: Record<string, () => Drawing> = {
  button_private_chat: () => action('私聊', 'chat'),
  button_send: () => action('贈送', 'heart', sign(OUT, jade[500])),
  button_sended: () => action('已贈', 'heart', sign(TICK, jade[500])),
  button_receive: () => action('領取', 'box', '', [seal[300], seal[700]]),
  button_friend_add: () => action('添加', 'person', sign(PLUS, jade[500])),
  button_relation_delete: () => action('刪除', 'person', sign(MINUS, seal[500])),
  button_remove: () => action('移除', 'person', sign(OUT, jade[500])),
  relation_heart: () => heart(seal[500]),
  relation_heart_gray: () => heart('#B9B2A2'),
  icon_people: () => icon('person'),
  icon_crystal: () => icon('heart'),
};

/** What lies in the folder of the friends' screens. */
export const relationPartNames = Object.keys(relationParts);
export const relationPart = (name: string): Drawing | null => relationParts[name]?.() ?? null;

/** Two who meet under a plum tree. The tabs stand between them. */
export function meeting(width = 720, height = 158): Drawing {
  const mood = moods.dawn;
  const body =
    landscape(width, height * 1.5, mood, 'meeting', 0.62, { x: width / 2, y: 66, r: 52 }) +
    plum(20, height + 50, 0.9, 3) +
    pine(width - 16, height + 70, 0.8, mood, 5) +
    mistBand(130, 44, 170, mood.mist, 'meeting', 0.8) +
    at(48, height + 26, hero(4), 0.52) +
    at(width - 48, height + 26, hero(9), '-0.52 0.52') +
    rect(0, height - 2, width, 2, gold[700]);
  return { width, height, body };
}

export const framed = (width: number, height: number, view: string): Drawing => ({
  width,
  height,
  body:
    clipped(bitten(0, 0, width, height, 14), view) + stroked(bitten(1.5, 1.5, width - 3, height - 3, 13), gold[700], 3),
});

/** A player stands on the right of it, before the sun. */
export function previewGround(width = 576, height = 364): Drawing {
  const mood = moods.dawn;
  const view =
    landscape(width, height, mood, 'preview', 0.72, { x: 428, y: 150, r: 104 }) +
    plum(10, 230, 1, 8) +
    oval(430, height + 10, 260, 76, mood.ground) +
    mistBand(250, 262, 320, mood.mist, 'preview', 0.8);
  return framed(width, height, view);
}
