/** Artists who wait for the player's call when he founds his company, each with what people say of them. */
export const firstArtists: readonly (readonly [artist: number, ...traits: string[]])[] = [
  [4, '元气舞者', '草莓控', '踩点女王', '人气担当'],
  [5, '摇滚主唱', '大嗓门', '热血青年', '现场之王'],
  [6, '国风琴师', '温柔如水', '十年功底', '佛系少女'],
  [7, '深夜电台', '治愈嗓音', '情歌高手', '故事很多'],
];
