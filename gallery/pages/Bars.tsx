/*
 * Shows what frames a screen: navigation bars, the loading spinner, web views and a web view in a
 * modal. The bars and the embedded pages are fixed examples. The one piece of state is the kind of
 * modal asked for, which two buttons set and the modal's close request clears.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { ModalWebView } from '@/components/controls/ModalWebView';
import { WebViewKit } from '@/components/controls/WebViewKit';
import { Loading } from '@/components/organisms/Loading';
import { NavBar, useNavBarSize } from '@/components/organisms/NavBar';
import { Color, sheet } from '@/components/theme';
import { CONST } from '@/config/CONST';
import { Specimen } from '../Specimen';

/**
 * Fills the handler props where a press needs no result. Which handlers a bar gets differs from
 * example to example: left, both, or right.
 */
const nothing = () => {};

export function Bars() {
  // Holds both whether the modal is open and which kind it is. Undefined means closed, so the two
  // can't disagree; after 'back', closing also drops the type.
  const [modal, setModal] = useState<'back' | 'close'>();
  // Sizes the box around the coin history bar, so that it takes up one bar's height in the column.
  const { height } = useNavBarSize();
  // Common to the two dashboard bars, which add their own picture, title and badge after the
  // spread.
  const dashboard = { dashboard: true, vodazo: true, white: true, onPressLeft: nothing, onPressRight: nothing };

  // The document in the last web view is a bare form. Its button submits by default, and a form
  // without a method sends a GET, so pressing it makes the view leave the inline markup for the
  // action's address.
  return (
    <>
      <Specimen title="Navigation bar" bare>
        <NavBar title="navbar.faq" onPressLeft={nothing} />
        <NavBar title="connection.lost" onPressLeft={nothing} onPressRight={nothing} buttonRightIcon="kv-search" />
        <NavBar title="navbar.miniGames" onPressRight={nothing} />
      </Specimen>
      <Specimen title="Dashboard: a guest, a picture that fails; coin history" bare onBlue>
        <NavBar
          {...dashboard}
          isGuestMode
          imgSource="kv-avatar"
          translate={false}
          title="Raka"
          bonusName="Bonus 10 GB"
          buttonRightIcon="kv-notification-off"
          isRightRedDot
        />
        <NavBar {...dashboard} imgSource={{ uri: '/no-picture.png' }} buttonRightIcon="kv-notification-off" />
        <View style={{ height }}>
          <NavBar isNavBarKcoin kcoin={1250} animationKcoin={1} onPressLeft={nothing} />
        </View>
      </Specimen>
      <Specimen title="Loading" bare>
        <View style={styles.spinner}>
          <Loading />
        </View>
      </Specimen>
      <Specimen title="Web view, opened with headers">
        <View style={styles.page}>
          <WebViewKit source={{ uri: CONST.url.website }} headers={{ 'X-Gallery': 'yes' }} />
        </View>
        <Button name="openWithBack" small translate={false} title="Modal with back" onPress={() => setModal('back')} />
        <Button small transparent translate={false} title="Modal with close" onPress={() => setModal('close')} />
      </Specimen>
      <Specimen title="Web view of a document">
        <View style={styles.page}>
          <WebViewKit
            testID="document"
            source={{ html: `<form action="${CONST.url.privacyPolicy}"><button>Send</button></form>` }}
          />
        </View>
      </Specimen>
      <ModalWebView
        uri={CONST.url.termCondition}
        title="navbar.miniGames"
        type={modal}
        modalVisible={!!modal}
        onRequestClose={() => setModal(undefined)}
      />
    </>
  );
}

/**
 * Borders count towards the height in React Native, so a page of 320 leaves 318 for the web view
 * inside.
 */
const styles = sheet({
  spinner: { height: 96 },
  page: { height: 320, borderWidth: 1, borderColor: Color.grey25 },
});
