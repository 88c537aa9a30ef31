import { Command, type Ctor } from '@/core/mvc';
import { type Callback, runCallback } from '@/engine';
import type { FeatureTable } from '@/model/meta/FeatureTable';

/** Screens of the scenes, the maze, the trials and the small games. */
abstract class PveCommand<C = any> extends Command<C> {
  static override readonly module = 'pve';
}

export class NotWhiteCmd extends PveCommand {}

/** A small game before the login. Whoever skips or closes it goes on to the server. */
export abstract class PreLoginGameCmd extends PveCommand<number> {
  goOn: Callback = null;

  static override start(level: number, goOn: Callback = null) {
    const command = new (this as unknown as Ctor<PreLoginGameCmd>)();
    command.context = level;
    command.goOn = goOn;
    command.init();
  }

  override notOpened() {
    runCallback(this.goOn);
  }
}
export class PreAirWarCmd extends PreLoginGameCmd {}
export class PreNotWhiteCmd extends PreLoginGameCmd {}
export class PreOneTouchCmd extends PreLoginGameCmd {}
export class PrePuzzleCmd extends PreLoginGameCmd {}
export class RemoveFloorCmd extends PreLoginGameCmd {}

export class TeamPointJoinCmd extends PveCommand {}

export const features: FeatureTable = {};
