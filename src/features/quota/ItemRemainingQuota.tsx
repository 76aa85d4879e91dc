import { memo } from 'react';
import { View } from 'react-native';
import {
  Color,
  Html,
  Icon,
  Image,
  METRICS,
  moderateScale,
  scaledSize,
  sheet,
  Skeleton,
  Text,
  Theme,
  FONTS,
  useHasPassed,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { QuotaItem, QuotaKind, QuotaTotal } from '@/store/slices/planRemaining';
import { formatTime, parseTime } from '@/utils/time';
import { lookOf, totalText, UNLIMITED } from './kinds';
import { QuotaBar } from './QuotaBar';
import { isAlmostDepleted, roundedRemaining, type Quota } from './rules';

type PlanProps = { lang: Language; index?: number; navigateToFaq?: (alias: string) => unknown };
type TotalProps = { lang: Language; onPressItem?: (kind: QuotaKind) => unknown };

type Props =
  | ({ detail: true; data?: QuotaItem | null } & Partial<PlanProps>)
  | ({ detail?: false; data?: QuotaTotal | null } & Partial<TotalProps>);

const NEAR_EXPIRY = 7 * 86_400_000;

const inkOf = (quota: Quota) => (isAlmostDepleted(quota) ? Theme.red : Theme.primary());

function Expiry({ at, lang }: { at: string; lang: Language }) {
  const isNear = useHasPassed(parseTime(at).valueOf() - NEAR_EXPIRY);
  const date = formatTime(at, 'D MMMM YYYY', lang);
  if (!date) return null;

  const html = transformText('text.expiredAt', lang, { date, time: formatTime(at, 'HH:mm', lang) });
  const bold = { color: isNear ? Theme.red : Theme.dark };
  return <Html selectable html={html} baseStyle={styles.expiry} tagsStyles={{ b: bold, strong: bold }} />;
}

function limitText(plan: QuotaItem, lang: Language) {
  if (plan.capabilityDesc === undefined) return '';
  const params = { limit: plan.capabilityLimit ?? '', unit: plan.capabilityLimitUnit ?? '' };
  return (
    plan.capabilityDesc || transformText(plan.isOverCapability ? 'text.mbpsLimitReach' : 'text.mbpsLimit', lang, params)
  );
}

function SpeedLimit({ plan, lang, navigateToFaq }: PlanProps & { plan: QuotaItem }) {
  const limit = limitText(plan, lang);
  return (
    <Text caption md translate={false} color={plan.isOverCapability ? Theme.red : Theme.dark} style={styles.note}>
      {limit && `${limit} `}
      <Text
        caption
        md
        underline
        role="link"
        testID={`SpeedLimitInfo-${plan.id}`}
        color={Theme.primary()}
        text="text.detailInfo"
        onPress={() => navigateToFaq?.(plan.capabilityFaqAlias ?? '')}
      />
    </Text>
  );
}

function Ribbons({ isInUse, isSubscribed }: { isInUse: boolean; isSubscribed?: boolean }) {
  return (
    <View style={styles.ribbons}>
      {isInUse && (
        <View style={[styles.ribbon, styles.inUse, isSubscribed && styles.runsUnder]}>
          <View style={styles.disc}>
            <Icon name="kv-check" size={10} color={Color.forestGreen100} />
          </View>
          <Text caption sm bold color={Color.white} text="autorenewal.primaryUsed" />
        </View>
      )}
      {isSubscribed && (
        <View style={[styles.ribbon, styles.subscribed, isInUse && styles.liesOver]}>
          <View style={styles.disc}>
            <Image contentIcon source="kv-data-calendar" style={styles.ribbonIcon} />
          </View>
          <Text caption sm bold text="autorenewal.subscribed" />
        </View>
      )}
    </View>
  );
}

function PlanIcon({ plan }: { plan: QuotaItem }) {
  if (plan.type === 'data') return null;
  const source = plan.type === 'addon' && plan.image ? { uri: plan.image } : lookOf(plan.type).icon;
  return <Image contentIcon source={source} style={styles.icon} />;
}

function Plan({ plan, lang, index = 0, navigateToFaq }: PlanProps & { plan: QuotaItem }) {
  return (
    <Card isPatterned name={`QuotaPlan-${plan.id}`}>
      <Ribbons isInUse={plan.type === 'data' && index === 0} isSubscribed={plan.isAutorenewal} />
      <View style={styles.content}>
        <View style={styles.header}>
          <View style={styles.words}>
            <Text bold translate={false}>
              {plan.title}
            </Text>
            <Text h2 translate={false} color={inkOf(plan)}>
              {plan.isUnlimited ? `${UNLIMITED} ` : `${roundedRemaining(plan.remaining)} ${plan.remainingUnit}`}
              {!plan.isUnlimited && !!plan.total && (
                <Text caption lg translate={false} color={Color.grey75}>{` / ${plan.total} ${plan.unit}`}</Text>
              )}
            </Text>
          </View>
          <PlanIcon plan={plan} />
        </View>
        <QuotaBar quota={plan} />
        {plan.isUnlimited && <SpeedLimit plan={plan} lang={lang} navigateToFaq={navigateToFaq} />}
        {!!plan.expiredAt && <Expiry at={plan.expiredAt} lang={lang} />}
      </View>
    </Card>
  );
}

function Total({ total, lang, onPressItem }: TotalProps & { total: QuotaTotal }) {
  const { label, icon } = lookOf(total.type);
  return (
    <Card onPress={() => onPressItem?.(total.type)} contentStyle={styles.content}>
      <View style={styles.header}>
        <View style={styles.words}>
          <Text caption md color={Color.grey75} text={label} />
          <Text h2 translate={false} color={inkOf(total)}>
            {totalText(total, lang)}
          </Text>
        </View>
        <Image contentIcon source={icon} style={styles.icon} />
      </View>
      <QuotaBar quota={total} />
    </Card>
  );
}

export const ItemRemainingQuota = memo(function ItemRemainingQuota(props: Props) {
  const { lang = 'id' } = props;
  if (!props.data) return null;
  if (!props.data.type) {
    return (
      <Card contentStyle={styles.content}>
        <View style={[styles.header, styles.apart]}>
          <Skeleton width={200} height={24} />
          <Skeleton circle width={32} />
        </View>
        <Skeleton width="100%" height={16} />
      </Card>
    );
  }
  if (!props.detail) return <Total total={props.data} lang={lang} onPressItem={props.onPressItem} />;
  return <Plan plan={props.data} lang={lang} index={props.index} navigateToFaq={props.navigateToFaq} />;
});

const { xxxs, xxs, xs, s } = METRICS.gutter;
const CORNER = moderateScale(12);

const styles = sheet({
  content: { gap: moderateScale(10), padding: s },
  header: { flexDirection: 'row', gap: xs },
  apart: { justifyContent: 'space-between' },
  words: { flex: 1, gap: xxxs },
  icon: scaledSize(24),
  note: { lineHeight: moderateScale(18) },
  expiry: { fontSize: FONTS.size.XXS, lineHeight: moderateScale(18), color: Color.grey75 },
  ribbons: { flexDirection: 'row' },
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xxs,
    height: 2 * CORNER,
    marginBottom: -xxxs,
    paddingLeft: xs,
    paddingRight: CORNER,
    borderBottomRightRadius: CORNER,
  },
  inUse: { backgroundColor: Color.forestGreen100 },
  subscribed: { backgroundColor: Color.sunnyYellow100 },
  runsUnder: { paddingRight: CORNER + xs, marginRight: -CORNER, borderBottomRightRadius: 0 },
  liesOver: { paddingLeft: xxxs, borderTopLeftRadius: CORNER, borderBottomLeftRadius: CORNER },
  disc: {
    ...scaledSize(16),
    borderRadius: xs,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.white,
  },
  ribbonIcon: scaledSize(11),
});
