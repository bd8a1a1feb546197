/** The repairs that a career has been through. Each runs once in its life. */
export interface RepairMarks {
  /** VidTube: views, then likes and subscribers. */
  _ytFixV1?: boolean;
  _ytFixV2?: boolean;
  _socialCounterRepairV1?: boolean;
  _flopRecapV1?: boolean;
  _revaluedV2?: boolean;
  _streamsMigrated?: boolean;
}
