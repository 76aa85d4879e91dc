import { useState } from 'react';
import { View } from 'react-native';
import {
  Badge,
  Button,
  Color,
  FONTS,
  Icon,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  useDebouncedPress,
  useLoad,
} from '@/components';
import { StatusPage, StatusText } from '@/features/activation/insight/StatusPage';
import { useAppSelector } from '@/store/hooks';
import { requireSimRequestStatus } from '../actions';
import { openOverProfile } from '../navigation';

/** It stays on the page when the request is decided, and the store knows of no ticket any more. */
function useTicketNumber() {
  const latest = useAppSelector(state => state.simcard.statusRequestSIM.data?.id ?? '');
  const [ticketNumber, setTicketNumber] = useState(latest);
  if (latest !== '' && latest !== ticketNumber) setTicketNumber(latest);
  return ticketNumber;
}

export function SuccessValidationOTP() {
  const name = useAppSelector(state => state.profile.name);
  const ticketNumber = useTicketNumber();
  const navigateToStatusRequest = () => openOverProfile('STATUSREQUEST');
  const pressCard = useDebouncedPress(navigateToStatusRequest);
  const load = useLoad(requireSimRequestStatus(), { hasContent: ticketNumber !== '' });

  return (
    <StatusPage
      testID="screen-SuccessValidationOTP"
      title="requestSimCard.status.waiting.title"
      params={{ name }}
      picture="img-waiting-validation-data"
      footer={<Button white title="requestSimCard.button.okay" onPress={navigateToStatusRequest} />}
    >
      <StatusText text="requestSimCard.status.waiting.notes" />
      <Text bold color={Theme.light} text="requestSimCard.checkProgressHere" />
      <Pressable testID="SimRequestTicket" onPress={pressCard} style={styles.card}>
        <View style={styles.words}>
          <View style={styles.label}>
            <Text caption lg color={Color.grey75} text="requestSimCard.label.ticketNumber" />
            <Badge isWarm text="requestSimCard.label.inProgress" />
          </View>
          <View style={styles.number}>
            <Loaded form="figure" load={load}>
              <Text translate={false} lg bold>
                {String(ticketNumber)}
              </Text>
            </Loaded>
          </View>
        </View>
        <Icon name="kv-arrow-right" size={FONTS.size.XXL} />
      </Pressable>
    </StatusPage>
  );
}

const { gutter } = METRICS;
const row = { flexDirection: 'row', alignItems: 'center', gap: gutter.xs } as const;

const styles = sheet({
  card: {
    ...row,
    alignSelf: 'stretch',
    padding: gutter.s,
    borderRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
  words: { flex: 1, gap: gutter.xxs },
  label: row,
  number: { minHeight: moderateScale(26), justifyContent: 'center' },
});
