/*
 * Registers the announcement as a popup on import, and passes the command's features on to the
 * view's constructor.
 */
import { popup, registerScreens } from '@/view';
import { FeatureOpenCmd } from '../commands';
import { FeatureOpenView } from './FeatureOpenView';
import { FeatureOpenViewMediator } from './FeatureOpenViewMediator';

registerScreens([popup(FeatureOpenCmd, FeatureOpenViewMediator, (feature) => new FeatureOpenView(feature))]);
