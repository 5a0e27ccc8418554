import { itemIds } from './ids';
import { parkSongs } from './records/songs';
import { GOLD_ADD } from './records/stage';
import { type Link, numbered, type Table, table } from './table';

const { diamond, coin, invitation, guildFund } = itemIds;

/** Tables of a single row, each with the settings of one feature. */
const settings = <Row extends object>(row: Row, links: Partial<Record<keyof Row, Link>> = {}) =>
  table<Row & { id: number }>(numbered([row]), links as Table<Row & { id: number }>['links']);

export const tb_config = settings(
  {
    announcement_recovery: 5,
    // Diamonds that make up for a missed day of the month.
    qiandao: 30,
    // Free disks: their hours, what each brings, and what comes with them while the server gives more.
    gp_receive_time: [12, 18],
    gp_receive_number: [itemIds.disk, 2, itemIds.pen, 5],
    gp_receive_number1: [itemIds.diamond, 20],
    gp_receive_number2: [itemIds.coin, 3000],
    tour_perfromance_num: 3,
    tour_perfromance_refresh: 5,
    topic_buy: 1,
    business_showtime_buy: 3,
    business_showtime_num: 5,
    allstar_draft_challenge_reply: 3,
    allstar_draft_challenge_top: 10,
    allstar_refresh_cost: [diamond, 20],
    allstar_draft_shop_refresh_cost: [diamond, 30],
    allstar_draft_shop_refresh_time: [0, 12, 18],
    jjc_itemcost: [itemIds.draftTicket, 1],
    qmxx_quick_open: 30,
    daily_present_top: 20,
    ck_open: 2,
    // Staff rewards a day, and how many may wait at once.
    hud_reward: 10,
    hud_reward_npc: 3,
    // Shortest and longest time between them, in milliseconds.
    hud_reward_time: [20000, 60000],
    // Minutes of work and of rest, each the shortest and the longest.
    hud_worktime: [1, 3, 0.5, 1],
    zhenrong_unlock: [1, 2, 4, 6, 8, 10, 12, 15],
    star_add_award: 100,
    starlight_shop_refresh_cost: [diamond, 30],
    starlight_shop_refresh_time: [0, 12, 18],
    carry_debut_card_cost: [diamond, 20],
    flok_song_artist_limit: [1, 1, 2, 2, 3, 3],
    // Milliseconds to join three, four, five and six points.
    daoshi_time: [6000, 7000, 8000, 9000],
    // Notes that the artists throw in a part of the song, by the quality of the record, and their shares by quality.
    luzhi_show1: [6, 10, 8, 12, 10, 14, 12, 18, 16, 24, 20, 30],
    luzhi_show2: [1, 2, 3, 5, 8],
    daoshi_unlock: [1, 3, 5, 7, 9, 12, 15, 18, 21],
    rename_cost: 200,
    luzhi_amount: [8, 3],
    xunyan_time: [3000, 4000, 5000, 6000, 7000],
    // Seconds until each disk that the player gets in a day.
    lz_cd_time: [600, 1200, 1800, 3600],
    // What it takes to win a dismissed member back, by his quality.
    yg_fapin_cost: [10, 20, 50, 100, 200, 400, 800],
    re_tutorname_cost: [diamond, 100],
    re_starname_cost: [diamond, 100],
    star_reset_cost: [20, 20, 40, 80, 150, 300, 500],
    dog_show: [100, 101, 102, 104],
    open_pool: 5,
    switch_cost: [diamond, 50],
    hs_shop_refresh_cost: [diamond, 20],
    music_festival_shop_refresh: [diamond, 20],
    music_festival_shop_refresh_time: [0, 12, 18],
    cjxt_shop_refresh: [diamond, 20],
  },
  {
    hud_reward_time: 'plain',
    yg_fapin_cost: 'plain',
    star_reset_cost: 'plain',
    gp_receive_number: 'pairs',
    gp_receive_number1: 'pairs',
    gp_receive_number2: 'pairs',
    music_festival_shop_refresh: 'pairs',
    cjxt_shop_refresh: 'pairs',
  },
);

