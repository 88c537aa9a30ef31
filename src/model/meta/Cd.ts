import { Updater } from './Updater';

/** A numbered counter of what the player may do in a day or a week, as the server keeps it. */
export class Cd extends Updater {
  templateId = 0;
  value = 0;
  startTime = 0;
  buyCount = 0;
  buyTime = 0;

  constructor(templateId = 0) {
    super();
    this.templateId = templateId;
  }

  override dropData(): void {
    const id = this.templateId;
    super.dropData();
    this.templateId = id;
  }
}
