import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { gainBand } from './bands';
import { showFadeTip } from './fadeTip';
import { inMessages } from './inMessages';
import { later } from './later';
import { MessageStack } from './MessageStack';
import { RisingTips } from './RisingTips';
import type { ToastLook } from './Toast';

/** What the player has just got, in small lines below the middle. */
class ItemStack extends MessageStack {
  protected override readonly atOnce = 6;
  protected override readonly look: ToastLook = { size: 22 };

  protected override get usualFoot(): number {
    return gainBand();
  }

  /** Many things come at once, and a glance tells them. */
  protected override stayMs(): number {
    return 1000;
  }
}

function describe(itemId: number, text: string, color: string): string {
  const { name, color: quality } = GameConfig.getItemTemplate(itemId) ?? { name: '', color: 1 };
  const count = /^\d/.test(text) ? `×${text}` : text;
  const icon = TextUtil.createItemImageText(itemId);
  return `${icon} <${ColorTemplate.getHexColor(quality)}>${TextUtil.escape(name)}<#n> <${color}>${count}<#n>`;
}

const NOTHING = /^\+?0$/;

/** With an offset from the middle of the stage the tip rises from there; the others wait for room below each other. Nothing needs no tip. */
export function showItemTip(itemId: number, text: string, dx = 0, dy = 0, color = '#FFF5D4'): void {
  const ended = () => Facade.notify('ITEM_TIPS_END_CHECK', itemId);
  if (NOTHING.test(text)) {
    ended();
    return;
  }
  const line = describe(itemId, text, color);
  if (dx || dy) {
    inMessages(RisingTips).show(line, dx, dy, { size: 22 });
    later(RisingTips.LIFE_MS, ended);
  } else inMessages(ItemStack).add(line, ended);
}

/** Only icon and count, at a point of the container. */
export function showSmallItemTipAt(
  itemId: number,
  text: string,
  { x, y }: { x: number; y: number },
  color: string,
  size: number,
  container: Sprite | null,
): void {
  showFadeTip(`${TextUtil.createItemImageText(itemId)}${text}`, x, y, { color, size, container });
}
