import { Updater } from '@/model/meta/Updater';
import type { SupplementPhoto } from './SupplementPhoto';

/** What a partner says to dishes, and the perfect ones that he has had. */
export interface SupplementFavor {
  /** The hero. */
  id: number;
  bubbles: string[];
  activateIds: number[];
}

/** Dishes for partners: the recipes, and what the partners say. */
export class FestivalKitchen extends Updater {
  festivalSuppleList: SupplementPhoto[] = [];
  festivalSuppleMap: Record<number, SupplementPhoto> = {};
  suppleFavorList: SupplementFavor[] = [];
  suppleFavorMap: Record<number, SupplementFavor> = {};

  /** The recipes whose photos the player has, and has activated. */
  festivalSuppleIds: number[] = [];
  festivalSuppleActiveds: number[] = [];
  /** By hero: the perfect dishes that he has had. */
  festivalSuppleFavorIds: Record<number, number[]> = {};
}
