import { popup, registerScreens } from '@/view';
import { UniversalFormationCmd, UniversalGroupListCmd, UniversalRenameCmd } from '../commands';
import { UniversalFormationView } from './UniversalFormationView';
import { UniversalFormationViewMediator } from './UniversalFormationViewMediator';
import { UniversalGroupListView } from './UniversalGroupListView';
import { UniversalGroupListViewMediator } from './UniversalGroupListViewMediator';
import { UniversalRenameView } from './UniversalRenameView';
import { UniversalRenameViewMediator } from './UniversalRenameViewMediator';

registerScreens([
  popup(UniversalFormationCmd, UniversalFormationViewMediator, (type) => new UniversalFormationView(type)),
  popup(UniversalGroupListCmd, UniversalGroupListViewMediator, (context) => new UniversalGroupListView(context)),
  popup(UniversalRenameCmd, UniversalRenameViewMediator, (id) => new UniversalRenameView(id)),
]);
