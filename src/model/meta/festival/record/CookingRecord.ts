import { GameData } from '@/model/meta/GameData';
import type { DumplingGuest } from '../DumplingGuest';
import type { DumplingMaterial, FestivalDumpling } from '../FestivalDumpling';
import { ContestRecord } from './ContestRecord';

const DUMPLINGS = 6013;

/** Dishes for partners, and dumplings for guests. */
export abstract class CookingRecord extends ContestRecord {
  /** The recipes whose photos the player has, and has activated. */
  festivalSuppleIds: number[] = [];
  festivalSuppleActiveds: number[] = [];
  /** By hero: the perfect dishes that he has had. */
  festivalSuppleFavorIds: Record<number, number[]> = {};

  dumplingList: FestivalDumpling[] = [];
  dumplingMap: Record<number, FestivalDumpling> = {};
  dumplingMaterialMap: Record<number, DumplingMaterial> = {};
  dumplingCookMap: Record<number, DumplingMaterial> = {};
  /** The guests, by their points. */
  dumplingDialogueMap: Record<number, DumplingGuest> = {};
  /** Those who have had theirs. */
  festivalDumplingNpcIds: number[] = [];
  /** The dumpling that is being given; 0: none. */
  dumplingSendId = 0;

  /** The recipe that these materials make, in any order. */
  getDumplingByInfoIds(ids: readonly number[]): FestivalDumpling | null {
    const isMade = ({ materials }: FestivalDumpling) =>
      materials.length === ids.length && materials.every((id) => ids.includes(id));
    return this.dumplingList.find(isMade) ?? null;
  }

  getFestivalDumplingNpcsByDay(day: number): DumplingGuest[] {
    return Object.values(this.dumplingDialogueMap).filter((guest) => guest.day <= day);
  }

  /** Somebody waits by today. */
  hasFestivalDumplingNpc(): boolean {
    const activity = GameData.activityData.getActivity(DUMPLINGS);
    const day = activity?.isRunning() ? activity.getPassDay() : 0;
    return this.getFestivalDumplingNpcsByDay(day).some(({ received }) => !received);
  }
}
