export interface ProviderTokens {
  access_token: string;
  refresh_token: string;
}

/** How a login and the linking of a social account both begin. */
export interface AttemptStart {
  authId: string;
  callbacks: { output: { name: string; value: string }[] }[];
}

export const tokensOf = (tokens: ProviderTokens) => ({
  accessToken: tokens.access_token,
  refreshToken: tokens.refresh_token,
});

export function loginPageOf({ callbacks }: AttemptStart) {
  const entry = callbacks[0].output.find(({ name }) => name === 'redirectUrl');
  if (!entry) throw new Error('The answer names no login page');
  return entry.value;
}
