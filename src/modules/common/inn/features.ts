import { InnFeature } from '@/conf/inn/InnConstants';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import {
  InnCmd,
  InnDrawCmd,
  InnFurnitureCmd,
  InnInfoCmd,
  InnRecipeEnterCmd,
  InnTakeoutCmd,
  TrainCmd,
} from '../commands';

export const features: FeatureTable = {
  [InnFeature.INN]: () => InnCmd.start(),
  [InnFeature.INFO]: (feature) => InnInfoCmd.start(feature),
  [InnFeature.FURNITURE]: (feature) => InnFurnitureCmd.start(feature),
  [InnFeature.GUESTS]: (feature) => InnRecipeEnterCmd.start(feature),
  [InnFeature.DRAW]: () => InnDrawCmd.start(),
  100209: () => InnCmd.start({ featureId: InnFeature.YAOHE }),
  100212: () => InnCmd.start({ featureId: InnFeature.TROUBLE }),
  [InnFeature.TAKEOUT]: () => InnTakeoutCmd.start(),
  [InnFeature.TRAIN]: () => TrainCmd.start(),
  100215: () => InnCmd.start({ featureId: InnFeature.YAOHE }),
};
