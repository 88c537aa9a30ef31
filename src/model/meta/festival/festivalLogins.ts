/** The two festivals of logging in. They are alike but for their length; each has its own fields in the player's record. */
export const festivalLogins = {
  seven: {
    activityId: 6001,
    featureId: 501801,
    day: 'sevenLoginDay',
    lastTime: 'sevenDayLoginLastTime',
    templates: 'sevenLoginTemplateList',
    received: 'sevenLoginReceiveList',
    isChecked: 'isCheckSevenLoginTips',
    isInit: 'initSevenLogin',
    checkRequest: 'checkSevenLoginTips',
    listRequest: 'getSevenLoginTemplateList',
    awardRequest: 'receiveSevenLoginAward',
    listNotice: 'FESTIVAL_GET_SEVEN_LOGIN_TEMPLATE',
  },
  three: {
    activityId: 6015,
    featureId: 501814,
    day: 'threeLoginDay',
    lastTime: 'threeDayLoginLastTime',
    templates: 'threeLoginTemplateList',
    received: 'threeLoginReceiveList',
    isChecked: 'isCheckThreeLoginTips',
    isInit: 'initThreeLogin',
    checkRequest: 'checkTHREELoginTips',
    listRequest: 'getThreeLoginTemplateList',
    awardRequest: 'receiveThreeLoginAward',
    listNotice: 'FESTIVAL_GET_THREE_LOGIN_TEMPLATE',
  },
} as const;

export type FestivalLogin = (typeof festivalLogins)[keyof typeof festivalLogins];
