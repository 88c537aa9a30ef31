import { popup, registerScreens } from '@/view';
import { FeatureNoticeCmd } from '../commands';
import { FeatureNoticeView } from './FeatureNoticeView';
import { FeatureNoticeViewMediator } from './FeatureNoticeViewMediator';

registerScreens([popup(FeatureNoticeCmd, FeatureNoticeViewMediator, (notice) => new FeatureNoticeView(notice))]);
