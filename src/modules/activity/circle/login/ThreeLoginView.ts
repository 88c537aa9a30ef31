import { ActivityHead, AwardTile, ListEntrance, Sparkles, type Tile } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { ThreeLoginGiftTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import type { ProfileActivityData } from '@/model/meta/activity/ProfileActivityData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './ThreeLoginView.layout';

const LIGHTS = { width: 380, height: 280, number: 16, seed: ActivityId.THREE_DAY_LOGIN };

class ThreeLoginViewItem extends AwardTile<ThreeLoginGiftTemplate> {
  protected override readonly events = { claim: 'E_THREE_LOGIN_RECEIVE' };

  constructor() {
    super({ form: 'wide' });
  }

  protected describe({ id, day, awards }: ThreeLoginGiftTemplate): Tile {
    const activity = GameData.activityData.getActivity(ActivityId.THREE_DAY_LOGIN);
    const isReceived = GameData.profile.activityData.threeLoginGiftReceiveds.includes(id);
    const today = activity?.getPassDay() ?? 0;
    const isDue = !!activity?.isRunning() && day <= today;
    return {
      state: isReceived ? 'received' : isDue ? (day === today ? 'today' : 'due') : 'waiting',
      caption: GameResource.fill('第{0}天', day),
      awards,
      note: day === today + 1 ? '明日可領' : '',
    };
  }
}

export interface ThreeLoginView extends Named<typeof layout> {}

/** A gift for each of three days. Raises "E_THREE_LOGIN_RECEIVE" with its template. */
export class ThreeLoginView extends AbstractFullPopup {
  private head!: ActivityHead;
  private record: ProfileActivityData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.head = this.headBox.addChild(
      new ActivityHead({ picture: 'ui/bg/circle/login.jpg', title: '三日登入', mark: '時' }),
    );
    this.head.scene.addChild(Sparkles.shop(LIGHTS)).pos(300, -330);
    this.listView.itemRender = ThreeLoginViewItem;
    new ListEntrance(this.listView, 'rise');
    DateUtil.onDaily(this, this.draw);
  }

  setData(record: ProfileActivityData | null): void {
    this.record?.off('THREE_LOGIN_GIFT_UPDATE', this, this.draw);
    this.record = record;
    record?.on('THREE_LOGIN_GIFT_UPDATE', this, this.draw);
    if (record) this.draw();
  }

  private draw(): void {
    const activity = GameData.activityData.getActivity(ActivityId.THREE_DAY_LOGIN);
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.listView.array = [...GameConfig.getSheetList('threeLoginGift', 'day')];
  }
}
