import { Command } from '@/core/mvc';

/** Screens of fights and their formations. */
abstract class FightCommand<C = any> extends Command<C> {
  static override readonly module = 'fight';
}

export class FightCmd extends FightCommand {}
export class FightFormationCmd extends FightCommand {}
export class FightResultCmd extends FightCommand {}
