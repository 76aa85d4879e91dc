/*
 * Loads the font files and tells the caller when drawing may begin. The files are registered under
 * the family names from `FONTS`, so a typeface can be replaced here without touching the styles
 * that use those names.
 */
import { Urbanist_100Thin } from '@expo-google-fonts/urbanist/100Thin';
import { Urbanist_400Regular } from '@expo-google-fonts/urbanist/400Regular';
import { Urbanist_400Regular_Italic } from '@expo-google-fonts/urbanist/400Regular_Italic';
import { Urbanist_500Medium } from '@expo-google-fonts/urbanist/500Medium';
import { Urbanist_700Bold } from '@expo-google-fonts/urbanist/700Bold';
import { Urbanist_900Black_Italic } from '@expo-google-fonts/urbanist/900Black_Italic';
import { useFonts } from 'expo-font';
import { FONTS } from './fonts';
import { glyphFontFamily, glyphFontFile } from './glyphs';

const files = {
  [FONTS.type.thin]: Urbanist_100Thin,
  [FONTS.type.regular]: Urbanist_400Regular,
  [FONTS.type.italic]: Urbanist_400Regular_Italic,
  [FONTS.type.medium]: Urbanist_500Medium,
  [FONTS.type.bold]: Urbanist_700Bold,
  [FONTS.type.boldItalic]: Urbanist_900Black_Italic,
  [glyphFontFamily]: glyphFontFile,
};

/** True once text may be drawn. A font that fails to load must not keep the app from starting. */
export function useAppFonts() {
  const [loaded, error] = useFonts(files);
  // While loading, `loaded` is false and `error` is null, so the result is false; either outcome
  // turns it true.
  return loaded || error !== null;
}
