// The result as icons, for a pool: a new player's first draws.
import { GuideView } from '@/core/ui';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { NEW_POOL } from '@/model/meta/summon/WarriorLottery';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { FIRST_DRAW_GUIDE, poolOf, WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import type { GuideClient } from '@/view/GuideClient';
import type { WarriorLotteryAwardResultCmd } from '../../commands';
import { AwardIconsView } from './AwardIconsView';
import { AwardIconsViewMediator } from './AwardIconsViewMediator';

type Context = WarriorLotteryAwardResultCmd['context'];

const GUIDE_TO_CLOSE = 13705;

export class WarriorLotteryAwardResultView extends AwardIconsView<Context> implements GuideClient {
  constructor(context: Context) {
    super(context, 'panel');
  }

  getGuideList(): number[] {
    return [GUIDE_TO_CLOSE];
  }

  getGuideTarget(): Sprite | null {
    return poolOf(NEW_POOL).lotteryCount === 1 && this.buttonBgView.visible ? this.confirmBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  protected getCost() {
    return poolOf(this.context.type).getCost(this.count);
  }

  protected override end(done: () => void): void {
    super.end(done);
    GuideView.check();
  }
}

export class WarriorLotteryAwardResultViewMediator extends AwardIconsViewMediator<WarriorLotteryAwardResultView> {
  protected get drawer() {
    return GameData.lotteryData;
  }

  /** However it closes, the guide to the first draw is over. */
  override onRemove(): void {
    const endsGuide =
      this.view.context.type === NEW_POOL && !GameData.profile.simpleData.isGuideFinish(FIRST_DRAW_GUIDE);
    super.onRemove();
    if (endsGuide && GameData.inited) this.getService(ProfileService).finishGuide(FIRST_DRAW_GUIDE, false);
  }

  protected lottery(count: number): void {
    this.getService(WarriorLotteryService).lottery(this.view.context.type, count);
  }
}
