import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, lacquer, seal } from '@/component/layout/tokens';
import { drawPicture, type Graphics, measureRichText, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { Feature } from '@/model/meta/feature/Feature';

const LABEL_SIZE = 21;
const SMALLEST_LABEL = 18;
/** The dark end pieces reach a little beyond the name. */
const GROUND = { padding: 12, height: 26 };
/** The paper of the chosen tab reaches beyond it, so that a name of four characters keeps its distance from the rim. */
const PAPER_RIM = 5;
/** How much of a closed feature is seen. */
const CLOSED = 0.5;

interface NameLook {
  room: number;
  color: string;
  stroke: string | null;
  isFloating?: boolean;
}

/** The picture of a feature with its middle at the given point; closed ones bear a lock. */
export function drawFeatureIcon(owner: Sprite, feature: Feature, x: number, y: number, size: number): void {
  const { graphics } = owner;
  const url = AssetsUtil.getFeatureIconUrl(feature.icon || feature.getTemplate()?.icon || feature.id);
  AssetsUtil.featurePool.putItem(url, owner);
  drawPicture(graphics, url, x - size / 2, y - size / 2, size, size, { alpha: feature.open ? 1 : CLOSED });
  if (!feature.open) drawPicture(graphics, skinUrl('lock'), x + 8, y, skins.lock.width * 0.8, skins.lock.height * 0.8);
}

/** A name with its middle at the given point, a little smaller where the room is short. */
function drawName(g: Graphics, name: string, x: number, y: number, look: NameLook): void {
  const { room, color, stroke, isFloating } = look;
  const { width } = measureRichText(TextUtil.parse(name), { font: 'title', size: LABEL_SIZE, color });
  const size = width > room ? SMALLEST_LABEL : LABEL_SIZE;
  const ground = (width * size) / LABEL_SIZE + GROUND.padding;
  if (isFloating) TextureUtil.drawSkin(g, 'nameGround', x - ground / 2, y - GROUND.height / 2, ground, GROUND.height);
  TextureUtil.drawRichText(g, name, x, y, {
    font: 'title',
    size,
    color,
    ...(stroke && { stroke, strokeWidth: 3 }),
    align: 'center',
    valign: 'middle',
  });
}

/** The name of a button that floats over a scene: whatever is written there doesn't show through it. */
export function drawFloatingName(g: Graphics, name: string, x: number, y: number, room: number, color: string): void {
  drawName(g, name, x, y, { room, color, stroke: ink[900], isFloating: true });
}

/** A feature on a lacquer bar. The chosen one stands on paper and is a little higher. */
export function drawFeatureTab(owner: Sprite, feature: Feature, selected: boolean, hasTip: boolean): void {
  const { graphics, width } = owner;
  const middle = width / 2;
  if (selected) TextureUtil.drawSkin(graphics, 'featureTabOn', -PAPER_RIM, -14, width + 2 * PAPER_RIM, 102);
  drawFeatureIcon(owner, feature, middle, selected ? 26 : 32, selected ? 70 : 60);
  const name = feature.getTemplate()?.name ?? '';
  const colors = selected ? { color: seal[700], stroke: null } : { color: '#EBD9AE', stroke: lacquer[900] };
  drawName(graphics, name, middle, 73, { room: width, ...colors });
  if (hasTip) TextureUtil.drawTipAlert(graphics, width - 12, selected ? -2 : 8);
}
