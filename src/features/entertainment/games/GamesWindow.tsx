import { Color, ModalWebView, sheet } from '@/components';

/** For phones without an in-app browser. It is open while it has an address. */
export const GamesWindow = ({ address, onClose }: { address: string; onClose: () => void }) => (
  <ModalWebView
    type="back"
    title="navbar.miniGames"
    white={false}
    colorTitle={Color.black}
    navbarStyle={styles.bar}
    uri={address}
    modalVisible={address !== ''}
    onRequestClose={onClose}
  />
);

const styles = sheet({ bar: { backgroundColor: Color.white } });
