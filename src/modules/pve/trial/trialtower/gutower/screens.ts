import { GameConfig } from '@/conf/GameConfig';
import { page, popup, registerScreens } from '@/view';
import { GuTowerInfoCmd, GuTowerPointInfoCmd } from '../../../commands';
import { GuTowerInfoView } from './GuTowerInfoView';
import { GuTowerInfoViewMediator } from './GuTowerInfoViewMediator';
import { GuTowerPointInfoView } from './GuTowerPointInfoView';
import { GuTowerPointInfoViewMediator } from './GuTowerPointInfoViewMediator';
import { GuTowerView } from './GuTowerView';
import { GuTowerViewMediator } from './GuTowerViewMediator';

registerScreens([
  page(1005010203, () => new GuTowerViewMediator(new GuTowerView())),
  popup(GuTowerInfoCmd, GuTowerInfoViewMediator, (id) => new GuTowerInfoView(id)),
  popup(
    GuTowerPointInfoCmd,
    GuTowerPointInfoViewMediator,
    (id) => new GuTowerPointInfoView(GameConfig.getGuTowerPointTemplate(id)!),
  ),
]);
