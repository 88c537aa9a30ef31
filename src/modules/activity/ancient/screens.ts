import { popup, registerScreens } from '@/view';
import { AncientChooseAwardCmd, AncientCmd, AncientFinalAwardCmd, AncientGiftCmd } from '../commands';
import { AncientFinalAwardAlert } from './AncientFinalAwardAlert';
import { AncientFinalAwardAlertMediator } from './AncientFinalAwardAlertMediator';
import { AncientFinalAwardView } from './AncientFinalAwardView';
import { AncientFinalAwardViewMediator } from './AncientFinalAwardViewMediator';
import { AncientGiftView } from './AncientGiftView';
import { AncientGiftViewMediator } from './AncientGiftViewMediator';
import { AncientView } from './AncientView';
import { AncientViewMediator } from './AncientViewMediator';

registerScreens([
  popup(AncientCmd, AncientViewMediator, () => new AncientView()),
  popup(AncientChooseAwardCmd, AncientFinalAwardViewMediator, () => new AncientFinalAwardView()),
  popup(AncientFinalAwardCmd, AncientFinalAwardAlertMediator, (elfId) => new AncientFinalAwardAlert(elfId)),
  popup(AncientGiftCmd, AncientGiftViewMediator, () => new AncientGiftView()),
]);
