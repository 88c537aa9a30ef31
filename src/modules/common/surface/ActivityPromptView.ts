/*
 * Draws a prompt as a band that is as wide as its name needs, and runs the prompt's callback on a
 * tap. Setting a prompt makes the view follow it, so a later update of the prompt draws the band
 * again.
 */
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth, runCallback, Sprite, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Prompt } from '@/model/meta/feature/Prompt';
import { follow } from '@/model/meta/Updater';

const HEIGHT = 64;
const ICON = 56;
const TEXT_LEFT = 78;
const TEXT_SIZE = 24;
const END = 28;

/** Invites to an activity that runs now: its icon and its name on a band. */
export class ActivityPromptView extends Sprite {
  prompt: Prompt | null = null;

  constructor() {
    super();
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => runCallback(this.prompt?.callBack));
  }

  setPrompt(prompt: Prompt | null): void {
    this.prompt = prompt;
    follow(this, prompt, this.draw);
    // Draws at once and doesn't wait for the first update; with null this clears the band.
    this.draw();
  }

  private draw(): void {
    const { graphics } = this;
    graphics.clear();
    const template = this.prompt?.getPromptTemplate();
    if (!template) return;
    const { name, icon } = template;
    // The name starts at 78 and has 28 behind it: a name 96 wide gives a band of 202. It must be
    // measured in the size and font that fillText uses below, or the band won't fit.
    const width = TEXT_LEFT + measureTextWidth(name, TEXT_SIZE, 'title') + END;
    this.size(width, HEIGHT);
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, width, HEIGHT);
    const url = AssetsUtil.getPromptIconUrl(icon);
    AssetsUtil.commonPool.putItem(url, this);
    drawPicture(graphics, url, 12, (HEIGHT - ICON) / 2, ICON, ICON);
    const style = { font: 'title', size: TEXT_SIZE, color: onDark.number, valign: 'middle' } as const;
    graphics.fillText(name, TEXT_LEFT, HEIGHT / 2, style);
  }
}
