import { at, circle, type Drawing, edge, glow, oval, rect, shape, stroked, text, wash } from '../../../art/draw';
import { times } from '../../../art/places/land';
import { head } from '../../../art/portrait';
import { fog, mistBand, moods, mountains, sky } from '../../../art/scene';
import { element, elements, gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { sealMark } from '../../../art/ui';
import { spirits } from '../elements';
import { around } from './elementEffects';

/** Above the clouds, where the circle floats. */
export function elementSky(): Drawing {
  const mood = { ...moods.night, hill: '#232748', mist: '#8FA0CF', disc: '#E8E2FF' };
  const [w, h] = [720, 1580];
  const body =
    sky(w, h, { ...mood, sky: ['#171B3A', '#7C7FB8'] }) +
    circle(360, 620, 520, glow([0, '#BFC7FF', 0.55], [0.6, '#8E96E0', 0.2], [1, '#8E96E0', 0])) +
    mountains(w, 1290, 420, mood.hill, 'ea', { alpha: 0.4, peaks: 5 }) +
    fog(w, 1010, 330, mood.mist, 0.7) +
    mountains(w, 1560, 360, mood.hill, 'eb', { alpha: 0.8, peaks: 4 }) +
    times(7, (i) => mistBand(i % 2 ? 360 : -120, 200 + i * 190, 460, mood.mist, `e${i}`, 0.35)).join('');
  return { width: w, height: h, body };
}

/** A ring of the array; both turn, against each other. */
export function elementCircle(ring: string): Drawing {
  const isOuter = ring === 'out';
  const r = isOuter ? 300 : 176;
  const size = 2 * r + 40;
  const marks = isOuter
    ? times(24, (i) => {
        const [x, y] = around(i, 24, r - 22);
        const long = i % 3 === 0;
        return at(x, y, rect(-11, -3, 22, 6, gold[100], 2, `opacity="${long ? 0.95 : 0.5}"`), 1, (i / 24) * 360);
      }).join('')
    : times(5, (i) => {
        const [x, y] = around(i, 5, r - 30);
        const { name, color } = element[elements[spirits[i].element - 1]];
        return (
          circle(x, y, 25, color, `stroke="${gold[100]}" stroke-width="2.4"`) +
          text(x, y + 1, name, { size: 25, align: 'middle', color: paper[50] })
        );
      }).join('');
  const star = times(5, (i) => around((i * 2) % 5, 5, r - 30))
    .map(([x, y], i) => `${i ? 'L' : 'M'}${x} ${y}`)
    .join('');
  const body =
    circle(0, 0, r + 12, glow([0.7, '#FFE9B0', 0], [0.94, '#FFE9B0', 0.35], [1, '#FFE9B0', 0])) +
    circle(
      0,
      0,
      r,
      isOuter ? 'none' : '#2A2F5C',
      `stroke="${gold[100]}" stroke-width="3.4" ${isOuter ? '' : 'fill-opacity=".55"'}`,
    ) +
    circle(0, 0, r - 44, 'none', `stroke="${gold[300]}" stroke-width="2" opacity=".8"`) +
    (isOuter ? '' : stroked(`${star}Z`, gold[300], 2.2, 'opacity=".55"')) +
    marks;
  return { width: size, height: size, body: at(size / 2, size / 2, body) };
}

/** A guard in the colour of his element. */
export function elementGuard(id: string): Drawing {
  const spirit = spirits.find((one) => one.element === Number(id)) ?? spirits[0];
  const { name, color, deep } = element[elements[spirit.element - 1]];
  const face = 132;
  const body =
    circle(0, 0, 86, glow([0.6, color, 0.75], [1, color, 0])) +
    circle(0, 0, 72, wash([0, color], [1, deep]), edge(3)) +
    at(-face / 2, -face / 2, head(String(spirit.figure), face).body) +
    circle(0, 0, 67, 'none', `stroke="${color}" stroke-width="9"`) +
    circle(0, 0, 72, 'none', `stroke="${gold[100]}" stroke-width="3"`) +
    circle(-52, -46, 21, color, `stroke="${gold[100]}" stroke-width="2.6"`) +
    text(-52, -45, name, { size: 23, align: 'middle', color: paper[50] });
  return { width: 176, height: 176, body: at(88, 88, body) };
}

/** What a passed tier has left behind. */
export function elementBox(name: string): Drawing {
  const isOpen = name.endsWith('2');
  const isSenior = name.startsWith('senior');
  const wood = isSenior ? [seal[500], seal[700]] : ['#3F6C8E', '#1F3A58'];
  const lid = isOpen
    ? shape('M-150 -96Q-150 -208 0 -212Q150 -208 150 -96L128 -120H-128Z', wash([0, wood[0]], [1, wood[1]]), edge(4))
    : shape('M-156 -70Q-152 -168 0 -172Q152 -168 156 -70Z', wash([0, wood[0]], [1, wood[1]]), edge(4)) +
      stroked('M-148 -92H148', gold[300], 6);
  const jewels = times(5, (i) => {
    const { color } = element[elements[spirits[i].element - 1]];
    return circle((i - 2) * 54, isOpen ? -98 - (2 - Math.abs(i - 2)) * 14 : -26, isOpen ? 20 : 13, color, edge(2.4));
  }).join('');
  const body =
    oval(0, 68, 190, 34, ink[900], 'opacity=".35"') +
    (isOpen ? circle(0, -90, 210, glow([0, '#FFF0B8', 0.95], [0.5, '#FFD978', 0.4], [1, '#FFD978', 0])) : '') +
    (isOpen ? lid + jewels : '') +
    shape('M-156 -70H156L140 62H-140Z', wash([0, wood[0]], [1, wood[1]]), edge(4)) +
    stroked('M-150 -56H150M-142 46H142', gold[300], 6) +
    stroked('M-96 -68L-88 60M96 -68L88 60', gold[500], 8) +
    (isOpen ? '' : lid + jewels) +
    rect(-30, -88, 60, 50, lacquer[900], 6, `stroke="${gold[300]}" stroke-width="4"`) +
    sealMark(0, -62, isSenior ? '極' : '靈', 34);
  return { width: 440, height: 400, body: at(220, 290, body) };
}
