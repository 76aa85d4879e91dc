import { View } from 'react-native';
import {
  Button,
  Color,
  FormPage,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Skeleton,
  Text,
  Theme,
  useLoad,
  useScreenCalls,
} from '@/components';
import { underCover } from '@/api/underCover';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { loadRereveContent } from '../unregistration/actions';
import { connectionPopup } from '../unregistration/popups';
import { checkGuideNetwork } from '../unregistration/steps';

export function UnregGuide() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const guide = useAppSelector(({ rereve }) => (rereve.language === language ? rereve.guide : null));
  const load = useLoad(loadRereveContent(), { key: language, hasContent: !!guide?.length });
  const { ask } = useScreenCalls();

  const checkNetwork = () =>
    ask(checkGuideNetwork(), {
      onDone: () => AppRouteNavigate('IDENTITYUNREGISTRATION'),
      onFail: () => dispatch(connectionPopup()),
    });
  // The form draws its reasons and its terms from the content.
  const check = () => ask(underCover(loadRereveContent()), { onDone: checkNetwork });

  return (
    <View testID="screen-UnregGuide" style={styles.screen}>
      <NavBar onPressLeft={AppGoBack} />
      <FormPage buttons={<Button title="button.activation.check" onPress={check} />}>
        <Text h2 role="heading" text="text.unregGuide.title" style={styles.title} />
        <Loaded
          load={load}
          placeholder={[1, 2, 3].map(row => (
            <Skeleton key={row} style={styles.skeleton} />
          ))}
        >
          {guide?.map(({ image, order, title }, index) => (
            <View key={index} testID="UnregStep" style={styles.step}>
              <Image source={{ uri: image }} resizeMode="contain" style={styles.picture} />
              <View style={styles.words}>
                <Text bold translate={false}>{`STEP ${order}`}</Text>
                <Text translate={false} color={Color.grey75} style={styles.text}>
                  {title}
                </Text>
              </View>
            </View>
          ))}
        </Loaded>
      </FormPage>
    </View>
  );
}

const { gutter } = METRICS;
const SIDE = moderateScale(80);

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.light },
  title: { marginBottom: gutter.xs },
  step: { flexDirection: 'row', alignItems: 'center', gap: gutter.s, marginTop: gutter.m },
  skeleton: { height: SIDE, marginTop: gutter.m, borderRadius: gutter.s },
  picture: { width: SIDE, height: SIDE },
  words: { flex: 1, gap: gutter.xxxs },
  text: { lineHeight: moderateScale(20) },
});
