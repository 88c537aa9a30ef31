import type { Gu } from '@/model/meta/gu/Gu';
import { page, registerScreens } from '@/view';
import { GuStarView } from './GuStarView';
import { GuStarViewMediator } from './GuStarViewMediator';

registerScreens([page(1002170102, (gu: Gu) => new GuStarViewMediator(new GuStarView(gu)))]);
