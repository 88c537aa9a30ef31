/*
 * Pans a camera to and fro over a world of 8 by 6 cells, with 40 animated people, falling drops
 * and a layer of buttons that stays put. The frame callback moves the world and draws the ground
 * anew: a stretched thumbnail first, then the cells that have arrived. Cells are textures made on
 * the way and destroyed once they are well out of view. The people's clips are updated by a loop
 * on the clock instead. The sheets and ground pictures at the end are ready before scroll() can be
 * called from another module.
 */
import { Clip, clock, Sprite, Stage, Texture, TextureSource } from '@/engine';
import { blob, card, clip, picture, Sheet } from '../pictures';
import { dice, type Scene } from './Scene';

const CELL = 512;
const COLUMNS = 8;
const ROWS = 6;

const random = dice(3);
const sheet = new Sheet();
const bubble = sheet.add(60, 60, card(40));
const drop = sheet.add(4, 40, card(200));
const button = sheet.add(88, 88, card(10));
const redDot = sheet.add(24, 24, blob(0, 0));

export function scroll(): Scene {
  const root = new Sprite();
  const world = root.addChild(new Sprite());
  const ground = world.addChild(new Sprite());
  const people = world.addChild(new Sprite());
  const weather = root.addChild(new Sprite());
  const hud = root.addChild(new Sprite());
  const thumb = picture(256, 192, 90);
  // Keyed by row * COLUMNS + column, so key 13 is column 5 of row 1.
  const cells = new Map<number, Texture>();

  const clips: Clip[] = [];
  for (let i = 0; i < 40; i++) {
    const figure = people.addChild(new Sprite()).pos(random(COLUMNS * CELL), random(ROWS * CELL));
    clips.push(
      figure.addChild(Clip.create()).play(clip(`walker/${i % 4}`, 120, 160, 8, sheets[i % 4]), 8, 2, true) as Clip,
    );
    const style = { font: 'body', size: 20, color: '#71ff45', stroke: '#1a1d26', align: 'center' } as const;
    figure.graphics.fillText(`路人${i}`, 0, 84, style);
    // Only the first six people get a speech bubble.
    if (i >= 6) continue;
    const say = figure.addChild(new Sprite()).pos(0, -160);
    say.graphics.drawTexture(bubble, -100, 0, 200, 70, { grid: '20,20,20,20' });
    say.graphics.fillText('今天天氣真好', 0, 20, { font: 'body', size: 22, color: '#33241c', align: 'center' });
  }
  const drops = Array.from({ length: 80 }, () => weather.addChild(new Sprite()));
  for (const d of drops) d.pos(random(720), random(1580)).graphics.drawTexture(drop, 0, 0);
  for (let i = 0; i < 25; i++) {
    // The first 14 buttons fill two rows from the top, the others build up from the bottom: button
    // 15 is at x 110, 100 above the lower edge, and button 22 at the same x, 200 above it.
    const b = hud
      .addChild(new Sprite())
      .pos((i % 7) * 100 + 10, i < 14 ? Math.floor(i / 7) * 100 : Stage.height - 100 * (Math.floor(i / 7) - 1));
    b.graphics.drawTexture(button, 0, 0);
    b.graphics.fillText('活動', 44, 62, { font: 'body', size: 18, color: '#f6e3af', align: 'center' });
    b.addChild(new Sprite()).pos(66, 0).graphics.drawTexture(redDot, 0, 0);
  }
  clock.frameLoop(root, 1, null, () => {
    for (const c of clips) c.update();
  });

  let camera = 0;
  let speed = 0.6;
  let sinceArrival = 0;
  return {
    root,
    frame(ms) {
      camera += speed * ms;
      if (camera < 0 || camera > COLUMNS * CELL - Stage.width) speed = -speed;
      world.pos(-camera, -600);
      // The remainder brings a drop back in at the opposite edge. In 16 ms it moves 1.6 across and
      // 19.2 down.
      for (const d of drops) d.pos((d.x + ms * 0.1) % 720, (d.y + ms * 1.2) % Stage.height);
      // Cells arrive one by one, and leave when they are out of range.
      const left = Math.floor(camera / CELL);
      // On a stage 720 wide, a camera at 1000 sees columns 1 to 3.
      const right = Math.floor((camera + Stage.width) / CELL);
      sinceArrival += ms;
      const { graphics } = ground;
      graphics.clear();
      // Goes under the cells, so that a place whose cell hasn't arrived yet shows the coarse
      // picture and no hole.
      graphics.drawTexture(thumb, 0, 0, COLUMNS * CELL, ROWS * CELL);
      // Row 0 ends at 512 and the view begins at 600, so it is never seen.
      for (let y = 1; y < 5; y++) {
        for (let x = left; x <= right; x++) {
          const key = y * COLUMNS + x;
          // Setting the time back to 0 stops the rest of the loop, so at most one cell arrives in
          // a frame, and more than 60 ms pass between two.
          if (!cells.has(key) && sinceArrival > 60) {
            cells.set(key, new Texture(new TextureSource(grounds[key % grounds.length]!, CELL, CELL), ''));
            sinceArrival = 0;
          }
          const cell = cells.get(key);
          if (cell) graphics.drawTexture(cell, x * CELL, y * CELL);
        }
      }
      for (const [key, cell] of cells) {
        const x = key % COLUMNS;
        // One column more on either side is kept, so a cell isn't destroyed the moment it leaves
        // the view. Deleting from a Map while going through it is allowed.
        if (x >= left - 1 && x <= right + 1) continue;
        cell.source.destroy();
        cells.delete(key);
      }
    },
  };
}

/**
 * One sheet for each kind of walker. The same remainder picks the name and the sheet of a clip, so
 * the two stay together.
 */
const sheets = Array.from({ length: 4 }, () => new Sheet());

/** Ready to be sent, as the loader gives them. */
const grounds = Array.from({ length: 12 }, (_, i) => {
  const canvas = new OffscreenCanvas(CELL, CELL);
  card(i * 37)(canvas.getContext('2d') as unknown as CanvasRenderingContext2D, CELL, CELL);
  // Hands over the pixels without copying them, and the canvas isn't needed again.
  return canvas.transferToImageBitmap();
});
