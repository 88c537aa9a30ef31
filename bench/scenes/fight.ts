import { Clip, clock, Ease, GlowFilter, Sprite, SpriteLayer, Stage, type Texture, Tween } from '@/engine';
import { blob, card, clip, digits, picture, Sheet } from '../pictures';
import { dice, type Scene, timed } from './Scene';

const NAMES = ['林沖', '燕青', '花無缺', '小龍', '慕容雪', '獨孤求勝'];
const SPEED = 3;

const random = dice();
const sheet = new Sheet();
const shadow = sheet.add(120, 40, blob(220, 0));
const barBack = sheet.add(100, 12, card(0));
const barFull = sheet.add(96, 8, card(120));
const barMorale = sheet.add(96, 8, card(200));
const icons = [10, 60, 110, 160, 210].map((hue) => sheet.add(28, 28, card(hue)));
const panel = sheet.add(60, 60, card(20));
const art = digits(sheet, '0123456789-+', '#ff6a5a');

class Fighter extends Sprite {
  private readonly clips: Clip[] = [];
  private readonly bars = new Sprite();
  private hp = 1;

  constructor(i: number) {
    super();
    this.graphics.drawTexture(shadow, -60, -20);
    for (const part of ['body', 'weapon']) {
      const url = clip(`figure/${i % 9}/${part}`, 170, 200, 8, pages[i % 9]);
      this.clips.push(this.addChild(Clip.create()).play(url, 8, 2, true).pos(0, -100) as Clip);
    }
    const buff = clip(`buff/${i % 3}`, 100, 100, 6, buffs);
    this.clips.push(this.addChild(Clip.create()).play(buff, 6, 2, true).pos(0, -160) as Clip);
    const head = this.addChild(new Sprite()).pos(0, -230);
    head.graphics.drawTexture(icons[i % 5]!, -70, -12);
    for (let k = 0; k < 3; k++) head.graphics.drawTexture(icons[(i + k) % 5]!, -45 + k * 32, 40);
    const style = { font: 'body', size: 20, color: '#f7ecd2', stroke: '#1a1d26', align: 'center' } as const;
    head.graphics.fillText(NAMES[i % NAMES.length]! + i, 0, -12, style);
    head.addChild(this.bars).pos(-50, 14);
    this.drawBars();
  }

  /** One tick of the fight. */
  update(render: boolean): void {
    for (const c of this.clips) c.update(render);
    if (random(20) < 1) {
      this.hp = random(1);
      this.event('HP_CHANGE', this.hp);
      if (render) this.drawBars();
    }
  }

  private drawBars(): void {
    const { graphics } = this.bars;
    graphics.clear();
    graphics.drawTexture(barBack, 0, 0);
    graphics.drawTexture(barFull, 2, 2, 96 * this.hp, 8);
    graphics.drawTexture(barBack, 0, 13);
    graphics.drawTexture(barMorale, 2, 15, 96 * (1 - this.hp), 8);
  }
}

const pages = Array.from({ length: 9 }, () => new Sheet(1024, 1024));
const buffs = new Sheet();
const skills = new Sheet();

export function fight(): Scene {
  const root = new Sprite();
  const world = root.addChild(new Sprite());
  world.graphics.drawTexture(picture(720, 1580, 30), 0, 0);
  const field = world.addChild(new Sprite());
  const effects = world.addChild(new SpriteLayer(10));
  const hud = root.addChild(new Sprite());

  const fighters: Fighter[] = [];
  for (let i = 0; i < 18; i++) {
    const f = field
      .addChild(new Fighter(i))
      .pos(110 + (i % 3) * 130 + (i > 8 ? 220 : 0), 400 + Math.floor(i / 3) * 130);
    fighters.push(f);
  }
  const glows = [new GlowFilter('#990000'), new GlowFilter('#009900')];
  for (let i = 0; i < 4; i++) fighters[i * 4]!.filters = [glows[i % 2]!];
  const casts = Array.from({ length: 20 }, (_, i) =>
    effects
      .addChild(Clip.create())
      .play(clip(`skill/${i % 4}`, 160, 160, 6, skills), 6, 1, true)
      .pos(random(720), 300 + random(900)),
  ) as Clip[];

  for (let i = 0; i < 55; i++) hud.graphics.drawTexture(panel, (i % 11) * 65, 1100 + Math.floor(i / 11) * 34, 62, 30);
  const time = hud.addChild(new Sprite()).pos(360, 20);

  let ticks = 0;
  const tick = (render: boolean) => {
    ticks++;
    for (const f of fighters) f.update(render);
    for (const c of casts) c.update(render);
    if (!render) return;
    for (const glow of glows) glow.blur = 4 + 2 * Math.sin((ticks / 32) * 2 * Math.PI);
    if (ticks % 12 === 0) field.setChildIndex(fighters[Math.floor(random(18))]!, Math.floor(random(18)));
    if (ticks % 7 === 0) floatNumber(effects, `-${Math.floor(random(99999))}`);
    if (ticks % 25 === 0) {
      time.graphics.clear();
      time.graphics.fillText(`${99 - ((ticks / 25) % 99)}`, 0, 0, { font: 'body', size: 40, color: '#fff799' });
    }
  };
  clock.frameLoop(root, 1, null, () => {
    for (let i = 0; i < SPEED; i++) tick(true);
  });
  return {
    root,
    frame: () => void world.pos(random(6) - 3, random(6) - 3),
    calls: {
      '3000 ticks at once': {
        limit: 200,
        run: () =>
          timed(() => {
            for (let i = 0; i < 3000; i++) tick(false);
          }),
      },
    },
  };
}

function floatNumber(parent: Sprite, text: string): void {
  const s = parent.addChild(new Sprite()).pos(random(650), 400 + random(700));
  let x = 0;
  for (const char of text) s.graphics.drawTexture(art.get(char) as Texture, (x += 22), 0);
  Tween.to(s, { y: s.y - 120, alpha: 0.2 }, 3000 / SPEED, Ease.sineOut, () => s.destroy());
  if (s.y > Stage.height) s.y = 700;
}
