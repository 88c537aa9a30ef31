import {
  ButterFlyView,
  CloudView,
  LightSpotItem,
  NumberView,
  StarRandomContext,
  StarRandomLightView,
  WeatherView,
} from '@/component';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

/** What moves by itself on pages, and who speaks in dialogues. */
export function decorations(): Sprite {
  const page = new Sprite();
  const ground = page.addChild(new Sprite());
  ground.graphics.drawRect(0, 0, 720, 640, '#5C7A80');
  const light = 'ui/customother/light_two.png';
  const points = [60, 140, 220, 300].map((x) => ({ x, y: 60 + (x % 50) }));
  const stars = page.addChild(new StarRandomLightView());
  page.callLater(null, () => stars.setData(new StarRandomContext([light], points, 1, 1300, 4, 1600, 1)));
  const wings = page.addChild(new ButterFlyView()).pos(500, 90) as ButterFlyView;
  wings.setData([1, 2, 3, 4].map((frame) => `ui/customother/butter_left_${frame}.png`));
  page.addChild(LightSpotItem.newInstance().setData(light)).pos(360, 60);
  page.addChild(NumberView.create('ui/number/white_40.png', GameResource.NUM_LINKAGE, '+1280', -4)).pos(360, 200);
  page.addChild(new WeatherView(703, 703));
  const clouds = page.addChild(new CloudView()).pos(0, -300) as CloudView;
  clouds.flyTime = 60_000;
  clouds.start(null, 300);
  return page;
}
