import { bottomBar, button, gold, iconButton, ink, list, node, onDark, plate, title, veil } from '@/component/layout';

const WIDTH = 88;

/** A round button with its word below, in the bar at the foot. */
const round = <Name extends string>(name: Name, picture: string, text: string) =>
  node('Box', { var: name, y: 8, width: WIDTH, height: 94 }, [
    node('Image', { skin: picture, centerX: 0, y: 0, width: 64, height: 64 }),
    title({ text, fontSize: 19, color: onDark.text, stroke: 3, strokeColor: ink[900], centerX: 0, y: 62, height: 26 }),
  ]);

/** What lies over the level. */
export default node('View', { width: 720, height: 1280 }, [
  node('Box', { var: 'mainUI', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, [
    node('Box', { var: 'questsBg', left: 12, top: 112, width: 286, height: 100 }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Sprite', { var: 'questInfo', x: 0, y: 0, width: 286, height: 46 }),
      node('Box', { var: 'questsPanel', x: 0, y: 46, width: 286 }),
    ]),

    node('Box', { var: 'nameBg', right: 12, top: 112, width: 262, height: 42 }, [
      plate({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Sprite', { var: 'nameSp', x: 10, y: 0, width: 206, height: 42 }),
      iconButton('stripHandle', { var: 'upBtn', x: 234, y: 21, anchorX: 0.5, anchorY: 0.5, rotation: -90 }),
      iconButton('stripHandle', { var: 'downBtn', x: 234, y: 21, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
    ]),
    node('Box', { var: 'mapBg', right: 12, top: 160, width: 166, height: 166 }, [
      node('Sprite', { var: 'mapContent', x: 8, y: 8, width: 150, height: 150 }),
    ]),
    node('Box', { var: 'roomInfoBox', right: 12, top: 332, width: 166, height: 30 }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Sprite', { var: 'roomInfoSp', width: 166, height: 30 }),
    ]),
    list({ var: 'sideBarListView', right: 18, top: 372, width: 82, height: 668, spaceY: 4 }),

    list({ var: 'buffListView', scroll: 'none', left: 16, bottom: 222, height: 38, width: 480, repeatY: 1, spaceX: 6 }),
    list({
      var: 'warriorListView',
      scroll: 'x',
      left: 16,
      bottom: 112,
      width: 476,
      height: 102,
      repeatY: 1,
      spaceX: 14,
    }),

    bottomBar([
      round('exitBtn', 'ui/maze/button_exit.png', '離開'),
      round('mapBtn', 'ui/maze/button_map.png', '地圖'),
      round('bagBtn', 'ui/maze/button_bag.png', '行囊'),
      round('collectionBtn', 'ui/maze/button_collection.png', '收藏'),
      round('achieveBtn', 'ui/maze/button_achieve.png', '成就'),
      round('ruleBtn', 'ui/maze/button_rule.png', '規則'),
      round('finishBtn', 'ui/maze/button_finish.png', '結算'),
    ]),

    node('Box', { var: 'lockBg', centerX: -30, centerY: 250, width: 560, height: 238, visible: false }, [
      veil({ x: 0, y: 0, width: 560, height: 238 }),
      title({ text: '夥伴已全部陣亡', fontSize: 34, color: gold[100], centerX: 0, y: 24, height: 46 }),
      node('Sprite', { var: 'cdTip', x: 0, y: 86, width: 560, height: 34 }),
      button({ var: 'waiveBtn', kind: 'secondary', label: '放棄迷宮', x: 170, y: 136 }),
    ]),
  ]),
]);
