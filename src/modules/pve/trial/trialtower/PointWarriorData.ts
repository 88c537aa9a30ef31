/** Who stands on a floor of a tower. */
export class PointWarriorData {
  constructor(
    /** His row of "pveWarrior". */
    readonly warriorId = 0,
    readonly autoPlay = false,
  ) {}
}
