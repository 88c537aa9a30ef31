import { ListCell, showRedDot } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ArtifactSuit } from '@/model/meta/artifact/ArtifactSuit';

const [WIDTH, HEIGHT] = [160, 104];

/** The tile of a suit, with how many of its parts are activated. A tap raises "SELECT" with the suit. */
export class ArtifactHandbookViewItem extends ListCell<ArtifactSuit> {
  private readonly face = this.addChild(new Sprite());
  private suit: ArtifactSuit | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.mouseEnabled = true;
    this.on('click', this, () => Dispatcher.dispatch(this, 'SELECT', this.suit));
  }

  protected draw(suit: ArtifactSuit): void {
    if (suit !== this.suit) {
      // Its parts change after the suit has told of it.
      for (const data of this.suit ? [this.suit, ...this.suit.artifactList] : []) data.offFlagChange(this, this.redraw);
      for (const data of [suit, ...suit.artifactList]) data.onFlagChange(this, this.redraw);
      this.suit = suit;
    }
    const { graphics } = this.face;
    const isShown = suit.hasFlag(ArtifactSuit.FLAG_SHOWN);
    const count = `${suit.getActiveNum()}/${suit.artifactList.length}`;
    this.name = `suit${suit.templateId}`;
    graphics.clear();
    drawPicture(graphics, AssetsUtil.getArtifactSuit(suit.templateId), 0, 0, WIDTH, HEIGHT);
    if (isShown) TextureUtil.drawSkin(graphics, 'cardFrame6', 0, 0, WIDTH, HEIGHT);
    const text = { font: 'body', size: 22, bold: true, valign: 'middle' } as const;
    graphics.fillText(suit.name, 20, HEIGHT - 17, { ...text, color: onDark.text });
    graphics.fillText(count, WIDTH - 20, HEIGHT - 17, { ...text, color: onDark.text, align: 'right' });
    showRedDot(this, suit.hasFlag(ArtifactSuit.FLAG_ACTIVATABLE), WIDTH - 14, 12);
  }
}
