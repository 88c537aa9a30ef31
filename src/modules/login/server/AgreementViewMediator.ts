import { PageViewMediator } from './PageViewMediator';

export class AgreementViewMediator extends PageViewMediator {}
