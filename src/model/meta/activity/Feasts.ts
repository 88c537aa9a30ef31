import { Updater } from '@/model/meta/Updater';
import type { FeastItem } from './FeastItem';

/** The feasts of today, and those that were taken. */
export class Feasts extends Updater {
  feastItemList: FeastItem[] = [];
  feastReceiveds: number[] = [];
}
