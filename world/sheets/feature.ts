import { sheet } from '../game/sheet';

interface FeatureRow {
  id: number;
  name: string;
  order?: number;
  children?: number[];
  level?: number;
  openDay?: number;
  quests?: number;
}

const features: FeatureRow[] = [
  { id: 1001, name: '場景', order: 1 },
  { id: 1002, name: '客棧', order: 2 },
  { id: 1003, name: '主角', order: 3 },
  { id: 1004, name: '夥伴', order: 4 },
  { id: 1005, name: '試煉', order: 5 },
  { id: 9902, name: '未成年遊戲時段' },
  { id: 19001, name: '主角培養' },
  { id: 1900105, name: '培養' },
];

/** Everything a player can reach. A child's id is its parent's and two digits more. */
export default sheet<FeatureRow>(
  features.map((feature) => ({
    ...feature,
    children: features.filter(({ id }) => Math.floor(id / 100) === feature.id).map(({ id }) => id),
  })),
  { children: 'feature' },
);
