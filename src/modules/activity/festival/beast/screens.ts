/*
 * Importing this registers page 501819; its factory builds view and mediator as a pair.
 */
import { page, registerScreens } from '@/view';
import { FestivalMonsterView } from './FestivalMonsterView';
import { FestivalMonsterViewMediator } from './FestivalMonsterViewMediator';

registerScreens([page(501819, () => new FestivalMonsterViewMediator(new FestivalMonsterView()))]);
