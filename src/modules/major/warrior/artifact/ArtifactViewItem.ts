import { ItemTooltip, showRedDot, Tooltip } from '@/component';
import { Dispatcher, View } from '@/engine';
import { EquippedArtifact } from '@/model/meta/artifact/EquippedArtifact';
import type { Item } from '@/model/meta/item/Item';
import { SOCKET, Socket } from '../Socket';

const TIPS = EquippedArtifact.FLAG_BETTER | EquippedArtifact.FLAG_UPGRADE;

const LONG_PRESS_MS = 400;

/** A place on the wheel. A tap raises "SELECT_ARTIFACT" with its category, a longer press shows the artifact's details. */
export class ArtifactViewItem extends View {
  private readonly socket = this.addChild(new Socket());
  readonly tooltipClass = ItemTooltip;
  readonly tooltipDelay = LONG_PRESS_MS;
  private isSelected = false;

  constructor(readonly equippedArtifact: EquippedArtifact) {
    super();
    const { category } = equippedArtifact;
    this.name = `slot${category}`;
    this.size(SOCKET, SOCKET);
    this.mouseEnabled = true;
    this.on('click', this, () => Dispatcher.dispatch(this, 'SELECT_ARTIFACT', category));
    equippedArtifact.onUpdate(this, this.draw);
    equippedArtifact.onFlagChange(this, this.draw);
    Tooltip.register(this);
    this.draw();
  }

  get tooltipData(): Item | null {
    return this.equippedArtifact.item;
  }

  setSelect(selected: boolean): void {
    this.isSelected = selected;
    this.draw();
  }

  private draw(): void {
    const { item, level } = this.equippedArtifact;
    this.socket.draw(item, { label: item ? `${level}級` : '', selected: this.isSelected });
    showRedDot(this, this.equippedArtifact.hasFlag(TIPS), SOCKET - 16, 14);
  }
}
