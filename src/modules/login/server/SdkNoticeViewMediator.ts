import { ConsentViewMediator } from './ConsentViewMediator';
import type { SdkNoticeView } from './SdkNoticeView';

export class SdkNoticeViewMediator extends ConsentViewMediator<SdkNoticeView> {}
