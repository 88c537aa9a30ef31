import { AbstractCmd } from './AbstractCmd';

/** The field shakes. */
export class ScreenShakeCmd extends AbstractCmd {
  radius = 0;
}
