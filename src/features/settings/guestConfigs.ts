import { sitePicture } from './sitePicture';
import type { ServerGlobalConfigs } from './types';

export const guestConfigs: ServerGlobalConfigs = {
  label_new_profile_entry_points: { autorenewal: 1, netflix: 1 },
  autorenewal_entry_points: { select_package: 1, k_plan: 1, profile: 1 },
  autorenewal_intro_title: 'Awas!',
  autorenewal_intro_desc: 'Aktifkan langganan kuota biar kamu gak pernah kehabisan kuota lagi.',
  autorenewal_intro_icon: sitePicture('autorenewal-intro'),
  autorenewal_config_title: 'Masih sering kehabisan kuota? Langganan kuota aja!',
  autorenewal_config_icon: sitePicture('autorenewal-entry'),
  autorenewal_usp_list: [
    { usp_title: 'Gak takut kehabisan kuota di saat penting', usp_image: sitePicture('autorenewal-quota') },
    { usp_title: 'Bebas aktifkan atau matikan langganan kapan aja', usp_image: sitePicture('autorenewal-switch') },
    { usp_title: 'Bayar pakai pulsa, di minimarket, atau di konter pulsa', usp_image: sitePicture('autorenewal-pay') },
  ],
};
