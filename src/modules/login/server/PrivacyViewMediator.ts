import { PageViewMediator } from './PageViewMediator';

export class PrivacyViewMediator extends PageViewMediator {}
