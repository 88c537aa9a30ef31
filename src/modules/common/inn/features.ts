import { InnFeature } from '@/conf/inn/InnConstants';
import { notBuilt } from '@/core/mvc';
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
  // What lies below the inn in the tree are screens of their own, and no tabs of it.
  1002: ({ id }) => (id === InnFeature.INN ? InnCmd.start() : notBuilt(`the screen of feature ${id}`)),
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
