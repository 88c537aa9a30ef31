import { page, popup, registerScreens } from '@/view';
import { PetRaceEndCmd, PetRaceQuestsCmd, PetRaceSceneCmd, PetRaceShopBuyCmd, PetRaceShopCmd } from '../../commands';
import { PetRaceBetRankView } from './PetRaceBetRankView';
import { PetRaceBetRecordView } from './PetRaceBetRecordView';
import { PetRaceEndView } from './PetRaceEndView';
import { PetRaceEndViewMediator } from './PetRaceEndViewMediator';
import { PetRacePublicizeView } from './PetRacePublicizeView';
import { PetRacePublicizeViewMediator } from './PetRacePublicizeViewMediator';
import { PetRaceQuestsView } from './PetRaceQuestsView';
import { PetRaceQuestsViewMediator } from './PetRaceQuestsViewMediator';
import { PetRaceSceneView } from './PetRaceSceneView';
import { PetRaceSceneViewMediator } from './PetRaceSceneViewMediator';
import { PetRaceShopBuyView } from './PetRaceShopBuyView';
import { PetRaceShopBuyViewMediator } from './PetRaceShopBuyViewMediator';
import { PetRaceShopView } from './PetRaceShopView';
import { PetRaceShopViewMediator } from './PetRaceShopViewMediator';
import { RecordPageMediator } from './RecordPageMediator';

registerScreens([
  page(501820, () => new PetRacePublicizeViewMediator(new PetRacePublicizeView())),
  page(501820011, () => new RecordPageMediator(new PetRaceBetRecordView())),
  page(501820012, () => new RecordPageMediator(new PetRaceBetRankView())),
  popup(PetRaceSceneCmd, PetRaceSceneViewMediator, () => new PetRaceSceneView()),
  popup(PetRaceEndCmd, PetRaceEndViewMediator, (log) => new PetRaceEndView(log)),
  popup(PetRaceShopCmd, PetRaceShopViewMediator, () => new PetRaceShopView()),
  popup(PetRaceShopBuyCmd, PetRaceShopBuyViewMediator, (context) => new PetRaceShopBuyView(context)),
  popup(PetRaceQuestsCmd, PetRaceQuestsViewMediator, () => new PetRaceQuestsView()),
]);
