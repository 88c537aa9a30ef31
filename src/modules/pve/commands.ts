import { Command } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/FeatureTable';

/** Screens of the scenes, the maze, the trials and the small games. */
abstract class PveCommand<C = any> extends Command<C> {
  static override readonly module = 'pve';
}

export class NotWhiteCmd extends PveCommand {}
export class TeamPointJoinCmd extends PveCommand {}

export const features: FeatureTable = {};
