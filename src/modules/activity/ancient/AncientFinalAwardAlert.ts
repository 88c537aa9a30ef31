import { FANFARE, hover, ResultPopup, writeIn } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AncientElfSkillView } from './AncientElfSkillView';

const FIGURE = 500;

/** The prize of a floor is a spirit: how it looks, and what it can do. */
export class AncientFinalAwardAlert extends ResultPopup {
  constructor(private readonly elfId: number) {
    const quality = GameConfig.getElfTemplate(elfId)?.color;
    super({ frame: 'stage', title: '終極大獎', quality, sound: FANFARE, tap: 'beside', count: 'off' });
  }

  override createChildren(): void {
    super.createChildren();
    const kind = GameConfig.getElfTemplate(this.elfId);
    if (!kind) return;
    const figure = this.figure.addChild(new Image(AssetsUtil.getElfFigure(kind.assets)));
    figure.size(FIGURE, FIGURE).pos(-FIGURE / 2, -FIGURE * 0.56);
    hover(figure, { x: 0, y: 10, ms: 3600 });
    const name = new Sprite().size(640, 64);
    writeIn(name, kind.name, { on: 'dark', font: 'title', size: 44, align: 'center' });
    this.stack(name, new AncientElfSkillView(GameConfig.getElfStarTemplate(kind.id, 1)?.skill ?? 0));
  }
}
