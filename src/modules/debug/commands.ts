import { Command } from '@/core/mvc';

/** Screens of the developers' console. */
abstract class DebugCommand<C = undefined> extends Command<C> {
  static override readonly module = 'debug';
}

export class DebugBoneShowCmd extends DebugCommand {}
export class DebugFloatCmd extends DebugCommand {}
export class DebugFormationCmd extends DebugCommand {}
/** Pays with a test card what a purchase tells the payment. */
export class DebugPayCmd extends DebugCommand<unknown> {}
export class DebugShopCmd extends DebugCommand {}
