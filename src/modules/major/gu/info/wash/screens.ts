/*
 * Registers the wash page under its number, with a new view and mediator for the gu it is opened
 * with.
 */
import type { Gu } from '@/model/meta/gu/Gu';
import { page, registerScreens } from '@/view';
import { GuWashView } from './GuWashView';
import { GuWashViewMediator } from './GuWashViewMediator';

registerScreens([page(1002170103, (gu: Gu) => new GuWashViewMediator(new GuWashView(gu)))]);
