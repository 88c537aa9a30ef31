import { type Ctor, Facade, type Service } from '@/core/mvc';
import { type AlertContext, uiCalls } from '@/core/ui';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ClanBossService } from '@/model/service/common/clan/ClanBossService';
import { ClanEntryService } from '@/model/service/common/clan/ClanEntryService';
import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { ClanWelfareService } from '@/model/service/common/clan/ClanWelfareService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { playGame } from '../world/playGame';

const trades = [
  ClanService,
  ClanEntryService,
  ClanMemberService,
  ClanWelfareService,
  ClanBossService,
  ClanGuardService,
  ClanForestService,
];

/** The clan of `player`, who leads it, seen from one of its services. */
export async function playClan<S extends Service>(type: Ctor<S>) {
  const game = await playGame('player', ItemService, ShopService, FightService, PveService, ...trades);
  const act = async (run: (service: S) => void) => {
    run(Facade.getService(type));
    // Some answers lead to a further request.
    await game.settle();
    await game.settle();
  };
  return {
    ...game,
    act,
    /** A switch of the console's group for the clan. */
    async flip(name: string, value = '') {
      await game.press('clan', name, value);
      await game.settle();
    },
    /** Says yes to the question that it raises. */
    confirm: (run: (service: S) => void) =>
      act((service) => {
        run(service);
        runCallback(lastQuestion().yesHandler);
      }),
  };
}

export const clan = () => GameData.clanData.clan!;
export const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;
export const clanPrompts = () => GameData.promptData.getListByType(1).map(({ id }) => id);

const lastShown = (name: string) => uiCalls.filter(({ entry }) => entry === name).at(-1)?.args[0];
export const lastTip = () => lastShown('TipsView.showAlert');
export const lastQuestion = () => lastShown('AlertView.confirm') as AlertContext;
