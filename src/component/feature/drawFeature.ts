import { skins, skinUrl } from '@/component/layout/skins';
import { lacquer, seal } from '@/component/layout/tokens';
import { drawPicture, type Graphics, measureRichText, type Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { TextUtil } from '@/utils/TextUtil';
import { TextureUtil } from '@/utils/TextureUtil';

const LABEL_SIZE = 21;
const SMALLEST_LABEL = 18;
/** How much of a closed feature is seen. */
const CLOSED = 0.5;

/** The picture of a feature with its middle at the given point; closed ones bear a lock. */
export function drawFeatureIcon(owner: Sprite, feature: Feature, x: number, y: number, size: number): void {
  const { graphics } = owner;
  const url = AssetsUtil.getFeatureIconUrl(feature.icon || feature.getTemplate()?.icon || feature.id);
  AssetsUtil.featurePool.putItem(url, owner);
  drawPicture(graphics, url, x - size / 2, y - size / 2, size, size, { alpha: feature.open ? 1 : CLOSED });
  if (!feature.open) drawPicture(graphics, skinUrl('lock'), x + 8, y, skins.lock.width * 0.8, skins.lock.height * 0.8);
}

/** Its name with its middle at the given point, a little smaller where the room is short. */
export function drawFeatureName(
  g: Graphics,
  feature: Feature,
  x: number,
  y: number,
  room: number,
  color: string,
  stroke: string | null,
): void {
  const name = feature.getTemplate()?.name ?? '';
  const { width } = measureRichText(TextUtil.parse(name), { font: 'title', size: LABEL_SIZE, color });
  const size = width > room ? SMALLEST_LABEL : LABEL_SIZE;
  TextureUtil.drawRichText(g, name, x, y, 'title', size, color, stroke, stroke ? 3 : 0, 'center', 'middle');
}

/** A feature on a lacquer bar. The chosen one stands on paper and is a little higher. */
export function drawFeatureTab(owner: Sprite, feature: Feature, selected: boolean, hasTip: boolean): void {
  const { graphics, width } = owner;
  const middle = width / 2;
  if (selected) TextureUtil.drawSkin(graphics, 'featureTabOn', 0, -14, width, 102);
  drawFeatureIcon(owner, feature, middle, selected ? 26 : 32, selected ? 70 : 60);
  if (selected) drawFeatureName(graphics, feature, middle, 73, width, seal[700], null);
  else drawFeatureName(graphics, feature, middle, 73, width, '#EBD9AE', lacquer[900]);
  if (hasTip) TextureUtil.drawTipAlert(graphics, width - 12, selected ? -2 : 8);
}
