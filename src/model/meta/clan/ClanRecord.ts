/** A line of the clan's log. */
export interface ClanRecord {
  templateId: number;
  /** What fills its text: mostly names, as players have written them. */
  dataList: string[];
  createTime: number;
}
