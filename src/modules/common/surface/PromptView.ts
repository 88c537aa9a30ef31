/*
 * Shows a prompt's icon inside a tooltip box and runs its callback on a click. The prompt is kept
 * as the box's data source, and the setter moves the update listener from the old prompt to the
 * new one before it draws.
 */
import { TooltipBox } from '@/component/tooltip/TooltipBox';
import { drawPicture, runCallback, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Prompt } from '@/model/meta/feature/Prompt';

const SIZE = 64;

/** The icon of a prompt. A tap leads to what it tells of. */
export class PromptView extends TooltipBox {
  static readonly SIZE = SIZE;

  private readonly content = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.mouseScale = 0.9;
    // Pivot and position are both 32, so the picture still fills 0 to 64, while a scaled content
    // shrinks towards its middle.
    this.content.pivot(SIZE / 2, SIZE / 2).pos(SIZE / 2, SIZE / 2);
  }

  get prompt(): Prompt | null {
    return this.dataSource;
  }

  /**
   * Has to be repeated beside the setter: a class that overrides only the setter would read
   * undefined here.
   */
  override get dataSource(): Prompt | null {
    return super.dataSource;
  }

  override set dataSource(prompt: Prompt | null) {
    // Must run before super.dataSource is set, because this.prompt reads from there and would
    // already give the new prompt.
    this.prompt?.offUpdate(this, this.draw);
    super.dataSource = prompt;
    prompt?.onUpdate(this, this.draw);
    this.draw();
  }

  getContent(): Sprite {
    return this.content;
  }

  override onClick(): void {
    runCallback(this.prompt?.callBack);
  }

  private draw(): void {
    const { graphics } = this.content;
    graphics.clear();
    const icon = this.prompt?.getPromptTemplate()?.icon;
    if (!icon) return;
    const url = AssetsUtil.getPromptIconUrl(icon);
    AssetsUtil.commonPool.putItem(url, this);
    drawPicture(graphics, url, 0, 0, SIZE, SIZE);
  }
}
