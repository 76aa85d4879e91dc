/*
 * Invites a user without subscriptions to start one. Texts, picture and feature list come from the
 * caller and may be missing, so a plain sentence takes the banner's place when there is nothing to
 * introduce. The button stays below the scrolled part, reports the press and then leaves
 * navigation to the caller.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Button, Color, METRICS, ScrollView, sheet, Text, useInsets } from '@/components';
import { FeatureList, type FeatureItem } from './FeatureList';
import { InfoBanner } from './InfoBanner';

type Props = {
  bannerIntroTitle?: string;
  bannerIntroDescription?: string;
  bannerIntroImage?: string;
  featureList?: FeatureItem[];
  navigateToAutorenewalPage: () => unknown;
};

export function AutorenewalNonExist({ navigateToAutorenewalPage, ...props }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  // The empty page has its own analytics event, separate from that of the list. It is sent on
  // mounting and not again when the texts change.
  useEffect(() => Analytic.onAutoRenewalEmptyScreen(), []);
  // Either text is enough for the banner, and an empty string counts as missing. A picture alone
  // does not bring it up, so the plain sentence is shown then.
  const hasIntro = Boolean(props.bannerIntroTitle || props.bannerIntroDescription);

  return (
    <View testID="NoSubscription" style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {hasIntro ? (
          <InfoBanner
            title={props.bannerIntroTitle}
            description={props.bannerIntroDescription}
            image={props.bannerIntroImage}
          />
        ) : (
          <Text center color={Color.grey75} text="autorenewal.none" style={styles.none} />
        )}
        <FeatureList isShowContentBackground title="autorenewal.answer" infoItems={props.featureList} />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>
        <Button
          name="CreateSubscription"
          title="autorenewal.createSubs"
          onPress={() => {
            Analytic.onAutoRenewalEmptyClick();
            navigateToAutorenewalPage();
          }}
        />
      </View>
    </View>
  );
}

/**
 * Has to stand above the styles, which read these sizes as soon as the module loads. Below them,
 * the constants would not be initialised yet and loading would throw.
 */
const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1 },
  content: { gap: m, paddingHorizontal: s, paddingVertical: xs },
  none: { padding: m },
  footer: { paddingTop: s, paddingHorizontal: s },
});
