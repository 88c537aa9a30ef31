import { effectOf, effectSheet } from '../../../art/effect';
import type { SheetFile } from '../../../game/sheet';

/** Clips that are drawn by the words of their keys, as long as no feature has a drawing of its own. */
const names = `
  clip_give active_succ apparel_upgrade_succ awaken_succ chain_skill_succ chain_succ equip_succ festival_walk_succ formation_succ
  join_succ learn_succ new_upgrade_succ repair_succ soul_equip_forge_succ star_succ strengthen_succ suit_skill_succ
  symbol_active_success unlock_succ upgrade_succ weapon_attr_succ yama_owner_succ text_normal_bomb quest_finish quest_update
  auto_path quests_path plot_path hang_up_path attacking normal_guide force_guide level_up button_click button_light
  card_light card_light_bg member_shine warrior_legend_normal_middle editor_circle_gold
  effect_circle_rotate effect_place_name effect_clan_skill map_location map_exit question_mark unlocking contest_open
  box_open box_wuling hang_up_box maze_box_lock maze_target maze_arrowhead
  pve_stone_prepare_finished pve_stone_prepare_hurt pve_stone_prepare_stop qi_ball qi_top skill_upgrade_step
  devil_mirage_explore devil_mirage_refresh
  clan_guard clan_lottery guard_swap luck_boom egg_bomb_1 feast_effect
  firework_normal_001 firework_normal_002 firework_normal_003 firework_normal_004 firework_normal_005 firework_normal_006
  firework_normal_007 firework_normal_slow_002 firework_normal_slow_004
  fish_blue fish_bomb fish_purple fish_ripple fish_upgrade furniture_active furniture_upgrade
  weapon_forge_light weapon_forge_common_light soul_equip_forge
  foster_breach_rotate frie_awaken talent_upgrade_fire up_lottery_fire gu_eat ui_gu_merge resonate_light_line
  resonate_trough_down_form resonate_trough_on_form ui_resonate_xuanzhuanguangquan
  tavern_open_card ui_warrior_awaken
  small_butterfly animal_xianhe purple_item_effect orange_item_effect red_item_effect gold_item_effect colour_item_effect
  airwar_daoguang1 airwar_dropeff airwar_hudun airwar_victory arrow_ice_buff hurt_fire_8
  skill_common_chongshengmishu skill_sumuhang_yujianshu buff_zhiliao
  skill_shield warrior_legend_super_middle
`;

export default ((rowsOf) => {
  const drawn = rowsOf('effect').map(({ id }) => id);
  const rest = names
    .trim()
    .split(/\s+/)
    .filter((key) => !drawn.includes(key));
  return effectSheet(Object.fromEntries(rest.map((key) => [key, effectOf(key)])));
}) satisfies SheetFile;
