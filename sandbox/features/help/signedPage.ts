import { createHmac } from 'node:crypto';
import { guestUser } from '../../../src/features/account/guestUser';
import type { Account, PageCall } from '../../kit';

type Visitor = Pick<Account, 'sub' | 'source' | 'name' | 'email' | 'phone'>;

const nobody: Visitor = { sub: '', source: '', name: '', email: '', phone: '' };

/** The app has a name for those who gave none. */
const called = ({ ...visitor }: Visitor): Visitor => ({
  ...visitor,
  name: visitor.name || visitor.email.split('@')[0] || 'Pelanggan Kelvo',
});

// A plus sign stands for itself here; the usual reading of a query would make it a blank.
const fieldsOf = (url: string): Record<string, string> =>
  Object.fromEntries(
    url
      .slice(url.indexOf('?') + 1)
      .split('&')
      .map(item => item.split(/=(.*)/s))
      .map(([name, value = '']) => [name, decodeURIComponent(value)]),
  );

/**
 * What a signed address hands over and the user whom it means, or nothing when the signature is wrong.
 * `hiddenOf` gives the fields that are signed but don't stand in the address; the page's path has them in `:time`.
 */
export function openSigned(
  { url, world, params }: PageCall,
  key: string,
  hiddenOf: (visitor: Visitor) => Record<string, string>,
) {
  const { signature, ...fields } = fieldsOf(url);
  const account = world.accounts.all.find(({ id }) => String(id) === fields.userid);
  const visitor = (account ? [called(account)] : [{ ...nobody, ...guestUser } as Visitor, nobody]).find(candidate => {
    const signed: Record<string, string> = { ...fields, ...hiddenOf(candidate), timestamp: params.time };
    const values = Object.keys(signed)
      .sort()
      .map(name => signed[name].toUpperCase());
    return signature === createHmac('sha256', key).update(values.join('|')).digest('hex');
  });
  return visitor && { fields, visitor };
}
