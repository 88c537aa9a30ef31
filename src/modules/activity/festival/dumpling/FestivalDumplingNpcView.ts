import { RecordCell, Stamp } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { DumplingGuest } from '@/model/meta/festival/DumplingGuest';

const [SIZE, RIM] = [92, 5];
const MARK = 0.62;

interface Guest {
  id: number;
  color: number;
  received: boolean;
}

/** A guest, with a stamp once he has had his dumpling. */
export class FestivalDumplingNpcView extends RecordCell<DumplingGuest, Guest> {
  private readonly head = new Image();
  private readonly stamp = new Stamp(true);

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.head.pos(RIM, RIM).size(SIZE - 2 * RIM, SIZE - 2 * RIM);
    this.stamp.pos(SIZE / 2, SIZE / 2).scale(MARK);
    this.addChildren(this.head, this.stamp);
  }

  protected describe({ id, color, received }: DumplingGuest): Guest {
    return { id, color, received };
  }

  protected draw({ id, color, received }: Guest): void {
    const { graphics } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, `cell${color as 3}`, 0, 0, SIZE, SIZE);
    this.head.skin = AssetsUtil.getDumplingUrl(String(id));
    this.stamp.show(received ? '已贈送' : '');
  }
}
