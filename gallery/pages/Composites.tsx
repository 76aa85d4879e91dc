/*
 * Shows the larger shared pieces: section headers, links, share buttons, a card captured as a
 * picture, notices, highlighted words, contacts that slide in, and HTML with images. Most sections
 * are fixed examples. Two have state: the captured card keeps the picture it made of itself, and a
 * round counter rebuilds the contacts so that they start over.
 */
import { Asset } from 'expo-asset';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Image } from '@/components/controls/Image';
import { Text } from '@/components/controls/Text';
import { Html, type CustomRendererProps, type TBlock } from '@/components/controls/Html';
import { Alert } from '@/components/organisms/Alert';
import { ButtonSeeAll } from '@/components/organisms/ButtonSeeAll';
import { ButtonShare } from '@/components/organisms/ButtonShare';
import { ButtonShareV2 } from '@/components/organisms/ButtonShareV2';
import { ContactItem } from '@/components/organisms/ContactItem';
import { CustomHighlighText } from '@/components/organisms/CustomHighlighText';
import { HTMLImage } from '@/components/organisms/HTMLImage';
import { ShareCard, type ShareCardHandle } from '@/components/organisms/ShareCard';
import { VersionTag } from '@/components/organisms/VersionTag';
import { VerticalAnimator } from '@/components/organisms/VerticalAnimator';
import { ViewSection } from '@/components/organisms/ViewSection';
import { Color } from '@/components/theme';
import { kvon } from '@/components/theme/contentIcons';
import { ImageRegistry } from '@/components/theme/pictures';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';

/**
 * The phone number doubles as the React key in the list, so it must differ from contact to
 * contact. One name is long, and the numbers are written in two styles.
 */
const contacts = [
  { name: 'Raka Pratama', phone: '+6281234567890' },
  { name: 'Ibu Sri Wahyuningsih Kusumawardani (kantor)', phone: '0812-9876-5432' },
];
/**
 * 'as const' keeps the strings as literal types, so they still fit props that accept a fixed set
 * of names.
 */
const soldOut = {
  iconLeft: 'kv-error-circle',
  title: 'nontelco.soldOut.title',
  button: 'nontelco.soldOut.cta',
} as const;

/**
 * Resolves a bundled image to an address that an img tag can load. The alt text goes into the
 * markup as it stands, so it must not contain a double quote.
 */
const picture = (file: number, alt: string) => `<img src="${Asset.fromModule(file).uri}" alt="${alt}">`;
/**
 * A function, so the image addresses are looked up on render and not while the module loads. It
 * covers an image inside a line of text, one between paragraphs, and one whose alt text calls it
 * broken.
 */
const article = () =>
  `<p>Gambar lebar:${picture(ImageRegistry['img-banner-base'], 'Lebar')}</p>` +
  `<p>Gambar kecil:</p>${picture(kvon['kv-general'], 'Kecil')}` +
  '<img src="data:image/png;base64,AAAA" alt="Gambar yang rusak">';

/**
 * Replaces the way img tags are drawn, handing their src and alt to HTMLImage. Defined outside the
 * component, it stays the same object from render to render.
 */
const renderers = {
  img: ({ tnode: { attributes } }: CustomRendererProps<TBlock>) => (
    <HTMLImage source={{ uri: attributes.src }} alt={attributes.alt} />
  ),
};

/**
 * Pressing 'capture' asks the card, through its ref, for a picture of itself, waits for the result
 * and then shows it in the white area. With no card mounted the result is undefined and the area
 * stays empty. If the capture fails, setPicture isn't reached and an earlier picture remains.
 */
function CapturedCard() {
  const card = useRef<ShareCardHandle>(null);
  const [picture, setPicture] = useState<string>();
  return (
    <>
      <View style={{ height: 180, overflow: 'hidden' }}>
        <ShareCard ref={card} style={{ padding: 16, borderRadius: 16, backgroundColor: Color.skyBlue100 }}>
          <Image source="img-send-gift" resizeMode="contain" style={{ width: 200, height: 80 }} />
          <Text translate={false} bold color={Color.white}>
            Kado buat kamu
          </Text>
        </ShareCard>
        <View style={{ flex: 1, backgroundColor: Color.white }}>
          {picture && <Image id="CapturedCard" source={{ uri: picture }} resizeMode="contain" style={{ flex: 1 }} />}
        </View>
      </View>
      <Triggers title="" actions={{ capture: async () => setPicture(await card.current?.capture(0.9)) }} />
    </>
  );
}

export function Composites() {
  // Used as the key of the contacts' section. Going from 0 to 1 makes React discard the section
  // and mount a new one, which a plain re-render would not do.
  const [round, setRound] = useState(0);
  // The two contacts get the orders 5 and 9. Among the searched words, 'KUOTA' differs in case
  // from the text, and '(dan' has a parenthesis that a regular expression would reject unless
  // escaped. The second version is in braces because \n is a line break there, but not in a quoted
  // JSX attribute.
  return (
    <>
      <Specimen bare title="Section headers">
        <ViewSection title="Buat kamu" isShowAction />
        <ViewSection title="Film dan serial pilihan minggu ini" isNew isShowAction isBlack actionTitle="Jelajahi" />
        <ViewSection title="nontelco.suggestionPackage" translateTitle />
      </Specimen>
      <Specimen row title="Links">
        <ButtonSeeAll />
        <ButtonShareV2 />
      </Specimen>
      <Specimen title="Sharing">
        <ButtonShare />
        <ButtonShare color="blue" />
      </Specimen>
      <Specimen title="A share card, under its page until captured">
        <CapturedCard />
      </Specimen>
      <Specimen title="Notices">
        <Alert {...soldOut} />
        <Alert {...soldOut} borderPosition="bottom" borderRadius={0} />
        <Alert title="nontelco.soldOut.label" />
      </Specimen>
      <Specimen title="Found words">
        <CustomHighlighText
          bold={false}
          textToHighlight="Gimana cara beli kuota (dan topping) pakai pulsa?"
          searchWords={['KUOTA', '(dan', '']}
          highlightStyle={{ color: Color.skyBlue100 }}
        />
      </Specimen>
      <Triggers title="Sliding in" actions={{ again: () => setRound(round + 1) }} />
      <Specimen key={round} title="Contacts">
        {contacts.map((contact, index) => (
          <VerticalAnimator key={contact.phone} order={5 + 4 * index}>
            <ContactItem data={contact} />
          </VerticalAnimator>
        ))}
      </Specimen>
      <Specimen title="Pictures in markup">
        <Html html={article()} renderers={renderers} />
      </Specimen>
      <Specimen onBlue title="Version">
        <VersionTag version="1.0.0" />
        <VersionTag dark version={'1.0.0 (1)\n[local android]'} />
      </Specimen>
    </>
  );
}