export const tb_lz_config = settings({
  // From which energy on an artist shows how much of what he can.
  condition_physical: [0, 80, 60, 100, 200, 120],
  show_skip: 3,
  jinqu_show: 2,
  gold_add: GOLD_ADD,
  gold_time: 3,
  gold_target: 80,
  // Studio scores that are talked of differently.
  cp_mark: [2000, 4000],
  pingjiang_skip: 5,
  mdjy_skip_open: 10,
  mdjy_open: 15,
  connection_present: 10,
  ds_float_number: [1, 2, 3, 4, 5, 5],
  // Lights of fans by the sales grade of a record: the fewest and the most.
  fensi_show: [1, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 5],
  // How full a house is, and how many of the shown seats that lights.
  public_fans_num_persent: [5, 10, 25, 45, 70, 95],
  changguan_sit: [1, 25, 2, 40, 3, 55, 4, 70, 5, 85, 6, 100],
  sms_show: 5,
  rent_time: 3,
  show_xlfx: 3,
  yyh_privilege_open: 5,
  lianji_time: 5000,
  // The rhythm game: shares of the end and of the notes, what a hit is worth, and the last note.
  boon_fenpei: [40, 60],
  boon_rank_mark: [100, 60, 10],
  boon_operate_time: 3000,
  boon_last_time: 3000,
  genre_sell_add: 100,
});

