import {
  type AwardCell,
  AwardStrip,
  ButtonBox,
  CLAIM_TOOLTIP_DELAY,
  hover,
  Stamp,
  showRedDot,
  turnForever,
} from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, drawPicture, Image, Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const SIZE = 206;
const LIGHT = { size: 262, turnMs: 60_000 };
const NAME_Y = 44;

export interface DayAward {
  id: number;
  /** From 1. */
  loginDay: number;
  awards: AwardItem[];
}

/** The day that is reached, and the awards that were taken. */
export interface Logins {
  dailyLoginTotalDay: number;
  dailyLoginReceived: number[];
}

/** A day's award in its bubble. A tap raises "E_Daily_LOGIN_AWARD_CLICK" with its template. */
export class LoginBubble extends ButtonBox {
  private readonly light = new Image(skinUrl('discHalo'));
  private readonly bubble = new Sprite();
  private readonly awards = new AwardStrip(74, 'center');
  private readonly stamp = new Stamp(true);

  constructor(
    readonly template: DayAward,
    picture: string,
    private readonly logins: Logins,
  ) {
    super();
    const { light, bubble, awards, stamp } = this;
    const { loginDay } = template;
    this.name = `login${loginDay}`;
    this.size(SIZE, SIZE).pivot(SIZE / 2, SIZE / 2);
    this.addChildren(light, bubble, awards, stamp);
    light.pivot(skins.discHalo.width / 2, skins.discHalo.width / 2).scale(LIGHT.size / skins.discHalo.width);
    light.pos(SIZE / 2, SIZE / 2);
    turnForever(light, LIGHT.turnMs);
    const { graphics } = bubble;
    drawPicture(graphics, picture, 0, 0, SIZE, SIZE);
    graphics.fillText(GameResource.fill('第{0}天', loginDay), SIZE / 2, NAME_Y, {
      font: 'title',
      size: 28,
      color: onPaper.text,
      align: 'center',
      valign: 'middle',
    });
    awards.pos(20, 70).width = SIZE - 40;
    awards.setAwards(template.awards);
    stamp.pos(SIZE / 2, SIZE - 40);
  }

  /** Lets it float about a place. */
  floatAt(x: number, y: number): void {
    this.pos(x, y);
    hover(this, { x: 3, y: 8, ms: 5200, phase: (this.template.loginDay * 0.37) % 1 });
  }

  draw(): void {
    const { dailyLoginReceived, dailyLoginTotalDay } = this.logins;
    const { id, loginDay } = this.template;
    const isReceived = dailyLoginReceived.includes(id);
    const isDue = !isReceived && loginDay <= Math.max(1, dailyLoginTotalDay);
    this.light.visible = isDue;
    this.stamp.show(isReceived ? '已領取' : '');
    this.bubble.alpha = isReceived || isDue ? 1 : 0.88;
    this.awards.alpha = isReceived ? 0.6 : 1;
    showRedDot(this, isDue, SIZE - 36, 26);
    // The awards lie where one taps to take them.
    for (const cell of this.awards.cells as AwardCell[]) cell.tooltipDelay = isDue ? CLAIM_TOOLTIP_DELAY : 0;
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'E_Daily_LOGIN_AWARD_CLICK', this.template);
  }
}
