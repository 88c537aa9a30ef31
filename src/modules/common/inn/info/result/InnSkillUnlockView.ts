import { Rays, ResultPopup, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';

const SEAL = 200;
const TEXT = { width: 560, name: 48, note: 70 };

/** A feature that the inn's new level has opened. */
export class InnSkillUnlockView extends ResultPopup {
  constructor(private readonly feature: Feature) {
    super({ title: '新功能開啟', count: 'atOnce' });
  }

  override createChildren(): void {
    super.createChildren();
    const { name = '', featureDesc = '' } = this.feature.getTemplate() ?? {};
    const picture = new Sprite().size(SEAL, SEAL);
    const [title, note] = [TEXT.name, TEXT.note].map((height) => new Sprite().size(TEXT.width, height));
    picture.addChild(new Rays(SEAL * 1.9)).pos(SEAL / 2, SEAL / 2);
    picture.addChild(new Image(skinUrl('featureRound'))).size(SEAL, SEAL);
    picture
      .addChild(new Image(AssetsUtil.getFeatureIconUrl(this.feature.id)))
      .size(136, 136)
      .pos(32, 32);
    writeIn(title, name, { font: 'title', size: 36, align: 'center' });
    writeIn(note, featureDesc, { size: 24, color: onPaper.soft, align: 'center', wraps: true });
    this.stack(picture, title, note);
  }
}
