import type { FightAction } from '@/model/meta/FightAction';
import type { FightView } from '../FightView';

/** Turns an action into commands on the timeline, from the frame `regTime` on. */
export type Translator = (view: FightView, action: FightAction) => void;

/** By the number of the action's kind. */
export const translators: Record<number, Translator | undefined> = {};
