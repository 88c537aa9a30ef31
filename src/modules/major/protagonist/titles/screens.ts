import { popup, registerScreens } from '@/view';
import { WarriorTitleBoxCmd, WarriorTitleCmd } from '../../commands';
import { WarriorTitleBoxView } from './WarriorTitleBoxView';
import { WarriorTitleBoxViewMediator } from './WarriorTitleBoxViewMediator';
import { WarriorTitleView } from './WarriorTitleView';
import { WarriorTitleViewMediator } from './WarriorTitleViewMediator';

registerScreens([
  popup(WarriorTitleCmd, WarriorTitleViewMediator, (context) => new WarriorTitleView(context)),
  popup(WarriorTitleBoxCmd, WarriorTitleBoxViewMediator, () => new WarriorTitleBoxView()),
]);
