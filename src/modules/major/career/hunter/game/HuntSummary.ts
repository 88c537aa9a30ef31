import type { Playable } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { PreyTemplate } from '@/conf/career/PreyTemplate';
import { Ease, Sprite, Tween } from '@/engine';
import type { HunterInfo } from '@/model/meta/career/HunterInfo';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const WIDTH = 480;
const [ROLL_AFTER_MS, ROLL_MS] = [200, 1000];
const [SCORE_Y, BEST_Y, KILLS_Y, LINE] = [44, 112, 150, 42];

/** What a hunt has brought: a number that rolls up, and the kills by their age. */
export class HuntSummary extends Sprite implements Playable {
  private readonly number = this.addChild(new Sprite());
  private readonly way = { score: 0 };

  /** `unit` follows the number, `best` stands below it. */
  constructor(
    private readonly info: HunterInfo,
    title: string,
    private readonly unit: string,
    best: string,
  ) {
    super();
    const { graphics } = this;
    const lines = PreyTemplate.PREY_AGE_LIST.length;
    this.size(WIDTH, KILLS_Y + 46 + lines * LINE);
    TextureUtil.drawSmallTitle(graphics, title, WIDTH / 2, 0);
    graphics.fillText(best, WIDTH / 2, BEST_Y, { font: 'body', size: 22, color: onPaper.soft, align: 'center' });
    TextureUtil.drawSmallTitle(graphics, '狩獵詳情', WIDTH / 2, KILLS_Y);
    for (const [i, age] of PreyTemplate.PREY_AGE_LIST.entries()) this.drawKills(age, i);
    this.drawScore();
  }

  play(done: () => void): void {
    const [wait, ms] = [ROLL_AFTER_MS, ROLL_MS].map((time) => SpeedUtil.transformTime(time));
    const roll = Tween.to(this.way, { score: this.info.currentRes }, ms, Ease.expoOut, done, wait);
    roll.update = () => this.destroyed || this.drawScore();
  }

  finish(): void {
    Tween.clearAll(this.way);
    this.way.score = this.info.currentRes;
    this.drawScore();
  }

  private drawScore(): void {
    const { graphics } = this.number;
    graphics.clear();
    graphics.fillText(`${Math.ceil(this.way.score)}${this.unit}`, WIDTH / 2, SCORE_Y, {
      font: 'title',
      size: 52,
      color: onPaper.number,
      align: 'center',
    });
  }

  private drawKills(age: number, i: number): void {
    const y = KILLS_Y + 46 + i * LINE;
    const { graphics } = this;
    const style = { font: 'body', size: 22, color: onPaper.text, valign: 'middle' } as const;
    TextureUtil.drawSkin(graphics, 'band', 0, y, WIDTH, LINE - 6);
    const text = GameResource.fill('狩獵{0}年妖獸', PreyTemplate.PREY_AGE_TXT_LIST[i]);
    graphics.fillText(text, 18, y + (LINE - 6) / 2, style);
    const count = GameResource.fill('{0}隻', this.info.preyAgeMap[age] ?? 0);
    graphics.fillText(count, WIDTH - 18, y + (LINE - 6) / 2, { ...style, align: 'right', bold: true });
  }
}
