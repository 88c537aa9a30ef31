// The result as icons, for the summons of a theme around one hero.

import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GameData } from '@/model/meta/GameData';
import { WarriorUpService } from '@/model/service/activity/summon/WarriorUpService';
import type { WarriorUpLotteryAwardResultCmd } from '../../commands';
import { AwardIconsView } from './AwardIconsView';
import { AwardIconsViewMediator } from './AwardIconsViewMediator';

type Context = WarriorUpLotteryAwardResultCmd['context'];

export class WarriorUpLotteryAwardResultView extends AwardIconsView<Context> {
  constructor(context: Context) {
    super(context, 'card');
  }

  protected getCost() {
    const one = GameData.upData.typeDic[this.context.typeId]?.getLotteryTemplate().consume;
    return one ? ConsumeItem.createBy(one.id, one.num * this.count) : null;
  }
}

export class WarriorUpLotteryAwardResultViewMediator extends AwardIconsViewMediator<WarriorUpLotteryAwardResultView> {
  override closeOtherPopup = false;

  protected get drawer() {
    return GameData.upData;
  }

  protected lottery(count: number): void {
    this.getService(WarriorUpService).lottery(this.view.context.typeId, count);
  }
}
