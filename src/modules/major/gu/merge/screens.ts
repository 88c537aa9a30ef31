import { GuMergeResultCmd, GuMergeSelectAllCmd, GuMergeSelectCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { GuMergeResultView } from './GuMergeResultView';
import { GuMergeResultViewMediator } from './GuMergeResultViewMediator';
import { GuMergeSelectAllView } from './GuMergeSelectAllView';
import { GuMergeSelectAllViewMediator } from './GuMergeSelectAllViewMediator';
import { GuMergeSelectView } from './GuMergeSelectView';
import { GuMergeSelectViewMediator } from './GuMergeSelectViewMediator';
import { GuMergeView } from './GuMergeView';
import { GuMergeViewMediator } from './GuMergeViewMediator';

registerScreens([
  page(10021703, () => new GuMergeViewMediator(new GuMergeView())),
  popup(GuMergeSelectCmd, GuMergeSelectViewMediator, (choice) => new GuMergeSelectView(choice)),
  popup(GuMergeSelectAllCmd, GuMergeSelectAllViewMediator, () => new GuMergeSelectAllView()),
  popup(GuMergeResultCmd, GuMergeResultViewMediator, (results) => new GuMergeResultView(results)),
]);
