import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Image } from '@/engine';

/** A painting behind everything: covers the stage with its proportions kept. Its parent stands at the stage's corner. */
export class StagePicture extends Image {
  override createChildren(): void {
    super.createChildren();
    this.on('loaded', this, this.fit);
    Facade.addNotify('RESIZE', this, this.fit);
    this.fit();
  }

  private fit(): void {
    const { source } = this;
    if (!source) return;
    const scale = Math.max(1, ClientConfig.height / source.sourceHeight);
    this.scale(scale, scale);
    this.pos((ClientConfig.width - this.width * scale) / 2, (ClientConfig.height - this.height * scale) / 2);
  }
}