export const tb_open_config = settings({
  open_kslz: 5,
  open_lzdg: 3,
  open_jzdj: 4,
  open_ksfx: 6,
  open_ksxc: 4,
  open_qmxx: 5,
  open_syyc: 5,
  open_sczl: 10,
  open_xgyj: 5,
  open_mrtz: 8,
  oepn_ylykswc: 6,
  oepn_yjcz: 5,
});
export const tb_pvpconfig = settings(
  {
    times: 5,
    givenumeber: 3,
    buy_times: 10,
    buy_cost: [20, 30, 40, 50],
    refresh_shop: [diamond, 20],
    refresh_time: [0, 12, 18],
  },
  { buy_cost: 'plain', refresh_shop: 'pairs' },
);
export const tb_faxing_config = settings(
  {
    // How popular the player must be abroad for each level of heat, and by how many per cent that raises his income.
    hwfx_renqi: [0, 100, 250, 450, 700, 1000, 1400, 1900, 2500, 3200, 4000, 5000, 6200],
    hwfx_renqi_add: [0, 5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60],
    // The same by how able the one is who goes there.
    hwfx_worker_add: [10, 20, 35, 50],
    hwfx_bag: 9,
    hwfx_list: 3,
    // What an advanced release abroad takes, and a look at other markets, the first and the next of a day.
    hwfx_gj_cost: [diamond, 60],
    hwfx_market_cost: [10, 10, 20, 30, 50],
    // Diamonds that finish a release abroad at once, by the minutes that it still takes.
    hwfx_down_cost: [15, 10, 60, 30, 120, 50, 240, 90],
    // Releases at home that run or wait.
    scb_bag: 6,
    // Diamonds that finish one at once, by the minutes that it still takes.
    scb_accomplish_cost: [5, 5, 20, 15, 60, 30, 120, 60],
  },
  { hwfx_market_cost: 'plain', hwfx_down_cost: 'plain', scb_accomplish_cost: 'plain' },
);
export const tb_tree_config = settings({ water_time_1: 5 });
export const tb_tjp_config = settings(
  {
    tjp_time: 3,
    tjp_speed_money: [diamond, 30],
    renovate_cost: [diamond, 20],
  },
  { tjp_speed_money: 'pairs' },
);
export const tb_daoshi_config = settings({
  // What a tutor learns from one of them.
  tutor_add_exp: [itemIds.tutorNotes, 200],
  // By the quality of the tutor: how fast he grows, and by how many per cent he helps an artist of his genre.
  quality_add: [0, 0, 1, 1.3, 1.7, 2.2],
  qufeng_add: [0, 0, 5, 8, 12, 16],
  // By the quality of a collection: what it gives when it is fed to another, and how fast it grows.
  cp_add_exp: [10, 20, 60, 150, 400, 1000],
  cp_level_add: [0.5, 0.8, 1, 1.5, 2.2, 3.2],
  // How much of what was fed to it it gives again, in ten thousandths.
  cp_conversion: 8000,
});
export const tb_develop_config = settings(
  {
    hyh_open: 3,
    artist_quality_top: [1, 2, 3, 4, 5, 6, 7],
    // Trips that wait. While there are so many, no record is released.
    daily_trip_max: 5,
    // By the quality of an artist: how many fans he can have, and how many a trip brings.
    fans_top_rate: [1, 2, 3, 4, 5, 6, 7],
    artist_quality: [1, 1, 2, 4, 8, 16, 32],
    // Letters that invite an artist to a trip, and those for a guest by his quality.
    ordinary_cost: [invitation, 1],
    special_cost: [1, 1, 2, 3, 4, 5, 6].flatMap((letters) => [invitation, letters]),
    rename_cost: [diamond, 100],
    // New journeys for a fan club, once the free ones of the day are used up.
    public_refresh_cost: [diamond, 20],
    // What a journey costs by the grade of the public relations, in per cent, and what it brings by its own quality.
    cost_coefficient: [150, 125, 100, 80, 60],
    trip_quality: [1, 1, 1.3, 1.7, 2.2, 3, 4],
    // How able somebody must be who goes along, in per cent of what fits the company, and how much he helps.
    staff_ability_section: [0, 50, 100, 150],
    staff_ability_effect: [1, 1.2, 1.5, 2],
  },
  { cost_coefficient: 'plain' },
);
export const tb_changpian_config = settings(
  {
    // The sales grade that a record needs for the first mixes of a company. Later the third will do.
    qufeng_add: [3, 3, 3, 4],
    gqrh_agree_add: 10,
    gqrh_coefficient: [0, 50, 80, 100, 130, 160],
    // What a material adds to the abilities of those who sing a mix, by its quality. In per cent.
    compound_force_add: [4, 6, 9, 13, 18, 24],
    // What a record becomes that the company has already, by its quality.
    transform: [1, 2, 4, 8, 16, 30].flatMap((count) => [itemIds.recordTicket, count]),
  },
  { transform: 'pairs' },
);
export const tb_qiye_config = settings(
  {
    qiye_reset: [diamond, 50],
    qiye_policy_cost: [diamond, 20],
    match_cost: [diamond, 20],
    work_number: [60, 80, 100, 120, 150],
    swb_reward_add: 10,
  },
  { qiye_reset: 'pairs' },
);
export const tb_staff_config = settings({
  // By the mood of the staff, and by how well they are paid.
  state_rate: [100, 110, 125],
  salary_ratio: [80, 100, 120],
  lt_cost: [diamond, 20],
  lt_finish_time: 5,
  // So many interviewers from a scale of the company on.
  worker_open: [1, 1, 2, 2, 3, 4, 4, 7, 5, 10],
  // What the interviewers must be able to do for better chances, and which: quality, per cent.
  standard: [500, 2000, 6000],
  quality_add: [4, 10, 5, 20, 6, 30],
});
export const tb_announcement_config = settings(
  {
    // A search for tutors, and five at once, for whoever lacks the tickets.
    seek_cost1: [diamond, 100, diamond, 480],
    seek_cost2: [itemIds.searchTicket, 1],
    // Another judge, another list once the free ones are used up, and each half hour that is skipped.
    refresh: [diamond, 20],
    free_refresh: 3,
    refresh_cost: [diamond, 10],
    quickly_cost: [diamond, 5],
    // In per cent: artists who suit their seat, and others. By quality, in tenths of a per cent.
    add_coefficient: [20, 0],
    quality_add: [0, 10, 20, 35, 60, 100, 150],
    award_show: [coin, itemIds.banknote, itemIds.training, itemIds.starCoin, itemIds.ticket],
  },
  { award_show: 'tb_item', refresh: 'pairs' },
);
export const tb_music_config = settings(
  {
    frequency: 5,
    // In diamonds, for each purchase of a day.
    ticket_cost1: [20, 30, 40, 50, 60, 80, 100, 120, 140, 160],
    ticket_cost2: [50, 80, 110, 140, 170, 200, 230, 260, 290],
    // What each blessing adds to the chance of a second piece in a music box, in ten thousandths.
    help_add: 500,
    // Score of a famous song, by its grade from 3 on.
    rate_add: [10, 12, 15, 20],
    // Diamonds that open a music box at once, by its star, and those for another bonus.
    music_fast_cost: [10, 20, 35, 60, 100, 160],
    music_replace_cost: 30,
    // Tours of a day, of all companies together.
    all_tour_count: 200,
  },
  { ticket_cost1: 'plain', ticket_cost2: 'plain', music_fast_cost: 'plain' },
);
export const tb_game_config = settings(
  {
    // The games of the park, in all lists: quiz, shooting, grid. They take turns.
    give_times: [3, 3, 3],
    // Quiz: questions of each round, seconds for an answer, [seconds, points …] that it brings, and when a round is won.
    dt_showreward: [diamond, itemIds.recordTicket, coin, itemIds.pen],
    number_questions: [3, 3, 4, 4, 5],
    dt_time: 9,
    dt_score: [3, 100, 5, 80, 8, 60, 11, 40, 12, 20],
    dt_full_mark: 360,
    // Shooting: bullets at the start and for sale, as [bullets, diamonds] twice, and what a shot of each cannon takes.
    star_bullet: 40,
    buy_bullet: [30, 20, 80, 50],
    buy_times: 3,
    rate: [1, 3],
    // In seconds. What stops the ropes or spreads the shots has a price in diamonds for whoever has no item for it.
    game_time: 60,
    stop_deplete: 10,
    stop_CD: 12,
    stop_bufftime: 5,
    shotgun_deplete: 15,
    shotgun_CD: 20,
    shotgun_bufftime: 10,
    // By rope: qualities with their chances in 10000.
    low_show1: [2, 1200, 3, 5000, 4, 3800],
    low_show2: [4, 3000, 5, 5000, 6, 2000],
    tall_show1: [3, 5000, 4, 5000],
    tall_show2: [5, 6000, 6, 4000],
    low_showreward: [
      diamond,
      itemIds.artistContract + 20,
      itemIds.goldenTicket,
      itemIds.fineInk,
      itemIds.pen,
    ],
    VIP_level: 5,
    // Grid: the points of a game in which every note is worth the same.
    jz_showreward: [diamond, itemIds.recordTicket, itemIds.crystal, itemIds.pen, coin],
    jz_fraction: 2400,
    jz_songs: parkSongs,
  },
  { dt_showreward: 'tb_item', low_showreward: 'tb_item', jz_showreward: 'tb_item', jz_songs: 'tb_changpian' },
);
export const tb_jt_config = settings({
  jt_shop_refresh: [0, 12],
  add_fightnum: 10,
  negotiation: 3,
  pve_count: 5,
  /** Hours for which a lent artist earns, and what he earns in each, by quality from 3 on. */
  profit_limit: 24,
  profit: [2, 4, 6, 8, 10],
  /** Seconds until a player may apply to a guild again, and until its way of joining may change again. */
  group_cool: 300,
  verify: 60,
  new_jt_cost: [diamond, 200],
  jt_rename_cost: [diamond, 100],
  /** Days that a chairman may stay away. */
  impeach_time: 15,
  award_number_times: 5,
  // Banquets: a number of the window, from and to which hour one can be opened; minutes to prepare and to eat; and how
  // much each member may bring.
  open_time: [1, 0, 24],
  open_cost: [guildFund, 3000],
  preparation_time: 5,
  receive_time: 8,
  add_times: 3,
});
export const tb_mdjy_config = settings(
  {
    is_open: 5,
    // What an artist adds to the income of a store that looks for such artists, and what his quality adds, from 2 on.
    publicize_add: 20,
    publicize_profit: [5, 8, 12, 18, 25, 35],
    // Minutes until the next flyer, how many wait at most, and how often the printers can be hurried in a day.
    leaflet_time: 30,
    leaflet_number: 10,
    leaflet_cd: 5,
    leaflet_cd_cost: [20, 30, 40, 50, 60],
  },
  { leaflet_cd_cost: 'plain' },
);
