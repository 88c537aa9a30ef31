import { page, popup, registerScreens } from '@/view';
import {
  InnFurnitureChangeSkinCmd,
  InnFurnitureCmd,
  InnFurnitureSkinResultCmd,
  InnFurnitureUpGradeCmd,
} from '../../commands';
import { InnFurnitureBaseView } from './InnFurnitureBaseView';
import { InnFurnitureBaseViewMediator } from './InnFurnitureBaseViewMediator';
import { InnFurnitureListView } from './InnFurnitureListView';
import { InnFurnitureListViewMediator } from './InnFurnitureListViewMediator';
import { InnFurnitureUpGradeView } from './InnFurnitureUpGradeView';
import { InnFurnitureUpGradeViewMediator } from './InnFurnitureUpGradeViewMediator';
import { InnFurnitureChangeSkinView } from './skins/InnFurnitureChangeSkinView';
import { InnFurnitureChangeSkinViewMediator } from './skins/InnFurnitureChangeSkinViewMediator';
import { InnFurnitureSkinResultView, InnFurnitureSkinResultViewMediator } from './skins/InnFurnitureSkinResultView';
import { InnFurnitureSkinView } from './skins/InnFurnitureSkinView';
import { InnFurnitureSkinViewMediator } from './skins/InnFurnitureSkinViewMediator';

registerScreens([
  popup(InnFurnitureCmd, InnFurnitureBaseViewMediator, (feature) => new InnFurnitureBaseView(feature)),
  page(10020601, () => new InnFurnitureListViewMediator(new InnFurnitureListView())),
  page(10020602, () => new InnFurnitureSkinViewMediator(new InnFurnitureSkinView())),
  popup(InnFurnitureUpGradeCmd, InnFurnitureUpGradeViewMediator, (furniture) => new InnFurnitureUpGradeView(furniture)),
  popup(
    InnFurnitureChangeSkinCmd,
    InnFurnitureChangeSkinViewMediator,
    (furniture) => new InnFurnitureChangeSkinView(furniture),
  ),
  popup(InnFurnitureSkinResultCmd, InnFurnitureSkinResultViewMediator, (skin) => new InnFurnitureSkinResultView(skin)),
]);
