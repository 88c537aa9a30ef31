/*
 * Registers the foreshow popup on load, with its command, its mediator and a factory for the view.
 */
import { popup, registerScreens } from '@/view';
import { FeatureForeshowCmd } from '../commands';
import { FeatureForeshowView } from './FeatureForeshowView';
import { FeatureForeshowViewMediator } from './FeatureForeshowViewMediator';

registerScreens([popup(FeatureForeshowCmd, FeatureForeshowViewMediator, () => new FeatureForeshowView(true))]);
