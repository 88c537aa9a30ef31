import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { InnRole } from '@/model/meta/inn/InnRole';
import type { PveScene } from '@/model/meta/pve/PveScene';

export const INN_RO = 'innRO';

/** What all parts of the inn's service need: the room, and the ways through it. */
export abstract class InnRoom extends Service {
  /** The map is here and the feature is open: people are in the room, and time does its work. */
  protected isRunning = false;

  /** Null while the inn doesn't run. */
  protected get scene(): PveScene | null {
    return this.isRunning ? GameData.innData.scene : null;
  }

  /** Where everybody comes in and goes out. */
  protected get door(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.scene?.getTemplate().entry ?? 0);
  }

  /** Business asks the server by itself, but not while the player is being logged in again. */
  protected get isServed(): boolean {
    return Service.isConnected() && !GameData.reconnect;
  }

  /** Sends somebody there, round the ground with the `closed` statuses. False when he is there already. */
  protected walk(role: InnRole, { x, y }: { x: number; y: number }, ...closed: number[]): boolean {
    const { scene } = this;
    role.checkPosition();
    scene?.setUpStatusDisableTemp(...closed);
    // Who finds no way would stand about for ever, so he goes straight.
    return !!role.setPath(scene?.map?.findPath(role.x, role.y, x, y, true) ?? [{ x, y }]);
  }

  /** A quest that the story doesn't have holds nothing back. */
  protected isQuestDone(id: number): boolean {
    return !GameConfig.getQuestsTemplate(id) || !!GameData.questsData.finished[id];
  }
}
