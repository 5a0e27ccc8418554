/** The buildings of the company premises. */
export const BuildingId = {
  BUILD_LUYIN: 1,
  BUILD_GONGGUAN: 2,
  BUILD_FAXING: 3,
  BUILD_TUIGUANG: 4,
  BUILD_ZHAODAI: 5,
  BUILD_TUANTI: 6,
  BUILD_LAOBANSHI: 7,
  BUILD_PARKING: 8,
  BUILD_TREE: 9,
  BUILD_RENSHI: 10,
  BUILD_ZHENGJIAO: 11,
  BUILD_PLANE: 15,
} as const;
