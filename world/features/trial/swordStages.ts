/** The stages of sword training, from which all sheets about them follow. */
export interface SwordStage {
  id: number;
  type: number;
  name: string;
  level: number;
  waves: { point: number; level: number; award: { id: number; num: number } }[];
  /** The figure of who leads its waves, and that of his men. */
  figures: [leader: number, men: number];
}

const COPPER = { id: 10100011, num: 2000 };
const IRON = { id: 32400011, num: 2 };

const stage = (id: number, name: string, level: number, leader: number): SwordStage => {
  const [type, step] = [Math.floor(id / 100), id % 100];
  const { id: item, num } = type === 1 ? COPPER : IRON;
  const waves = Array.from({ length: 2 + step }, (_, i) => ({
    point: 28_000_000 + id * 10 + i + 1,
    level: level + 4 * i,
    award: { id: item, num: num * (step + i) },
  }));
  return { id, type, name, level, waves, figures: [leader, type === 1 ? 410104 : 440103] };
};

export const swordStages = [
  stage(101, '木樁初試', 24, 410105),
  stage(102, '十八銅人', 45, 420105),
  stage(103, '金剛不壞', 65, 410108),
  stage(201, '披甲登樓', 24, 440104),
  stage(202, '寒光照衣', 50, 430102),
  stage(203, '百煉成鋼', 70, 440108),
];

/** The rows of "pveWarrior" that lead a wave and follow in it. */
export const warriorsOf = (point: number): [leader: number, men: number] => [point * 10 + 1, point * 10 + 2];
