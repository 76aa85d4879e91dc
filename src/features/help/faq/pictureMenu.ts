import { pictureAddress } from '@/features/web/contentPictures';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { copyText, requestGalleryAccess, savePicture, showSystemDialog, showSystemMessage } from '@/libraries';
import { store } from '@/store/store';
import { isCelluler } from '@/utils/networkInfo';
import { handleAsync } from '@/utils/values';

const ASK_FOR_MOBILE_DATA =
  'Matikan wifi kamu, pastikan mode Wifi sudah dimatiin dan sinyal bar Kelvo (Solvara) udah muncul';

const tell = (text: TextKey) => showSystemMessage(transformText(text, store.getState().profile.languagePreference));

async function save(src: string) {
  const [isAllowed, failure] = await handleAsync(requestGalleryAccess());
  if (failure) {
    const message = `Failed to save Image: ${failure instanceof Error ? failure.message : failure}`;
    return showSystemDialog({ title: 'Save remote Image', message, buttons: [{ text: 'OK' }] });
  }
  if (!isAllowed) return tell('faq.picture.notAllowed');
  if (!(await isCelluler())) return tell('faq.picture.mobileDataOnly');
  const [, isLost] = await handleAsync(savePicture(pictureAddress(src)));
  if (isLost) tell('faq.picture.notSaved');
  else showSystemMessage('image downloaded');
}

async function copy(src: string) {
  if (await copyText(src)) showSystemMessage('copied to clipboard');
}

/** For a picture of an answer, by its address in the markup. */
export const showPictureMenu = (src: string) =>
  showSystemDialog({
    message: ASK_FOR_MOBILE_DATA,
    buttons: [
      { text: 'Save Image', onPress: () => void save(src) },
      { text: 'Copy Image', onPress: () => void copy(src) },
    ],
    cancelable: true,
  });
