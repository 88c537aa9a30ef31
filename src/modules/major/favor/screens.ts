import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { page, popup, registerScreens } from '@/view';
import { FavorCmd, FavorCreditCmd, FavorInfoCmd, FavorPathCmd } from '../commands';
import { FavorCreditView } from './award/FavorCreditView';
import { FavorCreditViewMediator } from './award/FavorCreditViewMediator';
import { FavorInfoView } from './gift/FavorInfoView';
import { FavorInfoViewMediator } from './gift/FavorInfoViewMediator';
import { FavorSendGiftView } from './gift/FavorSendGiftView';
import { FavorSendGiftViewMediator } from './gift/FavorSendGiftViewMediator';
import { FavorBaseView } from './list/FavorBaseView';
import { FavorBaseViewMediator } from './list/FavorBaseViewMediator';
import { FavorPathView } from './list/FavorPathView';
import { FavorPathViewMediator } from './list/FavorPathViewMediator';
import { FavorView } from './list/FavorView';
import { FavorViewMediator } from './list/FavorViewMediator';

registerScreens([
  popup(FavorCmd, FavorBaseViewMediator, (feature) => new FavorBaseView(feature)),
  popup(FavorCreditCmd, FavorCreditViewMediator, () => new FavorCreditView()),
  popup(FavorInfoCmd, FavorInfoViewMediator, (context) => new FavorInfoView(context)),
  popup(FavorPathCmd, FavorPathViewMediator, (itemId) => new FavorPathView(itemId)),
  page(1200101, (childFeature: number) => new FavorViewMediator(new FavorView(childFeature))),
  page(120010101, (npc: FavorNpc) => new FavorSendGiftViewMediator(new FavorSendGiftView(npc))),
]);
