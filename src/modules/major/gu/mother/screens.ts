import { GameData } from '@/model/meta/GameData';
import type { GuContext } from '@/model/meta/gu/GuContext';
import { GuMuMoodCmd, GuMuRenameCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { GuMuMoodView } from './GuMuMoodView';
import { GuMuMoodViewMediator } from './GuMuMoodViewMediator';
import { GuMuRenameView } from './GuMuRenameView';
import { GuMuRenameViewMediator } from './GuMuRenameViewMediator';
import { GuMuView } from './GuMuView';
import { GuMuViewMediator } from './GuMuViewMediator';

registerScreens([
  page(10021702, (context?: GuContext) => new GuMuViewMediator(new GuMuView(context?.childType))),
  popup(GuMuMoodCmd, GuMuMoodViewMediator, (mood) => new GuMuMoodView(mood)),
  popup(GuMuRenameCmd, GuMuRenameViewMediator, () => new GuMuRenameView(GameData.guData.guMu)),
]);
