import { type Ground, MapGround } from '@/component/scene';
import { Sprite } from '@/engine';
import type { MazeRoom } from '@/model/meta/maze/MazeRoom';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';

/** The painted rooms of a level. Between them one looks down into the abyss. */
export class MazeGround extends Sprite implements Ground {
  private rooms: { room: MazeRoom; picture: MapGround }[] = [];

  setMap(map: MapTemplate | null): void {
    this.size(map?.width ?? 0, map?.height ?? 0);
  }

  setRooms(rooms: readonly MazeRoom[]): void {
    for (const { picture } of this.rooms) picture.destroy();
    this.rooms = rooms.map((room) => {
      const picture = this.addChild(new MapGround()).pos(room.ox, room.oy);
      picture.setMap(room.picture);
      return { room, picture };
    });
  }

  show(left: number, top: number, right: number, bottom: number): void {
    for (const { room, picture } of this.rooms) {
      picture.show(left - room.ox, top - room.oy, right - room.ox, bottom - room.oy);
    }
  }
}
