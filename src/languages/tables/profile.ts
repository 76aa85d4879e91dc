/*
 * Holds the Indonesian and English wording for the profile menu and the profile photo change, as
 * constant data with no logic.
 */
import type { TextTable } from '../entry';

/**
 * The 10 MB limit is plain text in both languages, so changing it here alters only what the user
 * reads. A new limit needs both strings edited.
 */
export const profileTexts = {
  'profile.listMenu.account': { id: 'Akun', en: 'Account' },
  'profile.listMenu.helpCenter': { id: 'Pusat Bantuan', en: 'Help Center' },
  'profile.listMenu.setting': { id: 'Pengaturan', en: 'Settings' },

  'editProfile.imageLibrary.maxSizeLimit.desc': {
    id: 'Pilih foto yang ukurannya maksimal 10 MB, ya.',
    en: 'Please choose a photo of 10 MB or less.',
  },
  'editProfile.imageLibrary.maxSizeLimit.title': { id: 'Fotonya kebesaran', en: 'That photo is too large' },
  'editProfile.photo.cancel': { id: 'Batal', en: 'Cancel' },
  'editProfile.photo.success': { id: 'Foto profil berhasil diganti!', en: 'Profile photo updated!' },
  'editProfile.photo.takeFromCamera': { id: 'Ambil Foto', en: 'Take Photo' },
  'editProfile.photo.takeFromGallery': { id: 'Pilih dari Galeri', en: 'Choose from Gallery' },
  'editProfile.photo.confirmation.checkAgain': { id: 'Cek Lagi', en: 'Check Again' },
  'editProfile.photo.confirmation.yes': { id: 'Ya, Pakai', en: 'Yes, Use It' },
} satisfies TextTable;
