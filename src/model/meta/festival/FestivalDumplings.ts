import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { DumplingGuest } from './DumplingGuest';
import type { DumplingMaterial, FestivalDumpling } from './FestivalDumpling';

/** Dumplings, and the guests who wait for them. */
export class FestivalDumplings extends Updater {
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
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_DUMPLINGS);
    const day = activity?.isRunning() ? activity.getPassDay() : 0;
    return this.getFestivalDumplingNpcsByDay(day).some(({ received }) => !received);
  }
}
