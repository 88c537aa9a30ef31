import { drift, hover, Sparkles, swing, TitleSweep } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onPaper, seal } from '@/component/layout/tokens';
import { Image, Label, Sprite } from '@/engine';

const label = (text: string, color: string, more: Partial<Label> = {}) =>
  Object.assign(new Label(text), { font: 'title', fontSize: 56, color, ...more });

/** Lights on titles, and the small motions. */
export function sparkles(): Sprite {
  const page = new Sprite();
  const night = page.addChild(new Sprite());
  night.graphics.drawRect(0, 0, 720, 820, ink[700]);
  TextureUtil.drawSkin(night.graphics, 'titleBoard', 160, 40, 400, 100);
  const titles = [
    label('燈會商鋪', gold[300]).pos(248, 54),
    new Image('text/effect/upgrade_succ.png').pos(60, 220),
    label('上\n元\n燈\n會', gold[100], { stroke: 8, strokeColor: ink[900] }).pos(610, 180),
  ];
  for (const title of titles) TitleSweep.over(page.addChild(title));
  TitleSweep.over(page.addChild(label('江湖留名', onPaper.text).pos(248, 880)), seal[300]);

  const around = { x: 150, y: 30, width: 420, height: 120, number: 17 };
  page.addChild(Sparkles.shop(around, { ...around, height: 10, number: 9 }));
  const field = { x: 40, y: 380, width: 520, height: 160, number: 28 };
  page.addChild(Sparkles.lighten(field, { ...field, seed: 1 }, 4));

  for (const [i, degrees] of [1.6, 6, 12].entries()) {
    const lock = page.addChild(new Image('ui/kit/lock.png').pos(90 + i * 90, 580).scale(2));
    lock.anchorX = 0.5;
    swing(lock, degrees);
  }
  drift(page.addChild(new Image('map/cloud/small.png').pos(420, 600)), 3);
  hover(page.addChild(new Image('map/cloud/small.png').pos(60, 680)), { alpha: 0.2 });
  return page;
}
