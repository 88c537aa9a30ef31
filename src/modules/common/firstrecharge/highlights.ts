/*
 * Builds the figure for a pack's poster, chosen by the pack's type. Each builder returns a holder
 * whose origin is at the feet, so the contents lie at negative y and the view can put every kind
 * at the same point. Spirits, frames and apparel hover, while partner, title and chest stand
 * still. Most lookups may come back empty, and the builders then go on with a fallback.
 */
import { CommonHeadView, hover, RoleBonesView, Sparkles, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';

/** What a pack shows off. Its point is where its feet would stand. */
interface Highlight {
  label: string;
  /**
   * Gets the id that the shown item points to, or showItem itself. A builder may ignore it.
   */
  create(id: number): Sprite;
}

/** Of things that float. */
const MIDDLE = -268;

/**
 * The caller moves the holder, and the parts keep their places inside it.
 */
function holding(...parts: Sprite[]): Sprite {
  const holder = new Sprite();
  holder.addChildren(...parts);
  return holder;
}

function floating(thing: Sprite): Sprite {
  // The motion works on the thing inside, so it does not get in the way when the view places the
  // holder.
  hover(thing, { x: 0, y: 10, ms: 4800 });
  return holding(thing);
}

function figure(assets: number | undefined, scale: number, y: number): Sprite {
  const bonesView = new RoleBonesView().scale(scale).pos(0, y);
  bonesView.offsetType = 'afterRecharge';
  bonesView.setData(assets ?? '');
  return bonesView;
}

const picture = (url: string, y: number) => Object.assign(new Image(url), { anchorX: 0.5, anchorY: 0.5, y });

const warrior = (id: number) =>
  holding(figure(GameConfig.getWarriorTemplate(id)?.getInitFormTemplate().actualAssets, 0.64, -226));

const spirit = (id: number) => floating(figure(GameConfig.getElfTemplate(id)?.assets, 0.56, -256));

/** The protagonist, under the title as he would wear it. */
function advTitle(id: number): Sprite {
  // The colour comes from the item that the profile names for it, with gold when there is none.
  const color = GameConfig.getItemTemplate(GameData.profile.warriorTitleColor)?.getHexColor() ?? gold[100];
  // Centred above the head: from -120 to 120 across and from -466 to -412 in height. The words
  // keep 20 free at either end.
  const plate = new Sprite().size(240, 54).pos(-120, -466);
  const words = plate.addChild(new Sprite().size(200, 54).pos(20, 0));
  TextureUtil.drawSkin(plate.graphics, 'plate', 0, 0, plate.width, plate.height);
  writeIn(words, GameConfig.getWarriorTitleTemplate(id)?.name, { font: 'title', size: 32, color, align: 'center' });
  return holding(figure(GameData.warriorData.getMajorWarrior()?.getAssets(), 0.54, -190), plate);
}

function avatarFrame(id: number): Sprite {
  const size = 240;
  // Moved by half its size, so its middle lies at 0 and -268. On a stand at 530 that comes to 262,
  // the same height that the view gives to lightPoster.
  const head = new CommonHeadView(size, (size * 2) / 3).pos(-size / 2, MIDDLE - size / 2);
  head.setData(GameData.warriorData.getMajorWarrior()?.getAssets() ?? 0, GameData.profile.avatar, id);
  return floating(head);
}

function advApparel(id: number): Sprite {
  const assets = GameConfig.getApparelTemplate(id)?.getInitLevelTemplate()?.showAssetsId;
  return floating(picture(assets ? AssetsUtil.getWeaponUrl(assets) : '', MIDDLE));
}

/**
 * Shows the same chest for every item, so it takes no id. The sparkles spread from -170 to 170
 * across and from -360 to -60 in height, and so end above the feet.
 */
function advItem(): Sprite {
  const points = { x: -170, y: -360, width: 340, height: 300, number: 22 };
  const sparkles = new Sparkles([{ ...Sparkles.SHOP, points, count: 12, peak: 0.8 }]);
  return holding(picture(AssetsUtil.getGiftUrl('chest'), -190).scale(0.9), sparkles);
}

/** By the pack's `giftType`. */
export const highlights: Record<number, Highlight | undefined> = {
  1: { label: '絕世夥伴', create: warrior },
  2: { label: '稀有靈物', create: spirit },
  3: { label: '專屬稱號', create: advTitle },
  4: { label: '限定像框', create: avatarFrame },
  5: { label: '絕品仙器', create: advApparel },
  6: { label: '珍稀道具', create: advItem },
};
