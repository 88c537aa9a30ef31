import { popup, registerScreens } from '@/view';
import { RecommendCmd } from '../commands';
import { RecommendView } from './RecommendView';
import { RecommendViewMediator } from './RecommendViewMediator';

registerScreens([popup(RecommendCmd, RecommendViewMediator, () => new RecommendView(true))]);
