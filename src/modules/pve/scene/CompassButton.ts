import { swing } from '@/component';
import { ink, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { drawPicture, Image, Sprite, stamp } from '@/engine';

const SIZE = 96;
/** Under the map in the corner, beside the buttons at the right. */
const [FROM_RIGHT, TOP] = [192, 300];

/** The compass of a treasure hunt, ready at hand. */
export class CompassButton extends Sprite {
  constructor() {
    super();
    this.name = 'compassBtn';
    this.size(SIZE, SIZE + 16).pos(ClientConfig.width - FROM_RIGHT, TOP);
    drawPicture(this.graphics, 'ui/pvescene/compass.png', 0, 0, SIZE, SIZE);
    this.graphics.fillText('羅盤', SIZE / 2, SIZE + 2, {
      font: 'title',
      size: 24,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
    const needle = this.addChild(new Image('ui/pvescene/compass_needle.png'));
    swing(
      needle
        .size(SIZE, SIZE)
        .pivot(SIZE / 2, SIZE / 2)
        .pos(SIZE / 2, SIZE / 2),
      30,
    );
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => Facade.notify('CIRCLE_TREASURE_OPEN_EXPLORE'));
  }
}
