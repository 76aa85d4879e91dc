import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Badge,
  ButtonDeliveryOption,
  Color,
  FONTS,
  Icon,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  Panel,
  Pressable,
  sheet,
  Text,
  type ContentIconKey,
  type LoadState,
} from '@/components';
import { courierChoices, type CourierChoice } from '@/features/orders/couriers/choices';
import { GOSEND_INSTANT, GOSEND_SAMEDAY } from '@/features/orders/couriers/records';
import type { TextKey } from '@/languages/types';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import type { DeliveryLocation } from '@/store/slices/location';
import type { LogisticCatalogue } from '@/store/slices/logistic';
import { areaText } from '../form/savedAddress';
import { CourierRow } from '../views/CourierRow';
import { AreaField, NameField, PhoneField, StreetField, type AddressProps, type RecipientProps } from '../views/fields';

export type OpenCards = Record<'information' | 'logistic', boolean>;

interface Props {
  fields: RecipientProps & AddressProps;
  location: DeliveryLocation;
  catalogue: LogisticCatalogue;
  prices: LoadState;
  chosenType: string;
  expand: OpenCards;
  setExpandItem: (card: keyof OpenCards) => void;
  onPressZipCode: () => unknown;
  onPressGosend: () => unknown;
  onPressEmptyState: () => unknown;
  onPressLogistic: (choice: CourierChoice) => unknown;
}

export function DeliveryTab(props: Props) {
  const { fields, location, catalogue, expand, setExpandItem } = props;
  const language = useLanguage();
  const hasGosend = Boolean(catalogue[GOSEND_INSTANT] || catalogue[GOSEND_SAMEDAY]);
  const pinnedAt = location.latlong && location.address;

  return (
    <>
      <FoldingCard
        title="roduz.delivery.infoReceiver"
        isOpen={expand.information}
        onToggle={() => setExpandItem('information')}
      >
        <View style={styles.fields}>
          <Beside icon="kv-people">
            <NameField {...fields} />
            <PhoneField {...fields} />
          </Beside>
          <Beside icon="kv-address">
            <StreetField {...fields} isUnlabelled />
            <AreaField zipCodeLocation={areaText(location)} reqSearchZipCode={props.onPressZipCode} />
          </Beside>
        </View>
      </FoldingCard>
      {!!location.zipCode && hasGosend && (
        <ButtonDeliveryOption
          name="PinLocation"
          imageSrc="kv-pin-half"
          title="roduz.delivery.gosendTitle"
          desc={pinnedAt || transformText('roduz.delivery.gosendDesc', language)}
          onPress={props.onPressGosend}
        />
      )}
      {location.zipCode ? (
        <Couriers {...props} />
      ) : (
        <ButtonDeliveryOption
          name="ChooseShipping"
          imageSrc="kv-delivery"
          title="roduz.delivery.emptyTitle"
          desc={transformText('roduz.delivery.emptyDesc', language)}
          onPress={props.onPressEmptyState}
        />
      )}
    </>
  );
}

function Couriers({ location: { priceList, paymentCondition }, catalogue, prices, chosenType, ...props }: Props) {
  const choices = courierChoices(catalogue, { priceListData: priceList, paymentCondition });
  return (
    <FoldingCard
      title="roduz.delivery.logisticTitle"
      badge={choices.some(choice => choice.deliveryCost === 0) && <Badge isWarm text="roduz.delivery.promo" />}
      isOpen={props.expand.logistic}
      onToggle={() => props.setExpandItem('logistic')}
    >
      <Loaded load={{ ...prices, isEmpty: choices.length === 0 }} empty="popup.desc.noCourier">
        {choices.map(choice => (
          <View key={choice.value} style={styles.ruled}>
            <CourierRow
              marksFree
              choice={choice}
              isChosen={choice.value === chosenType}
              onPress={() => props.onPressLogistic(choice)}
            />
          </View>
        ))}
      </Loaded>
    </FoldingCard>
  );
}

interface FoldingProps {
  title: TextKey;
  badge?: ReactNode;
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
}

function FoldingCard({ title, badge, isOpen, onToggle, children }: FoldingProps) {
  return (
    <Panel>
      <Pressable hitSlop={0} aria-expanded={isOpen} onPress={onToggle} style={styles.row}>
        <View style={[styles.words, styles.line]}>
          <Text md bold text={title} />
          {badge}
        </View>
        <Icon name={isOpen ? 'kv-arrow-up' : 'kv-arrow-down'} size={FONTS.size.XXL} />
      </Pressable>
      {isOpen && children}
    </Panel>
  );
}

function Beside({ icon, children }: { icon: ContentIconKey; children: ReactNode }) {
  return (
    <View style={styles.beside}>
      <Image contentIcon source={icon} style={styles.icon} />
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: s },
  ruled: { borderTopWidth: 1, borderTopColor: Color.grey25 },
  words: { flex: 1, gap: moderateScale(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: xs },
  fields: { gap: s, paddingHorizontal: s, paddingBottom: s },
  beside: { flexDirection: 'row', gap: moderateScale(12) },
  icon: { width: moderateScale(24), height: moderateScale(24), marginTop: moderateScale(16) },
  column: { flex: 1, gap: s },
});
