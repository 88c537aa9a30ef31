import type { GuAttrView } from './GuAttrView';
import { GuPageMediator } from './GuPageMediator';

export class GuAttrViewMediator extends GuPageMediator<GuAttrView> {}
