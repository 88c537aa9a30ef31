import { popup, registerScreens } from '@/view';
import { FishBigAwardCmd, FishGameCmd } from '../../../commands';
import { FishBigAwardAlert } from './FishBigAwardAlert';
import { FishBigAwardMediator } from './FishBigAwardMediator';
import { FishGameBaseView } from './FishGameBaseView';
import { FishGameViewMediator } from './FishGameViewMediator';

registerScreens([
  popup(FishBigAwardCmd, FishBigAwardMediator, (caught) => new FishBigAwardAlert(caught)),
  popup(FishGameCmd, FishGameViewMediator, (ground) => new FishGameBaseView(ground)),
]);
