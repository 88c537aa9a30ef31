/** What is missing, by the words that say so. Each has a picture of its own; whatever else is missing, an empty boat. */
const missing: [words: RegExp, picture: string][] = [
  [/信件/, 'letter'],
  [/排名|排行|榜|虛位|通關/, 'rank'],
  [/戰|決賽|初賽|比試|交手|競猜/, 'fight'],
  [/任務|成就|支線|經歷|發生|紀錄|記錄/, 'quest'],
  [/好友|申請|隊伍|夥伴|仙盟|說話|交換/, 'people'],
  [/商品|禮包|獎|囊|空|裝備|收益|神兵/, 'goods'],
];

/** The picture over a text that says that there is nothing. */
export const emptyPicture = (text: string) =>
  `ui/bg/empty_${missing.find(([words]) => words.test(text))?.[1] ?? 'lake'}.png`;
