import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Overlay, ScrollView, sheet, Text, useWindowInsets } from '@/components';
import { AddOnList } from '@/features/catalogue/views/AddOnList';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';
import { PlaceLine } from './offers/PlaceLine';

type Props = {
  isVisible?: boolean;
  title?: string;
  location?: string;
  addonList?: ToppingItem[];
  selectedAddon?: Record<string, boolean> | null;
  selectAddonHandler?: (id: ProductId) => unknown;
  onDismiss?: () => unknown;
  /** A footer pins itself to the sheet's lower edge. */
  footer?: () => ReactNode;
  activeLanguage?: Language;
};

export const ModalLBOAddon = memo(function ModalLBOAddon(props: Props) {
  const { isVisible = false, title, location = '', activeLanguage = 'id', footer, onDismiss } = props;
  const paddingBottom = useWindowInsets().bottom + moderateScale(footer ? 112 : 24);

  return (
    <Overlay visible={isVisible} placement="bottom" animation="fade" label={title} onRequestClose={onDismiss}>
      <View testID="LboAddonSheet" style={styles.sheet}>
        <View style={styles.header}>
          <View style={styles.words}>
            <Text bold translate={false} role="heading" style={styles.title}>
              {title}
            </Text>
            <PlaceLine isLarge icon="kv-pin-alt-2" place={location} />
          </View>
          <Icon name="kv-close" size={24} objectId="LboAddonClose" onPress={() => onDismiss?.()} />
        </View>
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom }]}>
          <AddOnList
            dataList={props.addonList}
            selectedValue={props.selectedAddon}
            selectHandler={props.selectAddonHandler}
            activeLanguage={activeLanguage}
          />
        </ScrollView>
        {footer?.()}
      </View>
    </Overlay>
  );
});

const { xxxs, s, m } = METRICS.gutter;

const styles = sheet({
  sheet: {
    flexShrink: 1,
    height: METRICS.window.height * 0.9,
    overflow: 'hidden',
    borderTopLeftRadius: moderateScale(15),
    borderTopRightRadius: moderateScale(15),
    backgroundColor: Color.grey15,
  },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: s, padding: s, paddingTop: m },
  words: { flex: 1, gap: xxxs },
  title: { fontSize: moderateScale(24) },
  list: { paddingHorizontal: s },
});
