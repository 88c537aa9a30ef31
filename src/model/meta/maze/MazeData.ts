import { Updater } from '@/model/meta/Updater';

/** The maze that the player walks in. */
export class MazeData extends Updater {
  mazeMap: Record<number, any> = {};
  templateId = 0;
  level = 0;
  role: any = null;
  reliableList: any[] = [];
  showResult = false;
  reconnet = false;
}
