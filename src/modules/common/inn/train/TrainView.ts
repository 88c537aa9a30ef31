import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { TrainRoomView } from './TrainRoomView';
import type layout from './TrainView.layout';

/** The middles of the rooms in the yard, which is as high as the tallest stage. */
const PLACES = [
  [200, 626],
  [526, 690],
  [200, 874],
  [526, 940],
  [200, 1122],
  [526, 1190],
  [200, 1370],
  [526, 1440],
];

export interface TrainView extends Named<typeof layout> {}

/** The yard behind the inn, with a place for each partner who trains. */
export class TrainView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    for (const [i, room] of GameData.trainData.roomList.slice(0, PLACES.length).entries()) {
      const [x, y] = PLACES[i];
      const place = this.roomBox.addChild(new TrainRoomView());
      place.name = `room${room.templateId}`;
      place.pos(x, y).setData(room);
    }
    this.draw();
  }

  draw(): void {
    writeIn(this.useBox, GameData.trainData.getUseDesc(), { on: 'dark', size: 24, align: 'center' });
  }
}
