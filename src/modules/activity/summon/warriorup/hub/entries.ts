import type { Ctor, Mediator } from '@/core/mvc';
import { Facade } from '@/core/mvc';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { BOSS, LOGIN, QUESTS, SHOP, STARS, SUMMON } from '@/model/service/activity/summon/WarriorUpService';
import { GameApp } from '@/view';
import { WarriorUpBossView } from '../boss/WarriorUpBossView';
import { WarriorUpBossViewMediator } from '../boss/WarriorUpBossViewMediator';
import { WarriorUpTotalLoginView } from '../login/WarriorUpTotalLoginView';
import { WarriorUpTotalLoginViewMediator } from '../login/WarriorUpTotalLoginViewMediator';
import { WarriorUpLotteryView } from '../pool/WarriorUpLotteryView';
import { WarriorUpLotteryViewMediator } from '../pool/WarriorUpLotteryViewMediator';
import { WarriorUpQuestsView } from '../quests/WarriorUpQuestsView';
import { WarriorUpQuestsViewMediator } from '../quests/WarriorUpQuestsViewMediator';
import { WarriorUpShopView } from '../shop/WarriorUpShopView';
import { WarriorUpShopViewMediator } from '../shop/WarriorUpShopViewMediator';
import { WarriorUpStarGiftView } from '../stars/WarriorUpStarGiftView';
import { WarriorUpStarGiftViewMediator } from '../stars/WarriorUpStarGiftViewMediator';

const GIFTS_TAB = 1;

/** The screens of an event by their kinds. */
const entries: Record<number, [Ctor<Mediator>, create: (upType: WarriorUpType, tab: number) => Mediator] | undefined> =
  {
    [SUMMON]: [
      WarriorUpLotteryViewMediator,
      (upType) =>
        new WarriorUpLotteryViewMediator(new WarriorUpLotteryView(upType), () => openEntry(upType, SHOP, GIFTS_TAB)),
    ],
    [LOGIN]: [
      WarriorUpTotalLoginViewMediator,
      (upType) => new WarriorUpTotalLoginViewMediator(new WarriorUpTotalLoginView(upType)),
    ],
    [QUESTS]: [
      WarriorUpQuestsViewMediator,
      (upType) => new WarriorUpQuestsViewMediator(new WarriorUpQuestsView(upType)),
    ],
    [BOSS]: [WarriorUpBossViewMediator, (upType) => new WarriorUpBossViewMediator(new WarriorUpBossView(upType))],
    [SHOP]: [
      WarriorUpShopViewMediator,
      (upType, tab) => new WarriorUpShopViewMediator(new WarriorUpShopView(upType, tab)),
    ],
    [STARS]: [
      WarriorUpStarGiftViewMediator,
      (upType) => new WarriorUpStarGiftViewMediator(new WarriorUpStarGiftView(upType)),
    ],
  };

/** Opens a screen of the event. One of the kind that is open already gives way to it. */
export function openEntry(upType: WarriorUpType, kind: number, tab = 0): void {
  const entry = entries[kind];
  if (!entry) return;
  const [cls, create] = entry;
  Facade.removeMediatorByType(cls);
  const mediator = create(upType, tab);
  GameApp.getInstance().popupLayer.addChild(mediator.viewComponent);
  Facade.registerMediator(mediator);
}
