import { ButterFlyView, CountDownView, Sparkles, StagePicture, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import type { Place } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { Updater } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { type DayAward, LoginBubble, type Logins } from './LoginBubble';
import type layout from './LoginBubblesView.layout';

export interface LoginBubblesLook {
  picture: string;
  bubble: string;
  days: readonly DayAward[];
  logins: Logins & Updater;
  stopTime: number;
}

/** The middle of each day's bubble in their layer, as high as that is on the lowest stage. */
const PLACES: Place[] = [
  { x: 136, y: 236 },
  { x: 360, y: 130 },
  { x: 588, y: 226 },
  { x: 384, y: 420 },
  { x: 138, y: 500 },
  { x: 584, y: 610 },
  { x: 316, y: 740 },
];
const LOWEST = 960;
const LIGHTS = { x: 20, y: 130, width: 680, height: 900 };

export interface LoginBubblesView extends Named<typeof layout> {}

/** The award of each day of an event, in bubbles that float over its landscape. */
export abstract class LoginBubblesView extends AbstractFullPopup {
  private items: LoginBubble[] = [];

  constructor(private readonly look: LoginBubblesLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { picture, bubble, days, logins } = this.look;
    this.pictureBox.addChild(new StagePicture(picture));
    this.pictureBox.addChild(Sparkles.lighten({ ...LIGHTS, number: 14 }, { ...LIGHTS, number: 22, seed: 3 }, 3));
    TitleSweep.over(this.titleImg);
    this.titleImg.addChild(new ButterFlyView()).pos(-96, 36).scale(0.7).setData(ButterFlyView.WINGS);
    this.items = days.map((day) => this.itemLayer.addChild(new LoginBubble(day, bubble, logins)));
    this.onTime();
    logins.onUpdate(this, this.onUpdate);
    this.onUpdate();
  }

  /** The bubbles take the height that the stage has. */
  override layout(): void {
    super.layout();
    const { itemLayer, items } = this;
    for (const item of items) {
      const { x, y } = PLACES[item.template.loginDay - 1];
      item.floatAt(x, (y * itemLayer.height) / LOWEST);
    }
  }

  private onUpdate(): void {
    for (const item of this.items) item.draw();
  }

  private onTime(): void {
    const time = this.timeBox.addChild(new CountDownView());
    const look = { colorMap: TextUtil.colorDarkMap, color: onDark.text };
    time.setData(this.look.stopTime, '<#82FF30>{0}<#n>後結束', null, null, skinUrl('veil'), look);
  }
}
