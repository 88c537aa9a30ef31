import { Facade } from '@/core/mvc';
import { GameApp } from '@/view';

/** News look so often whether they may show, and whether they must give way. */
export const LOOK_MS = 300;

/** A drama, a prelude or a poem holds the stage. */
export const isTelling = () => Facade.getMediators().some((screen) => screen.hides('hideAchieveTipWhenOpen'));

/** A result, a celebration or a story holds the stage: any news would run through it. */
export const wantsQuiet = () => GameApp.getInstance().isCelebrating || isTelling();
