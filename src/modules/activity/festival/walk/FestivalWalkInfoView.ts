import { Stamp, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Image, Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FestivalWalk } from '@/model/meta/festival/FestivalWalk';

const LOCK = { width: 60, height: 68 };
const RIM = 6;
const NOTE = { below: 46, width: 300, height: 40 };

/** The picture by which a place is to be found, in its frame. */
export class FestivalWalkInfoView extends View {
  static readonly WIDTH = 600;
  static readonly HEIGHT = 440;

  walk: FestivalWalk | null = null;
  private readonly photo = new Image();
  private readonly cover = new Sprite();
  private readonly stamp = new Stamp(true);

  constructor() {
    super();
    const { WIDTH: width, HEIGHT: height } = FestivalWalkInfoView;
    const { photo, cover, stamp } = this;
    const frame = new Image(AssetsUtil.getUIBgUrl('festival_walk_img_mask'));
    const lock = new Image(skinUrl('lock'));
    const note = new Sprite();
    this.size(width, height);
    photo.pos(RIM, RIM).size(width - 2 * RIM, height - 2 * RIM);
    frame.size(width, height);
    lock.size(LOCK.width, LOCK.height).pos((width - LOCK.width) / 2, height / 2 - LOCK.height);
    note.size(NOTE.width, NOTE.height).pos((width - NOTE.width) / 2, height / 2 + NOTE.below - NOTE.height / 2);
    TextureUtil.drawSkin(cover.graphics, 'veil', 0, 0, width, height);
    writeIn(note, '場景未解鎖', { on: 'dark', size: 24, align: 'center' });
    cover.addChildren(lock, note);
    stamp.pos(width / 2, height / 2);
    this.addChildren(photo, cover, frame, stamp);
  }

  setData(walk: FestivalWalk | null): void {
    if (!walk) return;
    if (walk !== this.walk) this.stamp.reset();
    this.walk = walk;
    this.draw();
  }

  draw(): void {
    const { walk } = this;
    if (!walk) return;
    const isOpen = walk.isScenePass();
    this.photo.skin = AssetsUtil.getFestivalWalk(walk.templateId);
    this.cover.visible = !isOpen;
    this.stamp.show(isOpen && walk.hasFlag(FestivalWalk.MADE) ? '已遊歷' : '');
  }
}
