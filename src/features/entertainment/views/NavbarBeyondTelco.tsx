/*
 * Replaces the tab bar of the detail page with a navigation bar, a row of section chips and a menu
 * for changing pages. The active page follows from the navigator's index, while chip positions
 * live in the host's context, where the pages can read them. Choosing a chip writes a position for
 * the current page, and choosing a page goes through the navigator.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { ModalFilter, NavBar, sheet, Theme } from '@/components';
import {
  BACK_TO_TOP,
  KTainmentDetailContext,
  NO_SECTION,
  type DetailPage,
  type KTainmentDetail,
} from '@/features/hosts/detailPage';
import { TabKtainment } from './TabKtainment';

type Props = Pick<MaterialTopTabBarProps, 'state' | 'navigation'>;

const menuKeys = { keyDisplay: 'name', keyValue: 'id', keyImage: 'icon', keyTestId: 'id' };

function reportPage(route: string) {
  if (route === 'ENTERTAINMENT') Analytic.onLoadKTTabPlay();
  if (route === 'DISCOVER') Analytic.onLoadKTTabDiscover();
  if (route === 'KELVOSPACE') Analytic.onLoadKTTabSpace();
}

/**
 * The order must match the navigator's routes, because Bar uses one index for both lists. The
 * space page is last, so leaving it out shifts no other page.
 */
function pagesOf(host: KTainmentDetail) {
  const pages: DetailPage[] = [
    { id: 'mixtape', icon: 'kv-audio', name: 'ktainmentDetail.tab.mixtape', section: host.settingMixtape.chips },
    { id: 'discover', icon: 'kv-discover', name: 'ktainmentDetail.tab.discover', section: host.settingDiscover.chips },
    { id: 'space', icon: 'kv-community', name: 'ktainmentDetail.tab.space', section: host.settingSpace.chips },
  ];
  return pages.filter(page => page.id !== 'space' || host.featureKelvoSpace);
}

function Bar({ state, navigation, host }: Props & { host: KTainmentDetail }) {
  const { sectionIndexPosition, setSectionIndexPosition } = host;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const pages = pagesOf(host);
  // Falls back to the first page when the index points past the list, as index 2 does once the
  // space page is filtered out.
  const page = pages[state.index] ?? pages[0];
  const pageId = page.id;
  const routeName = state.routes[state.index].name;

  useEffect(() => reportPage(routeName), [routeName]);
  useEffect(() => {
    // Clears the page's old position on mount and on each page change, so a chip chosen on an
    // earlier visit is not still active.
    setSectionIndexPosition(positions => ({ ...positions, [pageId]: NO_SECTION }));
  }, [pageId, setSectionIndexPosition]);

  // Choosing the active chip again asks for the top: with position 2 held, choosing 2 stores
  // BACK_TO_TOP, while choosing 3 stores 3.
  const chooseSection = (index: number) =>
    setSectionIndexPosition(positions => ({
      ...positions,
      [pageId]: positions[pageId] === index ? BACK_TO_TOP : index,
    }));

  function choosePage(chosen: DetailPage) {
    setMenuOpen(false);
    if (chosen.id === pageId) return;
    // The lookup compares by reference, so chosen has to be an object from this same pages array.
    const { key, name } = state.routes[pages.indexOf(chosen)];
    // Sends the event a normal tab press would send, so that listeners can still cancel the
    // change. The target gets the params of the last route that has any.
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!press.defaultPrevented) navigation.navigate(name, state.routes.findLast(route => route.params)?.params);
  }

  return (
    <View style={styles.bar}>
      <NavBar white title="navbar.ktainment" onPressLeft={host.navigateBack} />
      <TabKtainment
        state={state}
        selectedTabs={page}
        activeIndexPosition={sectionIndexPosition}
        onPress={() => setMenuOpen(!isMenuOpen)}
        onPressSection={chooseSection}
      />
      <ModalFilter
        title="kTainment"
        translateTitle={false}
        testId="btnCloseMenuKtainment"
        data={pages}
        listKey={menuKeys}
        value={pageId}
        translateItem
        isChecklist={false}
        isCloseSelected={false}
        visible={isMenuOpen}
        setValue={choosePage}
        onRequestClose={() => setMenuOpen(false)}
      />
    </View>
  );
}

/**
 * Draws nothing outside the detail host. Bar is a separate component so that its hooks can count
 * on a host.
 */
export function NavbarBeyondTelco({ state, navigation }: Props) {
  const host = useContext(KTainmentDetailContext);
  return host && <Bar state={state} navigation={navigation} host={host} />;
}

const styles = sheet({ bar: { backgroundColor: Theme.primary() } });
