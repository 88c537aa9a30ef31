import { type RowOf, sheet } from '../../../game/sheet';
import { type ArmKind, armSkill, SKILL_STARS } from '../arms';

const PASSIVE = 2;

const skills: Record<ArmKind, [name: string, desc: string][]> = {
  sword: [
    ['劍意', '攻擊提高8%。'],
    ['迴鋒', '普通攻擊有20%機率再刺一劍。'],
    ['劍心通明', '暴擊率提高12%。'],
  ],
  saber: [
    ['刃風', '造成的傷害提高6%。'],
    ['見血', '對生命低於一半的敵人，傷害提高15%。'],
    ['斷流', '無視敵人10%的防禦。'],
  ],
  spear: [
    ['鎮場', '生命提高8%。'],
    ['橫掃', '攻擊時對相鄰敵人造成30%傷害。'],
    ['不倒', '受到致命傷害時保留1點生命，每場一次。'],
  ],
  staff: [
    ['潤澤', '治療效果提高8%。'],
    ['長生', '每回合恢復3%生命。'],
    ['回春', '開場時為全隊恢復10%生命。'],
  ],
  brush: [
    ['點墨', '仙術攻擊提高8%。'],
    ['暈染', '攻擊有25%機率降低敵人防禦。'],
    ['一氣呵成', '首回合傷害提高20%。'],
  ],
  fan: [
    ['清風', '身法提高10%。'],
    ['拂塵', '每回合有30%機率驅散一個減益。'],
    ['扶搖', '神的恢復加快15%。'],
  ],
};

/** The three skills of each kind of weapon. */
export default sheet<RowOf<'skill'>>(
  (Object.keys(skills) as ArmKind[]).flatMap((kind) =>
    skills[kind].map(([name, desc], i) => {
      const id = armSkill(kind, i + 1);
      return { id, name, icon: String(id), type: PASSIVE, level: 1, star: SKILL_STARS[i], desc };
    }),
  ),
);
