import { clock, Sprite, Stage } from '@/engine';
import { blob, card, picture, Sheet } from '../pictures';
import { dice, type Scene } from './Scene';

const CELL = 512;
const STEP = 64;
const COLUMNS = 60;
const ROWS = 60;

const random = dice(5);
const sheet = new Sheet();
const figure = sheet.add(90, 130, blob(280, 0.2));
const guard = sheet.add(90, 130, blob(0, 0.5));
const mark = sheet.add(40, 40, card(50));
const pattern = sheet.add(128, 128, card(200));

/** Squares that nobody can walk on: the walls of twelve rooms with two doors each. */
const walls = new Uint8Array(COLUMNS * ROWS);
for (let y = 0; y < ROWS; y++)
  for (let x = 0; x < COLUMNS; x++)
    if ((x % 20 === 0 && y % 15 !== 7) || (y % 15 === 0 && x % 20 !== 9)) walls[y * COLUMNS + x] = 1;

const distance = new Int16Array(COLUMNS * ROWS);
const queue = new Int32Array(COLUMNS * ROWS);

/** How far each square is from a place; whoever chases goes downhill. */
function spreadFrom(x: number, y: number): void {
  distance.fill(-1);
  let end = 0;
  queue[end++] = y * COLUMNS + x;
  distance[queue[0]!] = 0;
  for (let i = 0; i < end; i++) {
    const at = queue[i]!;
    for (const next of [at - 1, at + 1, at - COLUMNS, at + COLUMNS]) {
      if (next < 0 || next >= walls.length || walls[next] || distance[next]! >= 0) continue;
      distance[next] = distance[at]! + 1;
      queue[end++] = next;
    }
  }
}

export function maze(): Scene {
  const root = new Sprite();
  const world = root.addChild(new Sprite());
  const back = world.addChild(new Sprite());
  const ground = world.addChild(new Sprite());
  const people = world.addChild(new Sprite());
  const fog = world.addChild(new Sprite());
  const map = root.addChild(new Sprite()).pos(540, 20);
  const cells = [0, 40, 80, 120].map((hue) => picture(CELL, CELL, hue));

  const points = Array.from({ length: 60 }, () => people.addChild(new Sprite()));
  for (const p of points) {
    p.pos(random(COLUMNS) * STEP, random(ROWS) * STEP).graphics.drawTexture(mark, -20, -20);
    p.graphics.fillText('寶箱', 0, 24, { font: 'body', size: 18, color: '#f7ecd2', align: 'center' });
  }
  const guards = Array.from({ length: 20 }, () => people.addChild(new Sprite()));
  for (const g of guards) g.pos(random(COLUMNS) * STEP, random(ROWS) * STEP).graphics.drawTexture(guard, -45, -120);
  const hero = people.addChild(new Sprite());
  hero.graphics.drawTexture(figure, -45, -120);

  const drawFog = () => {
    const { graphics } = fog;
    graphics.clear();
    const left = Math.floor((-world.x - 64) / STEP);
    const top = Math.floor((-world.y - 64) / STEP);
    for (let y = top; y <= top + (Stage.height + 128) / STEP; y++) {
      for (let x = left; x <= left + (Stage.width + 128) / STEP; x++) {
        const far = Math.hypot(x * STEP + 32 - hero.x, y * STEP + 32 - hero.y);
        if (far > 250) graphics.drawRect(x * STEP, y * STEP, STEP, STEP, '#1a1d26', null, 0, Math.min(0.85, far / 700));
      }
    }
  };
  clock.loop(root, 50, null, drawFog);
  clock.frameLoop(root, 1, null, () => {
    spreadFrom(Math.floor(hero.x / STEP), Math.floor(hero.y / STEP));
    for (const g of guards) {
      const at = Math.floor(g.y / STEP) * COLUMNS + Math.floor(g.x / STEP);
      const next = [at - 1, at + 1, at - COLUMNS, at + COLUMNS].find(
        (n) => distance[n]! >= 0 && distance[n]! < distance[at]!,
      );
      if (next !== undefined)
        g.pos(
          g.x + Math.sign((next % COLUMNS) * STEP + 32 - g.x) * 6,
          g.y + Math.sign(Math.floor(next / COLUMNS) * STEP + 32 - g.y) * 6,
        );
    }
    map.graphics.clear();
    for (const p of points) map.graphics.drawTexture(mark, (p.x / STEP) * 2.5, (p.y / STEP) * 2.5, 8, 8);
  });

  let time = 0;
  return {
    root,
    frame(ms) {
      time += ms;
      hero.pos(1900 + Math.cos(time / 4000) * 1400, 1900 + Math.sin(time / 4000) * 1400);
      world.pos(Stage.width / 2 - hero.x, Stage.height / 2 - hero.y);
      back.graphics.clear();
      back.graphics.fillTexture(pattern, -world.x - 200, -world.y - 200, Stage.width + 400, Stage.height + 400);
      ground.graphics.clear();
      for (let y = Math.floor(-world.y / CELL); y * CELL < Stage.height - world.y; y++)
        for (let x = Math.floor(-world.x / CELL); x * CELL < Stage.width - world.x; x++)
          ground.graphics.drawTexture(cells[(x + y * 3) & 3]!, x * CELL, y * CELL, CELL - 8, CELL - 8);
    },
  };
}
