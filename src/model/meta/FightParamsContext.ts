/** Which fight to ask the server for. */
export class FightParamsContext {
  templateId = 0;
  rank = 0;
  name = '';
  targetId = 0;
  autoFight = false;

  constructor(
    readonly type: number,
    params: { templateId?: number; rank?: number; name?: string; targetId?: number; autoFight?: boolean } = {},
  ) {
    Object.assign(this, params);
  }
}
