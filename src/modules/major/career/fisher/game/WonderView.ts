import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { FishGround } from '@/model/meta/career/FishGround';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './WonderView.layout';

export interface WonderView extends Named<typeof layout> {}

/** How long 龍魚仙境 lasts on a water. It shows as long as that does, and calls back when it is over. */
export class WonderView extends View {
  constructor(
    private readonly ground: FishGround,
    private readonly over: () => void,
  ) {
    super();
    this.createView('WonderView');
  }

  start(): void {
    this.visible = true;
    DateUtil.onTimer(this, this.onTime);
    this.onTime();
  }

  private onTime(): void {
    const left = this.ground.advancedEndTime - DateUtil.now();
    if (left > 0) {
      const time = DateUtil.formatTime(left, '{{D}天}{hh}:{mm}:{ss}');
      const text = GameResource.fill('龍魚仙境剩餘時間：<#g>{0}<#n>', time);
      writeIn(this.timeBox, text, { size: 22, on: 'dark', align: 'center' });
      return;
    }
    DateUtil.offTimer(this, this.onTime);
    this.visible = false;
    this.over();
  }
}
