import { Command } from '@/core/mvc';

/** Screens of the clan. */
abstract class ClanCommand<C = undefined> extends Command<C> {
  static override readonly module = 'clan';
}

export class ClanCmd extends ClanCommand<number | undefined> {}
