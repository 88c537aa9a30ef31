import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { InnRole } from '@/model/meta/inn/InnRole';

export const INN_RO = 'innRO';

/** Where everybody comes in and goes out. */
export function getDoor(): PvePointTemplate | null {
  return GameConfig.getPvePointTemplate(GameData.innData.room?.getTemplate().entry ?? 0);
}

/** Business asks the server by itself, but not while the player is being logged in again. */
export function canAsk(): boolean {
  return Service.isConnected() && !GameData.reconnect;
}

/** So long takes what the player could watch. In an inn that he isn't in it is over at once. */
export function watched(ms: number): number {
  return GameData.uiStatus.isInInn ? ms : 0;
}

/** Sends somebody there, round the ground with the `closed` statuses. False when he is there already. */
export function walk(role: InnRole, { x, y }: { x: number; y: number }, ...closed: number[]): boolean {
  const { room } = GameData.innData;
  if (!GameData.uiStatus.isInInn) {
    role.standAt({ x, y, dir: role.dir });
    return false;
  }
  role.move();
  room?.setUpStatusDisableTemp(...closed);
  // Who finds no way would stand about for ever, so he goes straight.
  return !!role.setPath(room?.map?.findPath(role.x, role.y, x, y, true) ?? [{ x, y }]);
}

/** A quest that the story doesn't have holds nothing back. */
export function isQuestDone(id: number): boolean {
  return !GameConfig.getQuestsTemplate(id) || !!GameData.questsData.finished[id];
}
