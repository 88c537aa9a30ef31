import { Clip, clock, Sprite, Stage } from '@/engine';
import { card, clip, picture, Sheet } from '../pictures';
import { dice, type Scene } from './Scene';

const random = dice(9);
const sheet = new Sheet();
const bar = sheet.add(60, 8, card(120));

interface Bullet {
  clip: Clip;
  speedX: number;
  speedY: number;
}

export function airWar(): Scene {
  const root = new Sprite();
  const sky = picture(720, 800, 210);
  const clouds = picture(720, 800, 180);
  const back = [sky, clouds].map((t, i) => {
    const layer = root.addChild(new Sprite());
    for (let y = 0; y < 4; y++) layer.graphics.drawTexture(t, 0, (y - 1) * 800, 720, 800, { alpha: i ? 0.4 : 1 });
    return layer;
  });
  const field = root.addChild(new Sprite());
  const enemyClip = clip('air/enemy', 90, 90, 6, sheet);
  const bulletClip = clip('air/bullet', 24, 40, 4, sheet);
  const hitClip = clip('air/hit', 60, 60, 5, sheet);

  const enemies = Array.from({ length: 30 }, () => {
    const e = field.addChild(new Sprite()).pos(random(720), random(600));
    const body = e.addChild(Clip.create()).play(enemyClip, 6, 2, true) as Clip;
    const hp = e.addChild(new Sprite()).pos(-30, -60);
    hp.graphics.drawTexture(bar, 0, 0);
    return { e, body, hp };
  });
  const hits = Array.from({ length: 20 }, () => field.addChild(Clip.create()).play(hitClip, 5, 1, true) as Clip);
  const bullets: Bullet[] = [];
  const shoot = (b: Bullet | null) => {
    const c = field.addChild(Clip.create()).play(bulletClip, 4, 1, true) as Clip;
    c.pos(random(720), Stage.height).rotation = random(60) - 30;
    const angle = ((c.rotation - 90) * Math.PI) / 180;
    const bullet = b ?? { clip: c, speedX: 0, speedY: 0 };
    bullet.clip = c;
    bullet.speedX = Math.cos(angle) * 12;
    bullet.speedY = Math.sin(angle) * 12;
    if (!b) bullets.push(bullet);
  };
  for (let i = 0; i < 300; i++) {
    shoot(null);
    bullets[i]!.clip.y = random(Stage.height);
  }

  let oldest = 0;
  let ticks = 0;
  clock.frameLoop(root, 1, null, () => {
    ticks++;
    for (const { body } of enemies) body.update();
    for (const b of bullets) {
      b.clip.update();
      b.clip.x += b.speedX;
      b.clip.y += b.speedY;
      for (const { e, hp } of enemies) {
        if (Math.abs(e.x - b.clip.x) > 40 || Math.abs(e.y - b.clip.y) > 40) continue;
        hp.scaleX = hp.scaleX > 0.1 ? hp.scaleX - 0.02 : 1;
        hits[ticks % 20]!.pos(b.clip.x, b.clip.y);
      }
      if (b.clip.y < -50) b.clip.y = Stage.height;
    }
    for (const h of hits) h.update();
    // Sixty bullets a second end and begin.
    for (let i = 0; i < (ticks % 5 ? 2 : 4); i++) {
      const b = bullets[oldest++ % bullets.length]!;
      b.clip.recover();
      shoot(b);
    }
  });
  return {
    root,
    frame(ms) {
      back.forEach((layer, i) => {
        layer.y = (layer.y + ms * (0.1 + i * 0.1)) % 800;
      });
    },
  };
}
