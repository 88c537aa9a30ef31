import { ActivityHead, ListEntrance, SheetHeight, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { CircleActivityData } from '@/model/meta/circle/CircleActivityData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './CircleMakeGiftView.layout';
import { MakeGiftRow } from './MakeGiftRow';

const RULE = 8005;
const LIGHTS = { width: 360, height: 240, number: 14, seed: ActivityId.CIRCLE_MAKE_GIFT };

export interface CircleMakeGiftView extends Named<typeof layout> {}

/** Packs whose slots the player fills himself. */
export class CircleMakeGiftView extends AbstractFullPopup {
  private data: CircleActivityData | null = null;

  override createChildren(): void {
    super.createChildren();
    const head = this.headBox.addChild(
      new ActivityHead({ picture: 'ui/bg/circle/make_gift.jpg', title: '自選禮', mark: '時', rule: RULE }),
    );
    const activity = GameData.activityData.getActivity(ActivityId.CIRCLE_MAKE_GIFT);
    head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    this.listView.itemRender = MakeGiftRow;
    new ListEntrance(this.listView, 'rise');
    this.addChild(new SheetHeight(this.listView));
  }

  setData(data: CircleActivityData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  private draw(): void {
    this.listView.array = [...(this.data?.makeGiftList ?? [])];
  }
}
