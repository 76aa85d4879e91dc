import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { useInsets } from '@/components/controls/useInsets';
import { Color, sheet } from '@/components/theme';
import { languages } from '@/languages/languageHelper';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { setLanguage } from '@/store/slices/profile';
import { asked, remember } from './address';
import { pages } from './pages';

function Choice({ label, chosen, onPress }: { label: string; chosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      name={`gallery-${label}`}
      role="tab"
      aria-selected={chosen}
      onPress={onPress}
      style={[styles.choice, chosen && styles.chosen]}
    >
      <Text translate={false} caption lg bold color={chosen ? Color.skyBlue125 : Color.white}>
        {label}
      </Text>
    </Pressable>
  );
}

export function Frame() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const names = Object.keys(pages);
  const [shown, setShown] = useState(() => names.find(name => name === asked('page')) ?? names[0]);
  const Page = pages[shown];
  const { top, bottom } = useInsets();

  return (
    <View style={styles.frame}>
      <View style={[styles.bar, { paddingTop: top }]}>
        <View style={styles.heading}>
          <Text translate={false} h3 color={Color.white} style={styles.title}>
            Kelvo gallery
          </Text>
          {Object.values(languages).map(code => (
            <Choice
              key={code}
              label={code.toUpperCase()}
              chosen={code === language}
              onPress={() => {
                remember('lang', code);
                dispatch(setLanguage(code));
              }}
            />
          ))}
        </View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.names}>
          {names.map(name => (
            <Choice
              key={name}
              label={name}
              chosen={name === shown}
              onPress={() => {
                remember('page', name);
                setShown(name);
              }}
            />
          ))}
        </ScrollView>
      </View>
      <ScrollView
        key={shown}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingBottom: 16 + bottom }]}
      >
        <Page />
      </ScrollView>
    </View>
  );
}

const styles = sheet({
  frame: { flex: 1, backgroundColor: Color.blueGrey },
  bar: { backgroundColor: Color.skyBlue100 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingTop: 12 },
  title: { flex: 1 },
  names: { gap: 6, paddingHorizontal: 16, paddingVertical: 12 },
  choice: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16, backgroundColor: Color.transparent25 },
  chosen: { backgroundColor: Color.white },
  page: { gap: 16, paddingTop: 16 },
});
