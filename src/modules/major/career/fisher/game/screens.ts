import { popup, registerScreens } from '@/view';
import { FishBigAwardCmd, FishGameCmd } from '../../../commands';
import { FishBigAwardAlert } from './FishBigAwardAlert';
import { FishBigAwardViewMediator } from './FishBigAwardViewMediator';
import { FishGameBaseView } from './FishGameBaseView';
import { FishGameViewMediator } from './FishGameViewMediator';

registerScreens([
  popup(FishBigAwardCmd, FishBigAwardViewMediator, (caught) => new FishBigAwardAlert(caught)),
  popup(FishGameCmd, FishGameViewMediator, (ground) => new FishGameBaseView(ground)),
]);
