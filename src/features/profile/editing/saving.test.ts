/*
 * Saves a profile while one backend operation fails once, and checks what the user is told, what
 * saveProfile resolves with and what the store then holds.
 */
import { startTestBackend } from '@test/backend';
import type { OperationName } from '@/api/endpoints';
import { store } from '@/store/store';
import type { Failure } from '../../../../sandbox/core/failures';
import type { ProfilePhoto } from './photo';
import { saveProfile } from './saving';

const photo: ProfilePhoto = {
  original: 'a.jpg',
  preview: 'data:',
  file: { uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a.jpg' },
};

// The columns are the case, the failing operation, its failure, the photo and the popup's title
// without its 'popup.' prefix.
test.each<[string, OperationName, Failure, ProfilePhoto | undefined, string]>([
  ['stored without an answer', 'updateProfile', { cutOff: 'after' }, undefined, 'titleChangeProfileSuccessDOB'],
  ['stored, but not loaded again', 'getProfile', { cutOff: 'before' }, undefined, 'titleChangeProfileSuccessDOB'],
  ['lost on its way', 'updateProfile', { cutOff: 'before' }, undefined, 'title.updateProfile.failed'],
  ['refused', 'updateProfile', { body: { status: 0 } }, undefined, 'title.updateProfile.failed'],
  ['stored without an answer, with a photo', 'updateProfile', { cutOff: 'after' }, photo, 'title.mayHaveArrived'],
])('a profile that is %s', async (_, operation, failure, given, title) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const before = store.getState().profile;
  // Without a stored birthday the draft's counts as newly given, which leads to the DOB title on
  // success.
  store.dispatch({ type: 'SET_PROFILE', value: { birthdate: '' } });
  backend.failOnce(operation, failure);
  const isSaved = await store.dispatch(saveProfile({ name: 'Sari W', birthDate: '2001-03-05', photo: given }));

  const { popup, profile } = store.getState();
  expect(popup.title).toBe(`popup.${title}`);
  // Among these rows the DOB title is the sign of a save.
  expect(isSaved).toBe(title.endsWith('DOB'));
  // With a photo the outcome stays unknown, so the name is left unchecked.
  if (isSaved) expect(profile).toMatchObject({ name: 'Sari W', birthdate: '2001-03-05' });
  else if (!given) expect(profile.name).toBe(before.name);
});
