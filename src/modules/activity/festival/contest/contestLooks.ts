import { AssetsUtil } from '@/media/AssetsUtil';
import type { FestivalContest } from '@/model/meta/festival/FestivalContest';
import { GameData } from '@/model/meta/GameData';

/** In what the pages of the two contests differ. */
export interface ContestLook {
  readonly contest: FestivalContest;
  title: string;
  picture: string;
  rule: number;
  /** What it stands on, and how it looks at a stage. */
  ground: string;
  bodyOf(stage: number): string;
  smallOf(stage: number): string;
  useLabel: string;
  autoLabel: string;
  /** What a server's own one is called. */
  ownName: string;
  /** Has the contributions for a metre at "{0}". */
  info: string;
  awardTitle: string;
  rankTitle: string;
}

export const snowManLook: ContestLook = {
  get contest() {
    return GameData.festivalData.snowMan;
  },
  title: '堆雪人',
  picture: 'ui/bg/festival/snowman.jpg',
  rule: 6907,
  ground: AssetsUtil.getSnowManImg('snow_man_bg'),
  bodyOf: (stage) => AssetsUtil.getSnowManAssets(stage),
  smallOf: (stage) => AssetsUtil.getSnowManSmallAssets(stage),
  useLabel: '使用雪球',
  autoLabel: '自動使用雪球',
  ownName: '本服雪人',
  info: '跨服比拼堆雪人，贏海量好康。<#o>（{0}貢獻度=1米高度）<#n>',
  awardTitle: '個人獎勵',
  rankTitle: '雪人排行',
};

export const treeLook: ContestLook = {
  get contest() {
    return GameData.festivalData.tree;
  },
  title: '節慶樹',
  picture: 'ui/bg/festival/tree.jpg',
  rule: 6916,
  ground: AssetsUtil.getTreeImage('tree_bg'),
  bodyOf: (stage) => AssetsUtil.getTreeAssets(stage),
  smallOf: (stage) => AssetsUtil.getTreeSmallAssets(stage),
  useLabel: '使用仙露',
  autoLabel: '自動使用仙露',
  ownName: '本服樹高',
  info: '跨服比拼植樹，贏海量好康。<#o>（{0}貢獻度=1米高度）<#n>',
  awardTitle: '個人獎勵',
  rankTitle: '樹高排行',
};
