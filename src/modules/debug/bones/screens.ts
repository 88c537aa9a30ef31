/*
 * Registers the bones view with its mediator under its command; the developers wrapper lets it
 * open only while ClientConfig.debug is on.
 */
import { registerScreens } from '@/view';
import { DebugBoneShowCmd } from '../commands';
import { developers } from '../developers';
import { WarriorsBoneTestView } from './WarriorsBoneTestView';
import { WarriorsBoneTestViewMediator } from './WarriorsBoneTestViewMediator';

registerScreens([developers(DebugBoneShowCmd, WarriorsBoneTestViewMediator, () => new WarriorsBoneTestView())]);
