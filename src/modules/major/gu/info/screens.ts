import type { Gu } from '@/model/meta/gu/Gu';
import { page, popup, registerScreens } from '@/view';
import { GuInfoCmd } from '../../commands';
import { GuAttrView } from './GuAttrView';
import { GuAttrViewMediator } from './GuAttrViewMediator';
import { GuInfoView } from './GuInfoView';
import { GuInfoViewMediator } from './GuInfoViewMediator';

registerScreens([
  popup(GuInfoCmd, GuInfoViewMediator, (context) => new GuInfoView(context)),
  page(1002170101, (gu: Gu) => new GuAttrViewMediator(new GuAttrView(gu))),
]);
