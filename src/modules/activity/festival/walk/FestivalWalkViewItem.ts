import { RecordCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';

interface Thumb {
  id: number;
  isSelected: boolean;
  isDue: boolean;
}

const [WIDTH, HEIGHT] = [116, 88];

/** A small picture of a place. A tap shows it large. */
export class FestivalWalkViewItem extends RecordCell<FestivalWalk, Thumb, 'select'> {
  protected override readonly events = { select: 'FESTIVAL_WALK_SELECTED' };
  private readonly photo = new Image();
  private readonly frame = new Sprite();

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    const ground = new Sprite();
    TextureUtil.drawCardGround(ground.graphics, WIDTH, HEIGHT, ink[900]);
    this.photo.size(WIDTH, HEIGHT).mask = ground;
    this.addChildren(this.photo, this.frame);
    this.on('click', this, () => this.raise('select'));
  }

  protected describe(walk: FestivalWalk): Thumb {
    return { id: walk.templateId, isSelected: walk.hasFlag(FestivalWalk.SELECTED), isDue: walk.isDue() };
  }

  protected draw({ id, isSelected, isDue }: Thumb): void {
    const { graphics } = this.frame;
    this.name = `walk${id}`;
    this.photo.skin = AssetsUtil.getFestivalWalk(id);
    graphics.clear();
    TextureUtil.drawSkin(graphics, isSelected ? 'cardFrame5' : 'cardFrame0', 0, 0, WIDTH, HEIGHT);
    if (isDue) TextureUtil.drawTipAlert(graphics, WIDTH - 12, 12);
  }
}
