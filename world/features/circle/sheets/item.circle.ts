import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    ...{ id: 34000014, name: '輪轉鑰匙', color: 5, category: 340, icon: 'gear', desc: '轉動輪轉的幸運輪。' },
    path: ['1#circleLuckyWheel', '2#完成輪轉幸運輪的每日任務', '2#購買輪轉鑰匙匣'],
  },
  {
    ...{ id: 36100001, name: '翻樓令', color: 5, category: 361, icon: 'ticket', desc: '在翻樓中翻開一張牌。' },
    path: ['1#cardTreasureGift', '2#購買翻樓禮包'],
  },
  {
    ...{ id: 33200011, name: '玄天鎬', color: 5, category: 332, icon: 'pick', desc: '在古跡中挖掘。' },
    path: ['1#ancient', '2#完成遠古挖掘的每日任務', '2#購買挖掘禮包'],
  },
  {
    ...{ id: 34600001, name: '輪轉幣', color: 4, category: 346, icon: 'coin', desc: '輪轉活動的錢幣。' },
    path: ['1#circleGift', '1#circleQuestion', '1#circleRebate', '1#circleLogin'],
  },
  {
    ...{ id: 36400001, name: '同心符', color: 4, category: 364, icon: 'token', desc: '同心協力的憑證。' },
    path: ['1#circleTeamWork', '2#購買同心協力的禮包'],
  },
  {
    ...{ id: 10300047, name: '互動券', color: 4, category: 103, icon: 'chat', desc: '增加一次心意互動。' },
    path: ['1#circleGift', '2#心意互動每日零時恢復'],
  },
]);
